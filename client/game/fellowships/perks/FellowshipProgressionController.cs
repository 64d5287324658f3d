using Tessary.Client.Core.Api.Services;
using Tessary.Client.Core.Communication;
using Tessary.Client.Game.Spire;
using Tessary.Client.Game.WorldMap.Tournaments;

namespace Tessary.Client.Game.Fellowships.Perks;

public sealed class FellowshipProgressionController(
    IGuildProgressionModelSetter model, IOwnGuildManipulator ownGuild, ITournamentDataProvider tournament,
    ISpireMultiplayerDataProvider spireProgress, ISpireCrystalModelDataProvider crystals, ISpireManipulator spire) : QuorController
{
    private static readonly BaseBackendRequestSettings Settings = BaseBackendRequestSettings.LOADING_BLOCKER_REQUEST_SETTINGS;

    public void RequestFellowshipProgressionUpdate() =>
        MessageBus.SendBackendMessage(new RequestGuildProgressionServiceGetOverview());

    public void RequestFellowshipProgressionPerkUpgrade(IPerk perk) =>
        MessageBus.SendBackendMessage(new RequestGuildProgressionServiceUpgradePerk(perk.PerkId, perk.Level + 1));

    public void RequestUnlockTournamentChestUpdate() => MessageBus.SendBackendMessage(
        Settings, new RequestTournamentServiceUnlockChestByArchive(tournament.GetNextCheckpointTotalPoints()));

    public void RequestUnlockSpireCrystalUpdate()
    {
        var index = spireProgress.GetCrystalProgressForFellowship();
        if (crystals.GetCrystal(index) is { } crystal)
            MessageBus.SendBackendMessage(Settings, new RequestSpireServiceUnlockCrystalByArchive(crystal.OrbsNeeded));
        else
            ErrorTracking.RecordException("FSPWantsToUnlockNullCrystal", $"Requested next crystal with id {index} is null");
    }

    public void RequestFellowshipPerkReset() => MessageBus.SendBackendMessage(new RequestGuildProgressionServiceResetPerks());

    protected override void SubscribeToBus()
    {
        Subscribe<ResponseGuildProgressionServiceGetOverview>(reply =>
        {
            model.SetGuildProgression(new GuildProgression(reply.ResponseData));
            ownGuild.UpdateGuildLevel(reply.ResponseData.guildLevel);
        });
        Subscribe<ResponseSpireServiceUnlockCrystalByArchive>(reply => spire.SetSpireData(reply.ResponseData));
    }
}
