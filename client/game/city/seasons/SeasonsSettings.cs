/*
 * Loads the seasons from the settings and turns their dates into real ones for three years. Around
 * uses only the month and day of each date. On 5 January 2024, a season from 10 December to 10
 * January that ends in the next year is found as the one that began in 2023, which is why last
 * year is included.
 */
using System.Globalization;
using Tessary.Client.Core.Frame.Settings;

namespace Tessary.Client.Game.City.Seasons;

public sealed record SeasonsAsset
{
    private const string DateFormat = "yyyy-MM-dd";

    public List<SeasonAsset> Seasons { get; init; } = [];

    /// <summary>Returns the seasons of last year, this year and next year.</summary>
    public IReadOnlyList<Season> Around(DateTime today) =>
    [
        .. from season in Seasons
            let start = DateTime.ParseExact(season.StartDate, DateFormat, CultureInfo.InvariantCulture)
            let end = DateTime.ParseExact(season.EndDate, DateFormat, CultureInfo.InvariantCulture)
            from year in Enumerable.Range(today.Year - 1, 3)
            select new Season(season.SeasonName, InYear(start, year), InYear(end, season.IsEndingNextYear ? year + 1 : year)),
    ];

    /// <summary>
    /// Without the limit, 29 February would throw in a common year; it becomes 28 February.
    /// </summary>
    private static DateTime InYear(DateTime date, int year) =>
        new(year, date.Month, Math.Min(date.Day, DateTime.DaysInMonth(year, date.Month)));
}

public static class SeasonsSettings
{
    private const string SEASONS_ASSET_NAME = "seasons";

    extension(ISettings settings)
    {
        public SeasonsAsset? GetSeasonsAsset() => settings.Load<SeasonsAsset>(SEASONS_ASSET_NAME);

        public SeasonAsset? GetSeason(string? name) =>
            settings.GetSeasonsAsset()?.Seasons.Find(season => season.SeasonName == name);
    }
}
