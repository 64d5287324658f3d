namespace Tessary.Client.Game.WorldMap.Scouting;

/// <summary>A scout on its way.</summary>
public interface IScoutData
{
    /// <summary>An item was spent on it, and the server has yet to say how much time is left.</summary>
    bool IsOutdated { get; set; }

    OffsetCoordinate CellPosition { get; }

    /// <summary>What the server asks for finishing it at once.</summary>
    int InstantCost { get; }

    /// <summary>Seconds.</summary>
    int TotalTime { get; }

    RemainingTime RemainingTime { get; }

    /// <summary>From 0 to 1.</summary>
    float Progress { get; }
}
