namespace Tessary.Client.Game.Events.SeasonPass;

public sealed class ClaimSeasonPassDailyChestCommand : Command;

/// <summary>Takes the level, and which of its rewards the player picks.</summary>
public sealed class ClaimSeasonPassLevelRewardCommand : Command<int, int>;

/// <summary>Exchanges the weekly quest of that id.</summary>
public sealed class RerollSeasonPassQuestCommand : Command<int>;
