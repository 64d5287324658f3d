using Tessary.Client.Game.City.Modes;

namespace Tessary.Client.Game.City.Views.Flat;

public static class CityDisplayConstants
{
    /// <summary>
    /// The modes in which the player can switch to the flat view, which shows buildings as coloured footprints.
    /// </summary>
    public static readonly IReadOnlyList<CityActionState> ValidFlatViewDisplayStates =
    [
        CityActionState.PLACE_ITEM, CityActionState.MOVE_ENTITY, CityActionState.SELL_ENTITY, CityActionState.PLACE_STREET,
        CityActionState.CREATE_ENTITY, CityActionState.UPGRADE_AND_MOVE, CityActionState.PLACE_STREET_FROM_INVENTORY,
    ];
}
