namespace Tessary.World.Features;

/// <summary>
/// How far a player has come in one spire event. Each level of the spire has a row of points: encounters and gates.
/// </summary>
internal sealed class SpireClimb
{
    /// <summary>The client's names for the states of the point that the player has reached.</summary>
    public const string Available = "available", Battle = "battle", Diplomacy = "diplomacy", Rewarding = "rewarding";

    /// <summary>The id of the spire event in the calendar.</summary>
    public int Round { get; set; }

    public int Level { get; set; } = 1;

    /// <summary>The position that the player has reached on the level, counted from 1.</summary>
    public int Point { get; set; } = 1;

    public string State { get; set; } = Available;

    /// <summary>When the gate that the player is at can be opened, in Unix seconds.</summary>
    public long GateOpensAt { get; set; }

    /// <summary>How many encounters the player has won, on all levels together.</summary>
    public int Won { get; set; }

    public int Orbs { get; set; }

    /// <summary>
    /// How many crystals the player had earned when expelled from a fellowship. The player still gets the prizes for them.
    /// </summary>
    public int KeptCrystals { get; set; }

    public List<SpireChest> Chests { get; set; } = [];

    public SpireFight? Fight { get; set; }

    public SpireTalk? Talk { get; set; }

    public bool IsDone => Point > SpireTower.PointsOf(Level);

    public bool IsAtGate => !IsDone && SpireTower.IsGate(Point);
}
