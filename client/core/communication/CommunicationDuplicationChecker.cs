using Tessary.Api;
using Tessary.Api.Services;
using Tessary.Client.Core.Frame.Tracking.Events;

namespace Tessary.Client.Core.Communication;

/// <summary>Logs repeated responses as tracking events, but does not suppress them.</summary>
public interface ICommunicationDuplicationChecker
{
    void RegisterRequest(IEnumerable<ServerRequest> requests);

    void RegisterResponse(ServerResponse response);

    void Clear();
}

public sealed class CommunicationDuplicationChecker : ICommunicationDuplicationChecker
{
    // The number of newest requests that always stay in memory. Older requests are not needed: if a response arrives twice, the
    // second copy follows soon after the first.
    private const int Remembered = 1000;

    private readonly Dictionary<int, ServerRequest> cachedRequests = [];

    // The classes of the responses to each request. The responses themselves would use too much memory in a long session.
    private readonly Dictionary<int, List<Type>> cachedResponses = [];

    public void RegisterRequest(IEnumerable<ServerRequest> requests)
    {
        foreach (var request in requests)
            cachedRequests.TryAdd(request.RequestId, request);
        if (cachedRequests.Count > 2 * Remembered)
            Forget(cachedRequests.Keys.Max() - Remembered);
    }

    public void RegisterResponse(ServerResponse response)
    {
        var id = response.RequestId;
        var type = response.GetType();
        if (!cachedResponses.TryGetValue(id, out var earlier))
        {
            cachedResponses[id] = [type];
        }
        else if (!cachedRequests.TryGetValue(id, out var request))
        {
            EventTracking.LogCustomEvent(new ResponseReceivedWithoutRequest(response));
        }
        else if (!earlier.Contains(type))
        {
            earlier.Add(type);
        }
        else if (request is not RequestStartupServiceGetData)
        {
            EventTracking.LogCustomEvent(new DuplicateServerResponse(request, response));
            Log.Info($"[DuplicateResponse] Found: {type.Name}  with id: {id}, originates from: {request.GetType().Name}");
        }
    }

    public void Clear()
    {
        Log.Info("[DuplicateResponse] Clearing duplication checker");
        cachedRequests.Clear();
        cachedResponses.Clear();
    }

    private void Forget(int before)
    {
        foreach (var id in cachedRequests.Keys.Concat(cachedResponses.Keys).Where(id => id < before).ToList())
        {
            cachedRequests.Remove(id);
            cachedResponses.Remove(id);
        }
    }
}
