namespace Tessary.Client.Game.Army.Battles;

/// <summary>One squad of a battle. The result window shows the very objects that the model holds.</summary>
public sealed class BattleResultSlotData
{
    public required IUnitConfig UnitConfig { get; init; }

    /// <summary>Tells the squads of one battle apart.</summary>
    public required int UnitId { get; init; }

    /// <summary>Alive at the end.</summary>
    public required int UnitsNum { get; set; }

    /// <summary>Alive at the beginning.</summary>
    public required int SquadSize { get; init; }

    /// <summary>The premium price of the units lost; 0 if they cannot be healed.</summary>
    public int HealingCost { get; set; }

    /// <summary>Among those alive at the end.</summary>
    public int HealedUnitsAutomatically { get; init; }
}
