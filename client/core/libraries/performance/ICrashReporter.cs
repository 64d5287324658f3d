namespace Tessary.Client.Core.Libraries.Performance;

public interface ICrashReporter
{
    /// <summary>Adds a value to every later report.</summary>
    void SetCustomKey(string key, string value);

    void Log(string message);

    void LogNonFatal(string message);
}
