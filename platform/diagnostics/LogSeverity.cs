namespace Tessary.Platform.Diagnostics;

/// <summary>How bad a log line is, in rising order.</summary>
public enum LogSeverity
{
    Info,
    Warning,
    Error,
    Exception,
}
