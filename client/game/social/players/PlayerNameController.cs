using Tessary.Api.Services;
using Tessary.Client.Core.Accounts.Model;
using Tessary.Client.Core.Communication;

namespace Tessary.Client.Game.Social.Players;

public sealed class GuestRenameSucceededSignal : Signal<GuestRenameSucceededSignal>;

/// <summary>Changes a guest's name. A guest can do this only once.</summary>
public sealed class UpdatePlayerNameCommand : Command<string>;

public sealed class PlayerNameController(
    IOwnPlayerModelSetters player, IAccountModelSetter account, GuestRenameSucceededSignal.Trigger renamed) : QuorController
{
    private string playerName = "";

    public void ChangePlayername(string name)
    {
        playerName = name;
        MessageBus.SendBackendMessage(
            BaseBackendRequestSettings.LOADING_BLOCKER_REQUEST_SETTINGS, new RequestMobileServiceRenameGuest(name));
    }

    protected override void SubscribeToBus()
    {
        Subscribe<ResponseMobileServiceRenameGuest>(OnRenamed);
        Subscribe<ResponseRankingServiceNewRank>(response => player.SetRank(response.ResponseData));
    }

    private void OnRenamed(ResponseMobileServiceRenameGuest response)
    {
        if (!response.ResponseData)
            return;

        // Must be set before the name. Code that reacts to the new name reads this value.
        player.IsNameChangeable = false;
        account.SetAccountName(playerName);
        player.SetUserName(playerName);
        renamed.Fire();
    }
}
