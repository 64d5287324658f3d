using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.Events.Tiles;

public enum TileEventCellState
{
    UNKNOWN,
    CLEAR,

    /// <summary>Covered, but the player can clear the cell with a tool.</summary>
    CLEARABLE,

    /// <summary>Covered. No tool can clear the cell.</summary>
    BLOCKED,
}

public static class TileEventCellStateHelper
{
    /// <summary>Converts the server's name of a state. An unknown name is reported as an error and becomes UNKNOWN.</summary>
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

/// <summary>A cell of the board. The object is updated until the cell leaves the board or the board is reloaded.</summary>
public interface ITileEventCell
{
    /// <summary>The number of the column. A column keeps its number when the board scrolls on.</summary>
    int PosX { get; }

    /// <summary>The row. 0 is the top row.</summary>
    int PosY { get; }

    IReward? Reward { get; }

    TileEventCellState State { get; }

    /// <summary>The name of the picture that covers the cell, such as "clearable_3".</summary>
    string AssetName { get; }

    /// <summary>Whether the player is close enough to use a tool on the cell and to see its reward.</summary>
    bool IsActive { get; }

    /// <summary>Whether the player already knows that the cell holds a reward, even if the cell is still out of reach.</summary>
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
