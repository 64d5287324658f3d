namespace Tessary.Client.Core.Frame.Tracking.Events;

/// <summary>An event whose name and attributes are known when it is made. An attribute without a value reads "null".</summary>
public abstract class CustomEvent(string name, params (string Key, object? Value)[] values) : ICustomEventTracking
{
    public string GetEventName() => name;

    public void FillEventTrackingAttributes(Dictionary<string, object?> attributes)
    {
        foreach (var (key, value) in values)
            attributes[key] = value ?? "null";
    }
}
