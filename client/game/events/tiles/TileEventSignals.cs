using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Events.Tiles;

/// <summary>The whole board was replaced.</summary>
public sealed class TileEventCellsSetSignal : Signal<TileEventCellsSetSignal>;

/// <summary>Cells changed in place; carries them by their positions.</summary>
public sealed class TileEventCellsUpdatedSignal
    : Signal<TileEventCellsUpdatedSignal, IReadOnlyDictionary<(int X, int Y), ITileEventCell>>;

/// <summary>The board advanced: the number of new columns, and the cells that left it.</summary>
public sealed class TileEventCellColumnAddedSignal : Signal<TileEventCellColumnAddedSignal, int, IReadOnlyList<ITileEventCell>>;

/// <summary>Highlights were set or cleared.</summary>
public sealed class TileEventViewCellsUpdatedSignal : Signal<TileEventViewCellsUpdatedSignal>;

public sealed class TileEventFlyingBlimpResourceCollectedSignal
    : Signal<TileEventFlyingBlimpResourceCollectedSignal, TileBoardFlyingBlimpData>;

public sealed class TileEventScrollAnimationFinishedSignal : Signal<TileEventScrollAnimationFinishedSignal>;

public sealed class TileEventToolSelectionChangedSignal : Signal<TileEventToolSelectionChangedSignal>;

public sealed class TileEventRevealPowerUsedSignal : Signal<TileEventRevealPowerUsedSignal>;

/// <summary>An icon that flies from a cell to the counter of its kind.</summary>
public readonly record struct TileBoardFlyingBlimpData(int X, int Y, ResourceType ResourceType);
