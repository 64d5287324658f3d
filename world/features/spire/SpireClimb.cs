namespace Tessary.World.Features;

/// <summary>How far a player has come in one spire.</summary>
internal sealed class SpireClimb
{
    /// <summary>The client's words for what there is to do at the point.</summary>
    public const string Available = "available", Battle = "battle", Diplomacy = "diplomacy", Rewarding = "rewarding";

    /// <summary>The id of the occasion.</summary>
    public int Round { get; set; }

    public int Level { get; set; } = 1;

    /// <summary>The point that the player is at; one more than there are when the spire is done.</summary>
    public int Point { get; set; } = 1;

    public string State { get; set; } = Available;

    /// <summary>When the gate that the player is at can be opened, in Unix seconds.</summary>
    public long GateOpensAt { get; set; }

    /// <summary>The encounters won on all levels.</summary>
    public int Won { get; set; }

    public int Orbs { get; set; }

    /// <summary>How many crystals the player had earned when expelled from a fellowship. Their prizes are not lost.</summary>
    public int KeptCrystals { get; set; }

    public List<SpireChest> Chests { get; set; } = [];

    public SpireFight? Fight { get; set; }

    public SpireTalk? Talk { get; set; }

    public bool IsDone => Point > SpireTower.PointsOf(Level);

    public bool IsAtGate => !IsDone && SpireTower.IsGate(Point);
}
