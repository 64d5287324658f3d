using Tessary.Client.Game.Events.Chests;

namespace Tessary.Client.Game.Events.Theater;

/// <summary>The player has closed the reward window of an event.</summary>
public sealed class TheaterEventRewardDialogClosedSignal : Signal<TheaterEventRewardDialogClosedSignal, ChestRewardGroup>;

/// <summary>The player has closed a window that showed a grand prize.</summary>
public sealed class TheaterEventGrandPrizeRewardDialogClosedSignal : Signal<TheaterEventGrandPrizeRewardDialogClosedSignal>;

/// <summary>The player has closed the reward window of an event while the window showed the contents of a chest.</summary>
public sealed class TheaterEventChestRewardsDialogClosedSignal : Signal<TheaterEventChestRewardsDialogClosedSignal>;
