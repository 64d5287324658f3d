namespace Tessary.Platform.Diagnostics;

/// <summary>A destination of log lines; called from any thread.</summary>
public interface ILogOutput
{
    void Write(LogSeverity severity, string message, Exception? exception);
}
