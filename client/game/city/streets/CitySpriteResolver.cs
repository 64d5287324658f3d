/*
 * Chooses the sprites that show a building's connection and boosts. The icon for a missing
 * connection depends on the strategy's id and is found with the tests of the config data provider,
 * while the sprite for a strategy depends mainly on its type.
 */
using Tessary.Client.Core.Content.Sprites;
using Tessary.Client.Core.Content.Sprites.Resolvers;

namespace Tessary.Client.Game.City.Streets;

public interface ICitySpriteResolver
{
    Sprite? GetUnconnectedIcon(string? connectionStrategyId);

    Sprite? GetGoodProductionBoostIcon();

    Sprite? GetBuildingBoostIcon();

    Sprite? GetConnectionStrategySprite(ConnectionStrategy? strategy);
}

public sealed class CitySpriteResolver(IBaseSpriteResolver sprites, IConnectionStrategyConfigDataProvider strategies)
    : ICitySpriteResolver
{
    /// <summary>
    /// The order matters. IsGuestRace is true for any id but townhall, standalone and
    /// set_buildings, so the adjacent types must be tested before it. With a type of wave, townhall
    /// fails all the tests and gets the basic icon.
    /// </summary>
    public Sprite? GetUnconnectedIcon(string? connectionStrategyId) => sprites.GetSpriteForName(connectionStrategyId switch
    {
        var id when strategies.IsAdjacent(id) || strategies.IsMultiAdjacent(id) => "building_unconnected",
        var id when strategies.IsGuestRace(id) => "guestrace_unconnected",
        var id when strategies.IsSet(id) || strategies.IsSetBuildingAdjacent(id) => "set_unconnected",
        _ => "basic_unconnected",
    });

    public Sprite? GetGoodProductionBoostIcon() => sprites.GetSpriteForName("ui_icon_good_production");

    public Sprite? GetBuildingBoostIcon() => sprites.GetSpriteForName("ui_icon_building_boosted");

    /// <summary>
    /// An adjacent strategy may have an icon of its own, named by its id, and otherwise gets the
    /// general building sprite. A wave strategy has one of two sprites, as guest races need their
    /// own streets. A type without a case is reported and gets the fallback sprite if the report
    /// returns none.
    /// </summary>
    public Sprite? GetConnectionStrategySprite(ConnectionStrategy? strategy) => strategy is null
        ? sprites.GetFallbackSprite()
        : strategy.Type switch
        {
            ConnectionStrategyType.ADJACENT => sprites.GetUIIconFromResources("custom_connection_" + strategy.Id)
                ?? sprites.GetSpriteForName(SpriteProviderConstants.BUILDING_SPRITE),
            ConnectionStrategyType.WAVE => sprites.GetSpriteForName(
                strategies.IsGuestRace(strategy.Id)
                    ? "ui_icon_res_guestrace_street_requirement"
                    : "ui_icon_res_street_requirement"),
            ConnectionStrategyType.SET_BUILDING => sprites.GetSpriteForName("set_connection"),
            ConnectionStrategyType.SET_BUILDING_ADJACENT => sprites.GetSpriteForName("adjacent_set_connection"),
            ConnectionStrategyType.MULTI_ADJACENT => sprites.GetSpriteForName("ui_icon_connection_strategy_multi_adjacency"),
            ConnectionStrategyType.WAVE_ADJACENT => sprites.GetSpriteForName("wave_buildings_adjacent"),
            _ => MissingSprite.Report("NoSpriteForConnectionStrategy", strategy.Type) ?? sprites.GetFallbackSprite(),
        };
}
