using Tessary.Api.Records;
using Tessary.Api.Services;
using Tessary.Client.Core.Communication;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Popups;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Fellowships;

/// <summary>Looks at other fellowships, applies to them and founds new ones.</summary>
public sealed class ForeignGuildsController(
    IForeignGuildsModelSetters model, IForeignGuildsDataProvider guilds, IOwnGuildManipulator ownGuild,
    GuildApplicationReceivedSignal.Trigger applicationReceived, OpenDialogCommand openDialog, CloseAllDialogsCommand closeAll)
    : QuorController
{
    private const int SUGGESTED_GUILDS_AMOUNT = 50;

    public void LoadGuild(IGuildInfo guild) => MessageBus.SendBackendMessage(new RequestGuildServiceGetGuild(guild.Id));

    public void GetSuggestedGuilds() =>
        MessageBus.SendBackendMessage(new RequestGuildServiceGetGuildSuggestions(SUGGESTED_GUILDS_AMOUNT));

    public void ApplyToGuild(IGuild guild, IRequestCallback? callback)
    {
        MessageBus.SendBackendMessage(new BaseRequestCallback(callback), new RequestGuildServiceSendApplication(guild.Id));
        model.RemoveSuggestedGuild(guild.Id);
    }

    public void FoundGuild(EditGuildParameter founded, IRequestCallback? callback)
    {
        var (shape, shapeColor, symbol, symbolColor) = founded.Banner;
        MessageBus.SendBackendMessage(new BaseRequestCallback(callback), new RequestGuildServiceCreateGuild(
            founded.Name, founded.Description, shape.Id, shapeColor.BackendColor, symbol.Id, symbolColor.BackendColor,
            founded.AllowInvitation, false, founded.GuildAcquisition.ToString()));
    }

    protected override void SubscribeToBus()
    {
        Subscribe<ResponseGuildServiceGetGuild>(reply => model.AddForeignGuild(reply.ResponseData));
        Subscribe<ResponseGuildServiceGetGuildSuggestions>(reply => model.SetSuggestedGuilds(reply.ResponseData));
        Subscribe<ResponseGuildServiceCreateGuild>(reply => ownGuild.UpdateGuild(reply.ResponseData));
        Subscribe<ResponseGuildServiceSendApplication>(reply => OnApplied(reply.ResponseData));
    }

    private void OnApplied(GuildApplicationVO application)
    {
        var guild = new GuildInfo(application.guild_info);
        if (application.isAccepted)
        {
            // Before the windows of those who look for a fellowship close by themselves and let others in ahead of the welcome.
            closeAll.Execute();
            ownGuild.SetNewOwnGuild(guilds.GetForeignGuild(guild.Id));
            LoadGuild(guild);
        }
        else
        {
            ownGuild.AddUserMembershipRequest(application);
        }

        applicationReceived.Fire(guild.Id);
        openDialog.Execute(DialogConstants.ConfirmationPopup, application.isAccepted
            ? OwnGuildController.Welcome(guild.Name)
            : ConfirmationPopupParam
                .Create(
                    this._("GUILDS|Application sent"),
                    this._(
                        "GUILDS|%s will answer you. Until then you find it under your requests.",
                        RichText.Quote(guild.Name ?? "")))
                .SetShowCancel(false));
    }
}
