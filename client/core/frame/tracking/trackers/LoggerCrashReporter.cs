/*
 * Log tags that keep recorded errors apart from tracked events.
 */
namespace Tessary.Client.Core.Frame.Tracking.Trackers;

[LoggerTag]
public enum LoggerCrashReporter
{
    CrashReporter_CustomException,
    CrashReporter_EventLog,
}
