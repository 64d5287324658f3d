/*
 * Lists the values of a strategy's type, which decides its sprite. Some texts, such as
 * set_buildings, are also strategy ids, so don't confuse the two.
 */
namespace Tessary.Client.Game.City.Streets;

public static class ConnectionStrategyType
{
    public const string STANDALONE = "standalone";
    public const string WAVE = "wave";
    public const string ADJACENT = "adjacent";
    public const string MULTI_ADJACENT = "multi_adjacent";
    public const string SET_BUILDING = "set_buildings";
    public const string SET_BUILDING_ADJACENT = "set_buildings_adjacent";
    public const string WAVE_ADJACENT = "wave_buildings_adjacent";
}
