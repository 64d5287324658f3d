namespace Tessary.Client.Tests;

/// <summary>Records the errors and events that the current stage reports, including those that were reported before.</summary>
public sealed class RecordingTracker : ILogTracker
{
    public RecordingTracker()
    {
        ErrorTracking.Initialize(this);
        EventTracking.Initialize(this);
        ErrorTracking.SendEventsAfterSetup();
        EventTracking.SendEventsAfterSetup();
    }

    public List<(string Name, string Reason, Exception? Exception)> Errors { get; } = [];

    /// <summary>The stack trace of each error.</summary>
    public List<string> Traces { get; } = [];

    public List<string> Breadcrumbs { get; } = [];

    public List<(string Name, Dictionary<string, object?> Attributes)> Events { get; } = [];

    public List<string> ErrorNames => Errors.ConvertAll(error => error.Name);

    public void Log(string message, Exception? exception = null) => Keep(Breadcrumbs, message);

    public void RecordException(string name, string reason, Exception? exception = null)
    {
        Keep(Errors, (name, reason, exception));
        Keep(Traces, $"{name}\n{exception}\n{Environment.StackTrace}");
    }

    public void LogCustomEvent(string eventName, Dictionary<string, object?> customAttributes) =>
        Keep(Events, (eventName, customAttributes));

    private static void Keep<T>(List<T> list, T entry)
    {
        lock (list)
            list.Add(entry);
    }
}
