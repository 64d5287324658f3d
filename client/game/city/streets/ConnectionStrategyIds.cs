/*
 * Names the ids of connection strategies. IsGuestRace counts any id but townhall, standalone and
 * set_buildings as a guest race, so a new ordinary id must be excluded there too.
 */
namespace Tessary.Client.Game.City.Streets;

public static class ConnectionStrategyIds
{
    public const string STANDALONE = "standalone";
    public const string TOWNHALL = "townhall";
    public const string SET_BUILDINGS = "set_buildings";
    public const string DWARFS = "dwarfs";
    public const string FAIRIES = "fairies";
    public const string ORCS = "orcs";
    public const string GR4 = "gr4";
    public const string GR5_PORTAL = "gr5_portal";
    public const string GR5_SPECIALSTREET = "gr5_special";
}
