using Tessary.Api;
using Tessary.Client.Core.Accounts;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Tutorial.Backend;

/// <summary>Answers some kinds of requests in the place of the server.</summary>
public abstract class FakeBackendController(IOwnPlayerModelDataProvider ownPlayer, FakeResourcesController resources)
{
    private readonly Dictionary<Type, Func<ServerRequest, ServerResponse?>> handlers = [];

    protected IOwnPlayerModelDataProvider OwnPlayer => ownPlayer;

    protected FakeResourcesController Resources => resources;

    protected bool IsHuman => ownPlayer.Race == Race.Humans;

    /// <summary>Resets the controller's data to the beginning of the tutorial.</summary>
    public virtual void Setup()
    {
    }

    public bool HasRequest(Type request) => handlers.ContainsKey(request);

    /// <summary>Returns null if this controller does not answer this kind of request, or if the request is invalid.</summary>
    public ServerResponse? FakeRequest(ServerRequest request)
    {
        if (!handlers.TryGetValue(request.GetType(), out var handler))
            return null;
        Log.Info($"FakeRequest - {request.GetType().FullName}");
        return handler(request);
    }

    protected void MapRequestHandler<TRequest, TResponse>(Func<TRequest, TResponse?> handler)
        where TRequest : ServerRequest where TResponse : ServerResponse => handlers.Add(
        typeof(TRequest), request =>
        {
            var response = handler((TRequest)request);
            response?.RequestId = request.RequestId;
            return response;
        });
}
