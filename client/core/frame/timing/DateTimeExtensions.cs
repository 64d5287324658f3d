namespace Tessary.Client.Core.Frame.Timing;

/// <summary>Converts between dates and the server's time stamps, which are whole seconds since 1970 in UTC.</summary>
public static class DateTimeExtensions
{
    public static DateTime ServerBaseDateTime => DateTime.UnixEpoch;

    /// <summary>Treats every date as UTC, whatever its <see cref="DateTime.Kind"/> says.</summary>
    public static int ConvertToServerTimeStamp(this DateTime dotNetTime) => (int)(dotNetTime - ServerBaseDateTime).TotalSeconds;

    public static DateTime ConvertFromServerTimeStamp(this int serverTimeStamp) => ServerBaseDateTime.AddSeconds(serverTimeStamp);

    /// <summary>Converts a date from UTC to the device's time zone.</summary>
    public static DateTime AsLocalDateTime(this DateTime serverDateTime) =>
        TimeZoneInfo.ConvertTimeFromUtc(
            DateTime.SpecifyKind(serverDateTime, DateTimeKind.Utc), Stage.Current.Time.Clock.LocalTimeZone);
}
