using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.Events.Tiles;

public enum TileEventCellState
{
    UNKNOWN,
    CLEAR,

    /// <summary>Covered, and open to tools.</summary>
    CLEARABLE,

    /// <summary>Covered for good.</summary>
    BLOCKED,
}

public static class TileEventCellStateHelper
{
    /// <summary>UNKNOWN, and reported, for any other word.</summary>
    public static TileEventCellState FromString(string? text)
    {
        switch (text)
        {
            case "clear":
                return TileEventCellState.CLEAR;
            case "clearable":
                return TileEventCellState.CLEARABLE;
            case "blocked":
                return TileEventCellState.BLOCKED;
            default:
                ErrorTracking.RecordException("UnableToParseTileCellState", $"Unable to parse TileCellState: {text}");
                return TileEventCellState.UNKNOWN;
        }
    }
}

/// <summary>A place on the board. Its object stays the same until the column leaves the board or the board is reloaded.</summary>
public interface ITileEventCell
{
    /// <summary>The column, counted from the event's first.</summary>
    int PosX { get; }

    /// <summary>The row from the top.</summary>
    int PosY { get; }

    IReward? Reward { get; }

    TileEventCellState State { get; }

    /// <summary>The name of the picture that covers the cell, such as "clearable_3".</summary>
    string AssetName { get; }

    /// <summary>Whether the player has got as far as this cell.</summary>
    bool IsActive { get; }

    /// <summary>Whether the player knows of its reward ahead of time.</summary>
    bool IsRevealed { get; }
}

public sealed class TileEventCell(
    int posX, int posY, IReward? reward, TileEventCellState state, string assetName, bool isActive, bool isRevealed)
    : ITileEventCell
{
    public int PosX => posX;

    public int PosY => posY;

    public IReward? Reward { get; private set; } = reward;

    public TileEventCellState State { get; private set; } = state;

    public string AssetName => assetName;

    public bool IsActive { get; private set; } = isActive;

    public bool IsRevealed { get; private set; } = isRevealed;

    public void UpdateCell(TileEventCellState state, IReward? reward, bool isActive, bool isRevealed)
    {
        State = state;
        Reward = reward;
        IsActive = isActive;
        IsRevealed = isRevealed;
    }

    public override string ToString() => $"({PosX}/{PosY}): {State}";
}
