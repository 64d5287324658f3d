using Tessary.Client.Game.Events.Chests;

namespace Tessary.Client.Game.Events.Theater;

/// <summary>The player has closed a reward window, whether it last showed a grand prize or the contents of a chest.</summary>
public sealed class TheaterEventRewardDialogClosedSignal : Signal<TheaterEventRewardDialogClosedSignal, ChestRewardGroup>;

/// <summary>The player has closed a reward window that last showed a grand prize.</summary>
public sealed class TheaterEventGrandPrizeRewardDialogClosedSignal : Signal<TheaterEventGrandPrizeRewardDialogClosedSignal>;

/// <summary>The player has closed a reward window that last showed the contents of a chest.</summary>
public sealed class TheaterEventChestRewardsDialogClosedSignal : Signal<TheaterEventChestRewardsDialogClosedSignal>;
