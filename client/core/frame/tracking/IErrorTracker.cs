namespace Tessary.Client.Core.Frame.Tracking;

/// <summary>Receives breadcrumbs and recorded errors, from any thread.</summary>
public interface IErrorTracker
{
    void Log(string message, Exception? exception = null);

    void RecordException(string name, string reason, Exception? exception = null);
}
