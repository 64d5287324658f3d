/*
 * Answers a request for culture with the record computed from the turn's city.
 */
using Tessary.World.Game;

namespace Tessary.World.Services;

internal static class CityInformationService
{
    public static CityCultureVO GetCulture(Turn turn, RequestCityInformationServiceGetCulture _) =>
        CityRecords.Culture(turn.City);
}
