/*
 * Turns a crystal's configuration and the current progress into a title, an orb counter and a
 * reward list. Setup takes a snapshot: nothing here listens for changes, so callers must run it
 * again when progress or fellowship membership changes.
 */
using Tessary.Client.Game.Fellowships;
using Tessary.Client.Game.Research.Features;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Rewards.Views;

namespace Tessary.Client.Game.Spire.Progress;

/// <summary>Shows the rewards of a crystal, and how many orbs are needed for it.</summary>
public sealed class SpireCrystalRewardInfoMediator : Component
{
    [Wired] private readonly Text title = null!, orbsLabel = null!;
    [Wired] private readonly Node orbsContainer = null!;
    [Wired] private readonly CompactRewardListMediator rewardList = null!;

    [Inject] private readonly ISpireMultiplayerDataProvider progress = null!;
    [Inject] private readonly ISpireCrystalModelDataProvider crystals = null!;
    [Inject] private readonly IOwnGuildDataProvider ownGuild = null!;
    [Inject] private readonly IFeatureModelDataProvider features = null!;
    [Inject] private readonly IFellowshipProgressionDataProvider fellowship = null!;

    public void Setup(ISpireCrystalConfig crystalConfig)
    {
        var state = progress.GetCrystalState(crystalConfig.Level, crystalConfig.PointId);
        // The order matters: a missing fellowship hides every other case, and having joined after
        // the start comes before the crystal's state, because both mean that the usual promise of
        // rewards does not apply.
        title.Text = this._(
            !ownGuild.IsInGuild ? "SPIRE|Join a Fellowship to gain rewards"
            : features.IsFeatureUnlocked(FeatureId.JOINED_FELLOWSHIP_AFTER_SPIRE_START) ? "SPIRE|Earn these rewards next time."
            : state switch
            {
                SpireCrystalState.Locked => "SPIRE|Upcoming rewards",
                SpireCrystalState.Available => "SPIRE|Defeat Spirit Guard to obtain these rewards",
                _ => "SPIRE|Rewards received after Spire ends",
            });
        orbsContainer.SetActive(state == SpireCrystalState.Locked && fellowship.CanContributeToSpireProgress);
        // If the crystal is not found, the part after the slash stays empty.
        orbsLabel.Text = $"{progress.TotalOrbs}/{crystals.GetCrystal(crystalConfig.Level, crystalConfig.PointId)?.OrbsNeeded}";
        // Copied into a new list, so that the experience reward added below does not end up in the
        // shared configuration.
        List<IReward> rewards = [.. crystalConfig.Rewards];
        if (state == SpireCrystalState.Locked && ownGuild.IsInGuild && crystalConfig.GuildXp != 0)
            rewards.Add(new ReceiveFellowshipExperienceReward(crystalConfig.GuildXp));
        rewardList.SetRewards(rewards);
    }
}
