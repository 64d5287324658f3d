/*
 * Supplies the reward window's contents for many occasions, such as tournaments, season passes and
 * finished research. Each class hands its rewards to the RewardScreenInfo constructor, and the
 * window reads them back through GetRewards. A property that a class does not override stays null,
 * which selects the window's default title, headline or portrait. The translated texts are
 * expression-bodied, so they are looked up again on each read instead of being stored.
 */
using Tessary.Client.Game.Quests.Givers;
using Tessary.Client.Game.Research;
using Tessary.Client.Game.Social.Portraits;

namespace Tessary.Client.Game.Rewards.Screens;

/// <summary>
/// Thanks a player who helped with another's Ancient Wonder research. The quest giver's portrait
/// appears if the icon is null.
/// </summary>
public sealed class AncientWonderHelpRewardScreenInfo(IReadOnlyList<IReward> rewards, Sprite? icon) : RewardScreenInfo(rewards)
{
    public override string? CustomTitle => this._("AW|Ancient Wonders");

    public override string? CustomHeadline => this._("Congratulations, you’ve earned a bonus reward!");

    public override Sprite? MainImage => icon;

    public override string GetRewardText() => this._(
        "An Ancient Wonder research has been completed and you were one of the most valuable helpers! "
        + "For your great help you’ve received the following extra Reward.");
}

/// <summary>
/// Takes nearly everything from the caller, since incidents differ in giver, headline and text;
/// only the title is fixed. A null headline falls back to the window's default.
/// </summary>
public sealed class CityIncidentRewardScreenInfo(string? questGiverId, string? questGiverName, string? headline,
    string rewardText, IReadOnlyList<IReward> rewards) : RewardScreenInfo(rewards)
{
    public override string? CustomTitle => this._("VIDEO_ADS|Congratulations");

    public override string? CustomHeadline => headline;

    public override string? QuestGiverName => questGiverName;

    public override string? QuestGiverId => questGiverId;

    public override string GetRewardText() => rewardText;
}

/// <summary>
/// Pairs fixed Fellowship Adventure texts with the caller's rewards and icon.
/// </summary>
public sealed class FellowshipAdventureRewardScreenInfo(IReadOnlyList<IReward> rewards, Sprite? icon) : RewardScreenInfo(rewards)
{
    public override string? CustomTitle => this._("MPE|Fellowship Adventures");

    public override string? CustomHeadline => this._("Congratulations, you’ve earned awesome rewards!");

    public override Sprite? MainImage => icon;

    public override string GetRewardText() => this._(
        "You and your Fellowship have received the following Rewards for your collaboration in the Fellowship Adventure.");
}

/// <summary>
/// A gate has one reward, which is wrapped in a list because the base class expects one. Title and
/// headline are not overridden, so the window's defaults apply.
/// </summary>
public sealed class GateRewardScreenInfo(TechTreeGate gate, ITechTreeSection section) : RewardScreenInfo([gate.Reward])
{
    public override string GetRewardText() => this._(
        "You have successfully unlocked the gate to Chapter %d – %s. Expand your city further and clear additional Provinces "
        + "to ensure your progress.",
        section.SectionNumber, section.Config?.Description);
}

/// <summary>
/// Turns each portrait into a reward while constructing, in the order given. Two portraits
/// therefore give two UnlockPortraitReward entries.
/// </summary>
public sealed class NewTechTreeChapterRewardScreenInfo(IEnumerable<IPortraitConfig> newPortraits,
    ITechTreeSection techTreeSection) : RewardScreenInfo([.. newPortraits.Select(portrait => new UnlockPortraitReward(portrait))])
{
    public override string? CustomTitle => this._("New Chapter reached");

    public override string? CustomHeadline => this._("New Chapter reached");

    /// <summary>
    /// Joins two separately translated sentences with a space; the first names the race by the
    /// section's description.
    /// </summary>
    public override string GetRewardText() =>
        this._("You have unlocked a new race - The %s.", techTreeSection.Config?.Description)
        + " " + this._("These new portraits are now available in your profile window.");
}

/// <summary>
/// Converts the portraits as the chapter announcement does, but with texts about finishing an
/// Ancient Wonder.
/// </summary>
public sealed class PortraitRewardScreenInfo(IEnumerable<IPortraitConfig> newPortraits)
    : RewardScreenInfo([.. newPortraits.Select(portrait => new UnlockPortraitReward(portrait))])
{
    public override string? CustomTitle => this._("AW|New Portrait");

    public override string? CustomHeadline => this._("Congratulations!");

    public override string GetRewardText() => this._(
        "AW|By finishing the construction of the Ancient Wonder, you unlocked an exclusive portrait. Why not try it out?");
}

/// <summary>
/// Wraps the number of points in one ResearchKpVideoAdReward, so the window can treat it like any
/// other reward.
/// </summary>
public sealed class ResearchKpRewardScreenInfo(int rewardedKp) : RewardScreenInfo([new ResearchKpVideoAdReward(rewardedKp)])
{
    public override string? CustomTitle => this._("VIDEO_ADS|Congratulations");

    public override string? CustomHeadline => this._("VIDEO_ADS|Your Highness,");

    /// <summary>
    /// Overrides the default mentor with a fixed character, who addresses the player in the
    /// headline.
    /// </summary>
    public override string? QuestGiverId => CommonQuestGiverIdConstants.WONKY_WALTER;

    public override string GetRewardText() => this._("VIDEO_ADS#120|Wonderful! The research of this technology has advanced.");
}

/// <summary>
/// Shows what the player received from a selection kit, which the texts call a tome.
/// </summary>
public sealed class RewardSelectionKitRewardScreenInfo(IReadOnlyList<IReward> rewards) : RewardScreenInfo(rewards)
{
    public override string? CustomTitle => this._("RSK|Tome Reward");

    public override string? CustomHeadline => this._("Congratulations!");

    public override string GetRewardText() => this._("RSK|The magic tome has revealed this special reward.");
}

/// <summary>
/// Shows the rewards of a Daily Chest that the player has just claimed.
/// </summary>
public sealed class SeasonPassDailyRewardChestScreenInfo(IReadOnlyList<IReward> rewards) : RewardScreenInfo(rewards)
{
    public override string? CustomTitle => this._("Rewards");

    public override string? CustomHeadline => this._("SEASON_PASS|Daily Chest unlocked!");

    public override string GetRewardText() => this._("SEASON_PASS|You just claimed the following rewards!");
}

/// <summary>
/// Shows rewards left unclaimed when a season ended, and tells the player that they are in the
/// inventory.
/// </summary>
public sealed class SeasonPassEndRewardScreenInfo(IReadOnlyList<IReward> rewards) : RewardScreenInfo(rewards)
{
    public override string? CustomTitle => this._("Rewards");

    public override string? CustomHeadline => this._("SEASON_PASS|The Season has ended!");

    public override string GetRewardText() => this._("SEASON_PASS|Your unclaimed rewards are added to your inventory!");
}

/// <summary>
/// Shares its title and text with the claimed Daily Chest; the headline tells the two apart.
/// </summary>
public sealed class SeasonPassRewardLaneRewardScreenInfo(IReadOnlyList<IReward> rewards) : RewardScreenInfo(rewards)
{
    public override string? CustomTitle => this._("Rewards");

    public override string? CustomHeadline => this._("SEASON_PASS|Season reward unlocked!");

    public override string GetRewardText() => this._("SEASON_PASS|You just claimed the following rewards!");
}

/// <summary>
/// Differs from the claimed chest in its text, which says that enough keys were collected instead
/// of that rewards were claimed.
/// </summary>
public sealed class SeasonPassUnclaimedDailyChestRewardScreenInfo(IReadOnlyList<IReward> rewards) : RewardScreenInfo(rewards)
{
    public override string? CustomTitle => this._("Rewards");

    public override string? CustomHeadline => this._("Congratulations!");

    public override string GetRewardText() => this._(
        "SEASON_PASS|You have collected enough keys to unlock the Daily Chest and earn this reward:");
}

/// <summary>
/// Shows the extra rewards that a fellowship reached together in the Spire, with the caller's icon
/// as the main picture.
/// </summary>
public sealed class SpireMultiplayerRewardScreenInfo(IReadOnlyList<IReward> rewards, Sprite? icon) : RewardScreenInfo(rewards)
{
    public override string? CustomTitle => this._("SPIRE|Didad iv Ovorevur");

    public override string? CustomHeadline => this._("SPIRE|Congratulations, you’ve earned bonus rewards!");

    public override Sprite? MainImage => icon;

    public override string GetRewardText() => this._(
        "SPIRE|The Didad iv Ovorevur has ended and you've received extra Rewards for the Crystals you have reached "
        + "together with your fellowship.");
}

/// <summary>
/// Takes its rewards and text straight from the technology's config, so neither is passed in
/// separately. The default title and headline apply, because neither property is overridden.
/// </summary>
public sealed class TechnologyRewardInfo(ITechTreeTechnology technology, Sprite? image, bool isUnlockingAFeature)
    : RewardScreenInfo(technology.TechTreeTechnologyConfig.Rewards)
{
    public ITechTreeTechnology Technology => technology;

    /// <summary>
    /// Passed through for the window to read; it does not change the list returned by GetRewards.
    /// </summary>
    public bool IsUnlockingAFeature => isUnlockingAFeature;

    public override Sprite? MainImage => image;

    public override string GetRewardText() => technology.TechTreeTechnologyConfig.Description;
}

/// <summary>
/// Shows the extra rewards of a finished tournament. The fixed text covers both the shared chests
/// and the ranking points, without checking which of them the rewards contain.
/// </summary>
public sealed class TournamentRewardScreenInfo(IReadOnlyList<IReward> rewards, Sprite? icon) : RewardScreenInfo(rewards)
{
    public override string? CustomTitle => this._("FS_TOURN|Tournament");

    public override string? CustomHeadline => this._("Congratulations, you’ve earned bonus rewards!");

    public override Sprite? MainImage => icon;

    public override string GetRewardText() => this._(
        "The Tournament has ended and you and your Fellowship have received extra Rewards for your "
        + "collaboratively-achieved Chests. If you were one of the best, you even got some bonus points for the global ranking!");
}
