using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Expansions;
using Tessary.Client.Game.City.Grid;
using Tessary.Client.Game.Inventory;

namespace Tessary.Client.Game.City.Modes;

/// <summary>A mode of the city map. The mode decides what taps and drags do.</summary>
public abstract class CityActionState(string modeId)
{
    public static readonly CityActionState<ICityEntity?, ICityEntityConfig?>
        DEFAULT = new(nameof(DEFAULT)),
        HIDDEN = new(nameof(HIDDEN)),
        SELL_ENTITY = new(nameof(SELL_ENTITY)),
        MOVE_ENTITY = new(nameof(MOVE_ENTITY)),
        PLACE_STREET = new(nameof(PLACE_STREET)),
        PLACE_STREET_FROM_INVENTORY = new(nameof(PLACE_STREET_FROM_INVENTORY)),
        CREATE_ENTITY = new(nameof(CREATE_ENTITY)),
        PLACE_ITEM = new(nameof(PLACE_ITEM)),
        UPGRADE_AND_MOVE = new(nameof(UPGRADE_AND_MOVE)),
        AUTO_COLLECT = new(nameof(AUTO_COLLECT)),
        VISITING = new(nameof(VISITING));

    public static readonly CityActionState<ExpansionConfig, Action<GridPosition>> EXPANSION = new(nameof(EXPANSION));

    public static readonly CityActionState<ISpellItem, ValueTuple> SPELL = new(nameof(SPELL));

    /// <summary>Whether the player is changing the city in this mode, and can cancel.</summary>
    public bool IsEditing => this != DEFAULT && this != HIDDEN && this != AUTO_COLLECT && this != VISITING;

    public override string ToString() => modeId;
}

/// <summary>A mode of the city map that is started with two values, such as a building and its configuration.</summary>
public sealed class CityActionState<TFirst, TSecond> : CityActionState
{
    internal CityActionState(string modeId) : base(modeId)
    {
    }
}
