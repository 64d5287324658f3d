/*
 * Turns an amount and a production time into a rate text. `Format` chooses the rule for manual or
 * automatic production from the building's policy, and that rule decides between a rate per hour,
 * per day or per production time. Hourly and daily rates are computed in `RevenuePer`, which
 * returns 0 for a time of 0.
 */
using Tessary.Client.Game.Buildings.Configs;

namespace Tessary.Client.Game.Buildings.Production;

/// <summary>Formats production rates, such as "30 / h", "1 / d" or "150 / 4h". Each <c>time</c> is in seconds.</summary>
public static class ProductionHelper
{
    private const int Hour = 3600, Day = 24 * Hour;

    public static string GetFormattedProductionValue(int revenue, int time, ICityEntityConfig entityConfig) =>
        Format(revenue, time, entityConfig.Production, IntegerExtensions.DEFAULT_KILO_THRESHOLD);

    /// <summary>Returns a shorter text, such as "1.2k/h". It has no spaces, and amounts from 1000 are abbreviated.</summary>
    public static string GetShortFormattedProductionValue(int revenue, int time, ICityEntityConfig entityConfig) =>
        Format(revenue, time, entityConfig.Production, IntegerExtensions.SHORT_KILO_THRESHOLD).Replace(" ", "");

    /// <summary>
    /// From one hour to just under a day the rate is per hour: 150 in 4 hours becomes 37 / h.
    /// Shorter and longer times are shown as they are.
    /// </summary>
    public static string GetFormattedManualProductionValue(int revenue, int time, int kiloThreshold) => time is >= Hour and < Day
        ? GetFormattedRevenuePerHour(revenue, time, kiloThreshold)
        : GetFormattedProductionPerProductionTime(revenue, time, kiloThreshold);

    /// <summary>
    /// A time equal to the building's minimum collection time is kept: 150 in 4 hours stays "150 /
    /// 4h" if that minimum is 4 hours, and otherwise becomes 37 / h.
    /// </summary>
    public static string GetFormattedAutomaticProductionValue(int revenue, int time, int minAutoCollectTime, int kiloThreshold) =>
        time == minAutoCollectTime || time >= Day
            ? GetFormattedProductionPerProductionTime(revenue, time, kiloThreshold)
            : GetFormattedRevenuePerHour(revenue, time, kiloThreshold);

    /// <summary>
    /// Only exactly one day gets the "/ d" form. Other times keep the full amount next to the time.
    /// </summary>
    public static string GetFormattedProductionPerProductionTime(int revenue, int time, int kiloThreshold) => time == Day
        ? GetFormattedRevenuePerDay(revenue, time, kiloThreshold)
        : $"{revenue.AsFormattedAmount(kiloThreshold)} / {TimeFormatting.GetStaticTimeDisplay(time)}";

    /// <summary>A rate below one per hour is shown as a decimal number, such as "0.5 / h".</summary>
    public static string GetFormattedRevenuePerHour(int revenue, int time, int kiloThreshold)
    {
        var amount = GetRevenuePerHour(revenue, time);
        // An amount of 1 in two hours is cut to 0 per hour, so the decimal 0.5 is shown instead. A
        // revenue of 0 stays 0.
        return Translation.Of("%s / h", revenue != 0 && amount == 0
            ? GetRevenuePerHourBelowOne(revenue, time).AsFormattedValueBelowOne()
            : amount.AsFormattedAmount(kiloThreshold));
    }

    public static string GetFormattedRevenuePerDay(int revenue, int time, int kiloThreshold) =>
        Translation.Of("%s / d", GetRevenuePerDay(revenue, time).AsFormattedAmount(kiloThreshold));

    /// <summary>
    /// The cast drops the fraction, so 37.5 becomes 37.
    /// </summary>
    public static int GetRevenuePerHour(int revenue, int time) => (int)RevenuePer(Hour, revenue, time);

    public static float GetRevenuePerHourBelowOne(int revenue, int time) => (float)RevenuePer(Hour, revenue, time);

    public static int GetRevenuePerDay(int revenue, int time) => (int)RevenuePer(Day, revenue, time);

    // Multiplies before dividing, so that whole numbers stay exact.
    private static double RevenuePer(int period, int revenue, int time) => time == 0 ? 0 : (double)revenue * period / time;

    private static string Format(int revenue, int time, ICityEntityProduction? production, int kiloThreshold)
    {
        // Without a time there is no rate, so the text is empty.
        if (time == 0)
            return "";
        // A missing production is treated as automatic. Its minimum time of 0 matches no time
        // here, because 0 has already returned.
        return production?.HasPolicy(ProductionPolicy.MANUAL) == true
            ? GetFormattedManualProductionValue(revenue, time, kiloThreshold)
            : GetFormattedAutomaticProductionValue(revenue, time, production?.MinAutoCollectTime ?? 0, kiloThreshold);
    }
}
