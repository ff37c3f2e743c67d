import type { ComplaintDetail } from '#api/records/incidents/complaints';

/** What a complaint is about, or else its number. A text key where neither is known. */
export const nameOfComplaint = ({ complaintNumber, complaintService }: ComplaintDetail): string =>
  complaintService || complaintNumber || 'private.incidentsAndComplaints.list.complaint';
