/*
 * Finds out whether a player name exists and announces the result by signal. Names confirmed by
 * the server are remembered, so searching for one again is answered at once without a request.
 */
using Tessary.Client.Core.Api.Services;

namespace Tessary.Client.Game.Social.Messages.Search;

public sealed class PlayerSearchController(PlayerSearchSuccessSignal.Trigger succeeded, PlayerSearchFailedSignal.Trigger failed)
    : QuorController
{
    /// <summary>
    /// Holds the server's spelling and is case-sensitive: with "Abc" known, a search for "abc"
    /// still goes to the server.
    /// </summary>
    private readonly HashSet<string> knownNames = [];

    public void RequestPlayerSearchByName(string name)
    {
        if (knownNames.Contains(name))
            succeeded.Fire(name);
        else
            MessageBus.SendBackendMessage(new RequestOtherPlayerServiceSearchPlayerByName(name));
    }

    protected override void SubscribeToBus() => Subscribe<ResponseOtherPlayerServiceSearchPlayerByName>(response =>
    {
        // An empty name means no match. It is not remembered, so the next search asks again.
        if (string.IsNullOrEmpty(response.ResponseData.playerName))
        {
            failed.Fire(response.ResponseData.requestedName);
            return;
        }

        knownNames.Add(response.ResponseData.playerName);
        succeeded.Fire(response.ResponseData.playerName);
    });

    protected override void Invalidate() => knownNames.Clear();
}
