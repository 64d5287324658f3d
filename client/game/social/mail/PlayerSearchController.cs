using Tessary.Api.Services;
using Tessary.Client.Game.Fellowships;

namespace Tessary.Client.Game.Social.Mail;

/// <summary>
/// Finds out whether a player with a given name exists. Asks the server only if the client does not know the name yet.
/// </summary>
public sealed class PlayerSearchController(
    IPlayerSearchModel model, IOwnGuildDataProvider ownGuild, PlayerSearchSuccessSignal.Trigger succeeded,
    PlayerSearchFailedSignal.Trigger failed) : QuorController
{
    public void RequestPlayerSearchByName(string name)
    {
        if (model.HasPlayer(name))
        {
            succeeded.Fire(name);
        }
        else if (ownGuild.GetGuildMember(name)?.Name is { } memberName)
        {
            model.AddPlayer(memberName);
            succeeded.Fire(name);
        }
        else
        {
            MessageBus.SendBackendMessage(new RequestOtherPlayerServiceSearchPlayerByName(name));
        }
    }

    protected override void SubscribeToBus() => Subscribe<ResponseOtherPlayerServiceSearchPlayerByName>(response =>
    {
        if (string.IsNullOrEmpty(response.ResponseData.playerName))
        {
            failed.Fire(response.ResponseData.requestedName);
            return;
        }

        model.AddPlayer(response.ResponseData.playerName);
        succeeded.Fire(response.ResponseData.playerName);
    });
}
