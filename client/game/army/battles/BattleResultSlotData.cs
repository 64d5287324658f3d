namespace Tessary.Client.Game.Army.Battles;

/// <summary>One squad of a battle. The result window shows the very objects that the model holds.</summary>
public sealed class BattleResultSlotData
{
    public required IUnitConfig UnitConfig { get; init; }

    /// <summary>Tells the squads of one battle apart.</summary>
    public required int UnitId { get; init; }

    /// <summary>The number of units alive at the end of the battle.</summary>
    public required int UnitsNum { get; set; }

    /// <summary>The number of units alive at the beginning of the battle.</summary>
    public required int SquadSize { get; init; }

    /// <summary>The premium price of the units lost; 0 if they cannot be healed.</summary>
    public int HealingCost { get; set; }

    /// <summary>How many units were healed free of charge. <see cref="UnitsNum"/> includes them.</summary>
    public int HealedUnitsAutomatically { get; init; }
}
