using Tessary.Client.Game.Events.Chests;
using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.Events.Merge;

/// <summary>The whole board was replaced. Takes the positions that hold something.</summary>
public sealed class MergeBoardCellsInitializedSignal : Signal<MergeBoardCellsInitializedSignal, List<int>>;

/// <summary>Takes the positions that hold something new.</summary>
public sealed class MergeBoardCellsUpdatedSignal : Signal<MergeBoardCellsUpdatedSignal, List<int>>;

public sealed class MergeBoardCellsPlaceholderAddedSignal : Signal<MergeBoardCellsPlaceholderAddedSignal, int>;

public sealed class MergeBoardSupplyChestWasReceivedSignal
    : Signal<MergeBoardSupplyChestWasReceivedSignal, ChestConfig, IReadOnlyList<IReward>>;

/// <summary>Nothing can be done on the board until the server has answered.</summary>
public sealed class MergeBoardWaitForBackendSignal : Signal<MergeBoardWaitForBackendSignal>;

public sealed class MergeBoardBackendUnblockSignal : Signal<MergeBoardBackendUnblockSignal>;

public sealed class MergeBoardSupplyChestRequestSentSignal : Signal<MergeBoardSupplyChestRequestSentSignal>;

/// <summary>-1 when nothing is selected any more.</summary>
public sealed class MergeBoardSelectionUpdatedSignal : Signal<MergeBoardSelectionUpdatedSignal, int>;

public sealed class MergeBoardOrdersUpdatedSignal : Signal<MergeBoardOrdersUpdatedSignal>;

/// <summary>The player wants to hand over what the order of that chest asks for.</summary>
public sealed class MergeGameCompleteOrderSignal : Signal<MergeGameCompleteOrderSignal, string>;

/// <summary>No reward will be shown for that order: the server refused it, or nobody knows what became of it.</summary>
public sealed class MergeGameOrderNotCompletedSignal : Signal<MergeGameOrderNotCompletedSignal, string>;

public sealed class MergeGameDeclineOrderSignal : Signal<MergeGameDeclineOrderSignal, string>;

/// <summary>The player has paid for a new order in that slot.</summary>
public sealed class MergeGameSkipOrderTimerSignal : Signal<MergeGameSkipOrderTimerSignal, int>;

public sealed class MergeBoardCellPressedSignal : Signal<MergeBoardCellPressedSignal, int>;

public sealed class MergeBoardClearSelectionPressedSignal : Signal<MergeBoardClearSelectionPressedSignal>;

public sealed class MergeBoardCellStartedDragSignal : Signal<MergeBoardCellStartedDragSignal, int>;

/// <summary>The piece of that position goes back to where it was.</summary>
public sealed class MergeBoardCellReturnSignal : Signal<MergeBoardCellReturnSignal, int>;

/// <summary>Takes the position that the piece came from.</summary>
public sealed class MergeBoardCellDroppedSignal : Signal<MergeBoardCellDroppedSignal, int>;

public sealed class MergeBoardCoordinateHoveredSignal : Signal<MergeBoardCoordinateHoveredSignal, int>;

public sealed class MergeBoardCoordinateLeftSignal : Signal<MergeBoardCoordinateLeftSignal, int>;

public sealed class MergeGameStateChangedSignal : Signal<MergeGameStateChangedSignal, MergeGameState>;

public sealed class MergeBoardBinHoveredSignal : Signal<MergeBoardBinHoveredSignal>;

public sealed class MergeBoardBinAreaLeftSignal : Signal<MergeBoardBinAreaLeftSignal>;

/// <summary>Takes the position of the piece that was merged into.</summary>
public sealed class MergeGameMergeableMergedSignal : Signal<MergeGameMergeableMergedSignal, int>;

public sealed class MergeGameMergeableDeletedSignal : Signal<MergeGameMergeableDeletedSignal, int>;
