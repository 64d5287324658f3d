using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Events.Tiles;

/// <summary>The whole board was replaced.</summary>
public sealed class TileEventCellsSetSignal : Signal<TileEventCellsSetSignal>;

/// <summary>Some cells have changed. The parameter contains these cells by column and row.</summary>
public sealed class TileEventCellsUpdatedSignal
    : Signal<TileEventCellsUpdatedSignal, IReadOnlyDictionary<(int X, int Y), ITileEventCell>>;

/// <summary>The parameters are the number of new columns, and the old cells that were removed for them.</summary>
public sealed class TileEventCellColumnAddedSignal : Signal<TileEventCellColumnAddedSignal, int, IReadOnlyList<ITileEventCell>>;

/// <summary>The highlights of the cells have changed.</summary>
public sealed class TileEventViewCellsUpdatedSignal : Signal<TileEventViewCellsUpdatedSignal>;

public sealed class TileEventFlyingBlimpResourceCollectedSignal
    : Signal<TileEventFlyingBlimpResourceCollectedSignal, TileBoardFlyingBlimpData>;

public sealed class TileEventScrollAnimationFinishedSignal : Signal<TileEventScrollAnimationFinishedSignal>;

public sealed class TileEventToolSelectionChangedSignal : Signal<TileEventToolSelectionChangedSignal>;

public sealed class TileEventRevealPowerUsedSignal : Signal<TileEventRevealPowerUsedSignal>;

/// <summary>The resource that the player has got from a cell. Its icon flies from the cell to the resource's counter.</summary>
public readonly record struct TileBoardFlyingBlimpData(int X, int Y, ResourceType ResourceType);
