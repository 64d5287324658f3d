using System.Globalization;
using Tessary.Client.Core.Frame.Settings;

namespace Tessary.Client.Game.City.Seasons;

/// <summary>Lays the calendar of seasons out over the years around today.</summary>
public sealed class SeasonsController(ISettings settings, ISeasonsModelSetter model, IDateTimeProvider clock) : QuorController
{
    protected override void SubscribeToBus()
    {
        var thisYear = clock.Today.Year;
        model.Seasons =
        [
            .. from season in settings.GetSeasonsAsset()?.Seasons ?? []
                let start = DateTime.Parse(season.StartDate, CultureInfo.InvariantCulture)
                let end = DateTime.Parse(season.EndDate, CultureInfo.InvariantCulture)
                from year in Enumerable.Range(thisYear - 1, 3)
                select new Season(
                    season.SeasonName, InYear(start, year), InYear(end, season.IsEndingNextYear ? year + 1 : year)),
        ];
    }

    private static DateTime InYear(DateTime date, int year) =>
        new(year, date.Month, Math.Min(date.Day, DateTime.DaysInMonth(year, date.Month)));
}
