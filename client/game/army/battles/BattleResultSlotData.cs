namespace Tessary.Client.Game.Army.Battles;

/// <summary>One squad of a battle. The model and the result window share the same object, so both see every change.</summary>
public sealed class BattleResultSlotData
{
    public required IUnitConfig UnitConfig { get; init; }

    /// <summary>The id of the squad, which is unique within one battle.</summary>
    public required int UnitId { get; init; }

    /// <summary>The number of units alive after the wave. Healing increases the number.</summary>
    public required int UnitsNum { get; set; }

    /// <summary>The number of units alive at the beginning of the wave.</summary>
    public required int SquadSize { get; init; }

    /// <summary>The price for healing the lost units, in premium currency. 0 if the units cannot be healed.</summary>
    public int HealingCost { get; set; }

    /// <summary>How many units were healed free of charge. <see cref="UnitsNum"/> includes them.</summary>
    public int HealedUnitsAutomatically { get; init; }
}
