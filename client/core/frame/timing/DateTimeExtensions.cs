namespace Tessary.Client.Core.Frame.Timing;

/// <summary>The server counts time in whole seconds since 1970, in UTC.</summary>
public static class DateTimeExtensions
{
    public static DateTime ServerBaseDateTime => DateTime.UnixEpoch;

    /// <summary>The time is taken as UTC, whatever its kind.</summary>
    public static int ConvertToServerTimeStamp(this DateTime dotNetTime) => (int)(dotNetTime - ServerBaseDateTime).TotalSeconds;

    public static DateTime ConvertFromServerTimeStamp(this int serverTimeStamp) => ServerBaseDateTime.AddSeconds(serverTimeStamp);

    /// <summary>What the device's clock showed at that moment.</summary>
    public static DateTime AsLocalDateTime(this DateTime serverDateTime) =>
        TimeZoneInfo.ConvertTimeFromUtc(
            DateTime.SpecifyKind(serverDateTime, DateTimeKind.Utc), Stage.Current.Time.Clock.LocalTimeZone);
}
