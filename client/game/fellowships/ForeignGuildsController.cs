using Tessary.Api.Records;
using Tessary.Api.Services;
using Tessary.Client.Core.Communication;
using Tessary.Client.Core.Communication.Requests;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Fellowships;

/// <summary>Loads other fellowships, sends the player's applications to them, and founds new ones.</summary>
public sealed class ForeignGuildsController(
    IForeignGuildsModelSetters model, IForeignGuildsDataProvider guilds, IOwnGuildManipulator ownGuild, GuildEntry entry,
    GuildApplicationReceivedSignal.Trigger applicationReceived) : QuorController
{
    private const int SUGGESTED_GUILDS_AMOUNT = 50;

    public void LoadGuild(IGuildInfo guild) => MessageBus.SendBackendMessage(new RequestGuildServiceGetGuild(guild.Id));

    public void GetSuggestedGuilds() =>
        MessageBus.SendBackendMessage(new RequestGuildServiceGetGuildSuggestions(SUGGESTED_GUILDS_AMOUNT));

    public void ApplyToGuild(IGuild guild, IRequestCallback? callback)
    {
        // If the fellowship refuses, it has probably changed since it was loaded.
        RequestOwners.Current.Attempt(
            () => MessageBus.SendBackendMessage(
                new BaseRequestCallback(callback), new RequestGuildServiceSendApplication(guild.Id)),
            () => LoadGuild(guild));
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
        Subscribe<ResponseGuildServiceCreateGuild>(reply => entry.Join(new Guild(reply.ResponseData)));
        Subscribe<ResponseGuildServiceSendApplication>(reply => OnApplied(reply.ResponseData));
    }

    private void OnApplied(GuildApplicationVO application)
    {
        var guild = new GuildInfo(application.guild_info);
        if (!application.isAccepted)
        {
            ownGuild.AddUserMembershipRequest(application);
            applicationReceived.Fire(guild.Id);
            entry.Await(guild.Name);
            return;
        }

        if (guilds.GetForeignGuild(guild.Id) is { } joined)
            entry.Join(joined, endsSearch: true);
        LoadGuild(guild);
        applicationReceived.Fire(guild.Id);
    }
}
