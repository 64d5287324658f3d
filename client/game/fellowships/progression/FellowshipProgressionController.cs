using Tessary.Client.Core.Api.Services;

namespace Tessary.Client.Game.Fellowships.Progression;

public sealed class FellowshipProgressionController(IGuildProgressionModelSetter model, IOwnGuildManipulator ownGuild) : QuorController
{
    public void RequestFellowshipProgressionUpdate() =>
        MessageBus.SendBackendMessage(new RequestGuildProgressionServiceGetOverview());

    public void RequestFellowshipProgressionPerkUpgrade(IPerk perk) =>
        MessageBus.SendBackendMessage(new RequestGuildProgressionServiceUpgradePerk(perk.PerkId, perk.Level + 1));

    public void RequestFellowshipPerkReset() => MessageBus.SendBackendMessage(new RequestGuildProgressionServiceResetPerks());

    protected override void SubscribeToBus() => Subscribe<ResponseGuildProgressionServiceGetOverview>(reply =>
    {
        model.SetGuildProgression(new GuildProgression(reply.ResponseData));
        ownGuild.UpdateGuildLevel(reply.ResponseData.guildLevel);
    });
}
