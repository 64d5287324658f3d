using Tessary.Client.Game.Events.Chests;
using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.Events.Merge;

/// <summary>The whole board has changed. The argument lists the positions of new pieces.</summary>
public sealed class MergeBoardCellsInitializedSignal : Signal<MergeBoardCellsInitializedSignal, List<int>>;

/// <summary>Some cells have changed. The argument lists the changed positions that hold a piece.</summary>
public sealed class MergeBoardCellsUpdatedSignal : Signal<MergeBoardCellsUpdatedSignal, List<int>>;

public sealed class MergeBoardCellsPlaceholderAddedSignal : Signal<MergeBoardCellsPlaceholderAddedSignal, int>;

public sealed class MergeBoardSupplyChestWasReceivedSignal
    : Signal<MergeBoardSupplyChestWasReceivedSignal, ChestConfig, IReadOnlyList<IReward>>;

/// <summary>The board is locked until the server has answered.</summary>
public sealed class MergeBoardWaitForBackendSignal : Signal<MergeBoardWaitForBackendSignal>;

public sealed class MergeBoardBackendUnblockSignal : Signal<MergeBoardBackendUnblockSignal>;

public sealed class MergeBoardSupplyChestRequestSentSignal : Signal<MergeBoardSupplyChestRequestSentSignal>;

/// <summary>The argument is the selected position, or -1 if nothing is selected.</summary>
public sealed class MergeBoardSelectionUpdatedSignal : Signal<MergeBoardSelectionUpdatedSignal, int>;

public sealed class MergeBoardOrdersUpdatedSignal : Signal<MergeBoardOrdersUpdatedSignal>;

/// <summary>The player hands in an order to win a chest. The argument is the chest's id.</summary>
public sealed class MergeGameCompleteOrderSignal : Signal<MergeGameCompleteOrderSignal, string>;

/// <summary>
/// An order has failed or the event has ended, so no reward window will open. The argument is the id of the order's chest.
/// </summary>
public sealed class MergeGameOrderNotCompletedSignal : Signal<MergeGameOrderNotCompletedSignal, string>;

public sealed class MergeGameDeclineOrderSignal : Signal<MergeGameDeclineOrderSignal, string>;

/// <summary>The player pays to get the next order without waiting. The argument is the index of the order's slot.</summary>
public sealed class MergeGameSkipOrderTimerSignal : Signal<MergeGameSkipOrderTimerSignal, int>;

public sealed class MergeBoardCellPressedSignal : Signal<MergeBoardCellPressedSignal, int>;

public sealed class MergeBoardClearSelectionPressedSignal : Signal<MergeBoardClearSelectionPressedSignal>;

public sealed class MergeBoardCellStartedDragSignal : Signal<MergeBoardCellStartedDragSignal, int>;

/// <summary>A dragged piece goes back to its cell. The argument is the cell's position.</summary>
public sealed class MergeBoardCellReturnSignal : Signal<MergeBoardCellReturnSignal, int>;

/// <summary>The player has dropped a piece. The argument is the position from which the piece was dragged.</summary>
public sealed class MergeBoardCellDroppedSignal : Signal<MergeBoardCellDroppedSignal, int>;

public sealed class MergeBoardCoordinateHoveredSignal : Signal<MergeBoardCoordinateHoveredSignal, int>;

public sealed class MergeBoardCoordinateLeftSignal : Signal<MergeBoardCoordinateLeftSignal, int>;

public sealed class MergeGameStateChangedSignal : Signal<MergeGameStateChangedSignal, MergeGameState>;

public sealed class MergeBoardBinHoveredSignal : Signal<MergeBoardBinHoveredSignal>;

public sealed class MergeBoardBinAreaLeftSignal : Signal<MergeBoardBinAreaLeftSignal>;

/// <summary>Two pieces were merged. The argument is the position where the merged piece appears.</summary>
public sealed class MergeGameMergeableMergedSignal : Signal<MergeGameMergeableMergedSignal, int>;

public sealed class MergeGameMergeableDeletedSignal : Signal<MergeGameMergeableDeletedSignal, int>;
