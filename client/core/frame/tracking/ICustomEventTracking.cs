namespace Tessary.Client.Core.Frame.Tracking;

/// <summary>An analytics event that names itself and fills in its own attributes.</summary>
public interface ICustomEventTracking
{
    string GetEventName();

    void FillEventTrackingAttributes(Dictionary<string, object?> attributes);
}
