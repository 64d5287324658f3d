namespace Tessary.Client.Core.Frame.Texts;

/// <summary>Formats durations for players, with translated units.</summary>
public static class TimeFormatting
{
    public const string DAY = "d", HOUR = "h", MINUTE = "m", SECOND = "s";
    public const string ONE_DIGIT = "D1", TWO_DIGIT = "D2";
    public const string GAP = " ";

    /// <summary>Formats a duration that is not counting down, such as "3d", "3d 06h", "1.5h", "2.5m" or "09s".</summary>
    public static string GetStaticTimeDisplay(double totalSeconds) => Duration(totalSeconds) switch
    {
        { TotalDays: > 2, Hours: 0, Minutes: 0 } time => TranslatedFormat(DAY, ONE_DIGIT, time.Days),
        { TotalDays: > 2 } time => DaysAndHours(time),
        { TotalHours: >= 1 } time => TranslatedFormat(HOUR, time.TotalHours.RoundUpWithDecimal(3)),
        { TotalMinutes: >= 1 } time => TranslatedFormat(MINUTE, time.TotalMinutes.RoundUpWithDecimal(3)),
        var time => TranslatedFormat(SECOND, TWO_DIGIT, time.Seconds),
    };

    /// <summary>Formats a countdown, such as "3d 06h", "1h 03m", "4m 07s" or "07s".</summary>
    public static string GetRunningTimeDisplay(double seconds) => Duration(seconds) switch
    {
        { TotalDays: > 2 } time => DaysAndHours(time),
        { TotalHours: >= 1 } time => HoursAndMinutes(time),
        { TotalMinutes: >= 1 } time => TwoUnits(MINUTE, time.Minutes, SECOND, time.Seconds),
        var time => TranslatedFormat(SECOND, TWO_DIGIT, time.Seconds),
    };

    /// <summary>Formats only the largest unit of a duration, rounded down: "1d", "3h" or "0m".</summary>
    public static string GetDaysOrHoursOrMinutesTimeFormatted(int seconds) => Duration(seconds) switch
    {
        { Days: > 0 } time => TranslatedFormat(DAY, ONE_DIGIT, time.Days),
        { Hours: 0 } time => TranslatedFormat(MINUTE, ONE_DIGIT, time.Minutes),
        var time => TranslatedFormat(HOUR, ONE_DIGIT, time.Hours),
    };

    public static string TranslatedFormat(string unit, string format, int value) => Localize(unit, value.ToString(format));

    /// <summary>Formats the value with at most one decimal.</summary>
    public static string TranslatedFormat(string unit, double value) => Localize(unit, value.ToString("0.#"));

    private static TimeSpan Duration(double seconds) => TimeSpan.FromMilliseconds(Math.Round(seconds * 1000));

    private static string DaysAndHours(TimeSpan time)
    {
        if (time.Minutes > 0)
            time += TimeSpan.FromHours(1);
        return TwoUnits(DAY, time.Days, HOUR, time.Hours);
    }

    private static string HoursAndMinutes(TimeSpan time)
    {
        if (time.Seconds > 0)
            time += TimeSpan.FromMinutes(1);
        return TwoUnits(HOUR, (int)time.TotalHours, MINUTE, time.Minutes);
    }

    private static string TwoUnits(string largeUnit, int large, string smallUnit, int small) =>
        TranslatedFormat(largeUnit, ONE_DIGIT, large) + GAP + TranslatedFormat(smallUnit, TWO_DIGIT, small);

    private static string Localize(string unit, string number) => Translation.Of("%s " + unit, number).Replace(" ", "");
}
