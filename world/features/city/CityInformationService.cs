namespace Tessary.World.Features;

internal static class CityInformationService
{
    public static CityCultureVO GetCulture(Turn turn, RequestCityInformationServiceGetCulture _) =>
        CityRecords.Culture(turn.City);
}
