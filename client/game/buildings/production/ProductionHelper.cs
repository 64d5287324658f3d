using Tessary.Client.Game.Buildings.Configs;

namespace Tessary.Client.Game.Buildings.Production;

/// <summary>Production rates as players read them: "30 / h", "1 / d", "150 / 4h". Times are seconds.</summary>
public static class ProductionHelper
{
    private const int Hour = 3600, Day = 24 * Hour;

    public static string GetFormattedProductionValue(int revenue, int time, ICityEntityConfig entityConfig) =>
        Format(revenue, time, entityConfig.Production, IntegerExtensions.DEFAULT_KILO_THRESHOLD);

    /// <summary>Without blanks, and shortened from a thousand.</summary>
    public static string GetShortFormattedProductionValue(int revenue, int time, ICityEntityConfig entityConfig) =>
        Format(revenue, time, entityConfig.Production, IntegerExtensions.SHORT_KILO_THRESHOLD).Replace(" ", "");

    public static string GetFormattedManualProductionValue(int revenue, int time, int kiloThreshold) => time is >= Hour and < Day
        ? GetFormattedRevenuePerHour(revenue, time, kiloThreshold)
        : GetFormattedProductionPerProductionTime(revenue, time, kiloThreshold);

    public static string GetFormattedAutomaticProductionValue(int revenue, int time, int minAutoCollectTime, int kiloThreshold) =>
        time == minAutoCollectTime || time >= Day
            ? GetFormattedProductionPerProductionTime(revenue, time, kiloThreshold)
            : GetFormattedRevenuePerHour(revenue, time, kiloThreshold);

    public static string GetFormattedProductionPerProductionTime(int revenue, int time, int kiloThreshold) => time == Day
        ? GetFormattedRevenuePerDay(revenue, time, kiloThreshold)
        : $"{revenue.AsFormattedAmount(kiloThreshold)} / {TimeFormatting.GetStaticTimeDisplay(time)}";

    /// <summary>Less than one an hour shows as a fraction.</summary>
    public static string GetFormattedRevenuePerHour(int revenue, int time, int kiloThreshold)
    {
        var amount = GetRevenuePerHour(revenue, time);
        return Translation.Of("%s / h", revenue != 0 && amount == 0
            ? GetRevenuePerHourBelowOne(revenue, time).AsFormattedValueBelowOne()
            : amount.AsFormattedAmount(kiloThreshold));
    }

    public static string GetFormattedRevenuePerDay(int revenue, int time, int kiloThreshold) =>
        Translation.Of("%s / d", GetRevenuePerDay(revenue, time).AsFormattedAmount(kiloThreshold));

    public static int GetRevenuePerHour(int revenue, int time) => (int)RevenuePer(Hour, revenue, time);

    public static float GetRevenuePerHourBelowOne(int revenue, int time) => (float)RevenuePer(Hour, revenue, time);

    public static int GetRevenuePerDay(int revenue, int time) => (int)RevenuePer(Day, revenue, time);

    // Multiplies before dividing, so that a rate that is a whole number comes out exact.
    private static double RevenuePer(int period, int revenue, int time) => time == 0 ? 0 : (double)revenue * period / time;

    private static string Format(int revenue, int time, ICityEntityProduction? production, int kiloThreshold)
    {
        if (time == 0)
            return "";
        return production?.HasPolicy(ProductionPolicy.MANUAL) == true
            ? GetFormattedManualProductionValue(revenue, time, kiloThreshold)
            : GetFormattedAutomaticProductionValue(revenue, time, production?.MinAutoCollectTime ?? 0, kiloThreshold);
    }
}
