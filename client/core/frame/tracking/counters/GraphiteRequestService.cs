using Tessary.Client.Core.Accounts;
using Tessary.Client.Core.Communication;
using Tessary.Client.Core.Communication.Http;

namespace Tessary.Client.Core.Frame.Tracking.Counters;

public interface IGraphiteRequestService
{
    /// <summary>Sends the value to the current world and ignores the answer. Does nothing if there is no current world.</summary>
    void SendRequest(string eventId, float value);
}

public sealed class GraphiteRequestService(IMarketModelDataProvider market) : HttpRequestBase, IGraphiteRequestService
{
    public void SendRequest(string eventId, float value)
    {
        if (market.GetCurrentWorld() is not { World.NumericId: not 0 } world)
            return;
        var url = FormattableString.Invariant($"{world.Url}/tracking?key={eventId}&value={value}");
        SendRequest("", url, sid: null, callback: null, BaseBackendRequestSettings.DEFAULT_SETTINGS);
    }
}
