import { bootstrapApplication } from '@angular/platform-browser';

import { AppComponent } from '#app/app.component';
import { appConfig } from '#app/app.config';

// Not from the top level: the first stack trace taken below it would make the engine parse the whole script again.
Promise.resolve()
  .then(() => bootstrapApplication(AppComponent, appConfig))
  .catch((error: unknown) => console.error(error));
