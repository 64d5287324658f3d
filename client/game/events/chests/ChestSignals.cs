using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.Events.Chests;

public sealed class ChestOpenedSignal : Signal<ChestOpenedSignal, ChestConfig, IReadOnlyList<IReward>>;

/// <summary>The chest is null if the rewards come from the game board of a shuffle or tile event.</summary>
public sealed class ChestOpenedAndCollectedSignal : Signal<ChestOpenedAndCollectedSignal, ChestConfig?, ChestRewardGroup>;

/// <summary>The server refused to open the chest, or its answer was lost.</summary>
public sealed class ChestNotOpenedSignal : Signal<ChestNotOpenedSignal, ChestConfig>;

public sealed class ChestUnavailableListChangedSignal : Signal<ChestUnavailableListChangedSignal>;

public sealed class ChestRotationChangedSignal : Signal<ChestRotationChangedSignal>;

public sealed class ChestPayInProgressUpdatedSignal : Signal<ChestPayInProgressUpdatedSignal>;

public sealed class ChestContributorsUpdatedSignal : Signal<ChestContributorsUpdatedSignal>;
