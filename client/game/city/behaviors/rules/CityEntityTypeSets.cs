/*
 * Groups the building types that several rules filter by. The sets overlap: culture and the queue
 * users are also in PRODUCTION_ENTITIES, so a rule for that set matches them too unless a guard or
 * an exception keeps them out.
 */
using Tessary.Client.Game.Buildings.Configs;
using static Tessary.Client.Game.Buildings.Configs.CityEntityType;

namespace Tessary.Client.Game.City.Behaviors.Rules;

public static class CityEntityTypeSets
{
    public static readonly CityEntityType[] PRODUCTION_ENTITIES =
    [
        WORKSHOP, PREMIUM_WORKSHOP, RESIDENTIAL, PREMIUM_RESIDENTIAL, ARMORY, BARRACK, ACADEMY, MANUFACTURE, CULTURE,
        CULTURE_RESIDENTIAL, ANCIENT_WONDER, PORTAL,
    ];

    public static readonly CityEntityType[] CULTURE_ENTITIES = [CULTURE, CULTURE_RESIDENTIAL];
    public static readonly CityEntityType[] PRODUCTION_QUEUE_USING_ENTITIES = [BARRACK, ACADEMY, PORTAL];
    public static readonly CityEntityType[] EXPANSIONS = [PREMIUM_EXPANSION, CITY_EXPANSION, PROVINCE_EXPANSION];
}
