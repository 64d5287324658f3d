using Tessary.Client.Game.Events.Chests;

namespace Tessary.Client.Game.Events.Theater;

/// <summary>The player has seen all that a chest gave.</summary>
public sealed class TheaterEventRewardDialogClosedSignal : Signal<TheaterEventRewardDialogClosedSignal, ChestRewardGroup>;

/// <summary>The grand prize was the last thing shown.</summary>
public sealed class TheaterEventGrandPrizeRewardDialogClosedSignal : Signal<TheaterEventGrandPrizeRewardDialogClosedSignal>;

/// <summary>The contents of the chest were the last thing shown.</summary>
public sealed class TheaterEventChestRewardsDialogClosedSignal : Signal<TheaterEventChestRewardsDialogClosedSignal>;
