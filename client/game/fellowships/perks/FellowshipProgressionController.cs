using Tessary.Api.Records;
using Tessary.Api.Services;
using Tessary.Client.Core.Communication;
using Tessary.Client.Game.Spire;
using Tessary.Client.Game.Spire.Progress;
using Tessary.Client.Game.WorldMap.Tournaments;

namespace Tessary.Client.Game.Fellowships.Perks;

public interface IGuildProgression
{
    IReadOnlyList<IPerk> Perks { get; }

    int GuildLevel { get; }

    /// <summary>The price for resetting all perks, in premium currency. 0 if the reset is free.</summary>
    int ResetPrice { get; }

    /// <summary>The experience points that the fellowship can spend on perks.</summary>
    int GuildXP { get; }
}

public sealed class GuildProgression(GuildProgressionVO vo) : IGuildProgression
{
    public IReadOnlyList<IPerk> Perks { get; } = [.. (vo.perks ?? []).Select(perk => new Perk(perk))];

    public int GuildLevel => vo.guildLevel;

    public int ResetPrice => vo.resetPrice;

    public int GuildXP => vo.guildXP;
}

public sealed class FellowshipProgressionController(
    IGuildProgressionModelSetter model, IOwnGuildManipulator ownGuild, ITournamentDataProvider tournament,
    ISpireMultiplayerDataProvider spireProgress, ISpireCrystalModelDataProvider crystals, ISpireManipulator spire)
    : QuorController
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
