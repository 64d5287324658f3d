namespace Tessary.Client.Game.Events.SeasonPass;

public sealed class ClaimSeasonPassDailyChestCommand : Command;

/// <summary>
/// Claims a reward. The arguments are the level and the index of the reward that the player has chosen at this level.
/// </summary>
public sealed class ClaimSeasonPassLevelRewardCommand : Command<int, int>;

/// <summary>Exchanges a weekly quest for another quest. The argument is the id of the quest.</summary>
public sealed class RerollSeasonPassQuestCommand : Command<int>;
