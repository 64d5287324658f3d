namespace Tessary.Client.Core.Frame.Tracking;

/// <summary>Receives errors, and the log lines (breadcrumbs) that later crash reports include. Called from any thread.</summary>
public interface IErrorTracker
{
    void Log(string message, Exception? exception = null);

    void RecordException(string name, string reason, Exception? exception = null);
}
