namespace Tessary.Client.Core.Frame.Tracking.Counters;

public interface IGraphiteRequestService
{
    /// <summary>Sends once and ignores the outcome; without a world login, nothing.</summary>
    void SendRequest(string eventId, float value);
}
