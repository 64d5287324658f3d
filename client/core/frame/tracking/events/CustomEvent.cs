namespace Tessary.Client.Core.Frame.Tracking.Events;

/// <summary>
/// An analytics event whose name and attributes are fixed when it is created. The value null becomes the text "null".
/// </summary>
public abstract class CustomEvent(string name, params (string Key, object? Value)[] values) : ICustomEventTracking
{
    public string GetEventName() => name;

    public void FillEventTrackingAttributes(Dictionary<string, object?> attributes)
    {
        foreach (var (key, value) in values)
            attributes[key] = value ?? "null";
    }
}
