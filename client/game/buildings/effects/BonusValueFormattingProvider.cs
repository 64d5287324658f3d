/*
 * Turns raw effect numbers into a comparable integer and a display text. Each format id maps to a
 * `Formatter`, a pair of functions that serve `ParsedValue` and `Format`. Both take the unscaled
 * number, so neither depends on the other having run. Most formats need only the number, but
 * "production" also needs the building, and "effect_counter" needs the building and the effect.
 */
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Production;

namespace Tessary.Client.Game.Buildings.Effects;

/// <summary>Converts numbers to text in various formats. Reports an error if a format is unknown.</summary>
public interface IBonusValueFormattingProvider
{
    /// <summary>Returns the value as a whole number. The format decides how the value is scaled and rounded.</summary>
    int ParsedValue(string formatId, float value);

    /// <summary>Returns an empty text for an unknown format.</summary>
    string Format(string formatId, float value, ICityEntityConfig? entityConfig, IEffectConfig? effectConfig);
}

/// <summary>Contains all formats that the server's data can refer to.</summary>
public sealed class BonusValueFormattingProvider : IBonusValueFormattingProvider
{
    /// <summary>
    /// The two functions of an entry should agree on scale, or level comparisons and texts drift
    /// apart. "float" keeps two decimals in both: 1.25 is parsed as 125. "sign_percentage" has no
    /// section for zero, so 0 gets a plus sign, whereas "sign_value" shows a plain 0.
    /// </summary>
    private static readonly Dictionary<string, Formatter> Formatters = new()
    {
        ["default"] = new(Up, (value, _, _) => Up(value).AsFormattedAmount()),
        ["float"] = new(value => Nearest(value * 100), (value, _, _) => $"{value:N2}"),
        ["percentage"] = new(BasisPoints, (value, _, _) => value.AsFormattedPercentage(3)),
        ["percentage_with_5_digits"] = new(BasisPoints, (value, _, _) => value.AsFormattedPercentage(5)),
        ["production"] = new(Up, (value, building, _) => FormatProduction(value, building)),
        ["sign_percentage"] = new(BasisPoints, (value, _, _) => $"{value:+###0.##%;-###0.##%}"),
        ["simple_percentage"] = new(Nearest, (value, _, _) => value.AsCappedFormattedPercentage()),
        ["time"] = new(Down, (value, _, _) => TimeFormatting.GetStaticTimeDisplay(Down(value))),
        ["sign_value"] = new(Nearest, (value, _, _) => $"{Nearest(value):+0;-0;0}"),
        ["sign_time"] = new(Nearest, (value, _, _) =>
            $"{(value < 0 ? '-' : '+')} {TimeFormatting.GetRunningTimeDisplay(Math.Abs(Nearest(value)))}"),
        ["effect_counter"] = new(Up, FormatCounter),
    };

    /// <summary>
    /// An unknown format gives 0, after `Find` has reported it.
    /// </summary>
    public int ParsedValue(string formatId, float value) => Find(formatId)?.Parse(value) ?? 0;

    public string Format(string formatId, float value, ICityEntityConfig? entityConfig, IEffectConfig? effectConfig) =>
        Find(formatId)?.Format(value, entityConfig, effectConfig) ?? "";

    private static Formatter? Find(string formatId)
    {
        var formatter = Formatters.GetOptional(formatId);
        if (formatter is null)
            ErrorTracking.RecordException("MissingBonusValueFormatter", $"We don't handle the format: {formatId}");
        return formatter;
    }

    /// <summary>
    /// 12.1 becomes 13, so a started unit counts as a whole one.
    /// </summary>
    private static int Up(float value) => (int)MathF.Ceiling(value);

    /// <summary>
    /// Rounds towards negative infinity, not towards zero: 59.9 becomes 59, and -1.5 becomes -2.
    /// </summary>
    private static int Down(float value) => (int)MathF.Floor(value);

    /// <summary>
    /// Exact halves go to the even neighbour: 2.5 becomes 2, and 3.5 becomes 4.
    /// </summary>
    private static int Nearest(float value) => (int)MathF.Round(value);

    /// <summary>
    /// Keeps two decimals of a percentage in an integer: 0.125 is 12.5% and becomes 1250.
    /// </summary>
    private static int BasisPoints(float value) => Nearest(value * 10_000);

    private static string FormatProduction(float value, ICityEntityConfig? building)
    {
        if (building is not null)
        {
            // A building without a reference product is formatted with a production time of 0
            // seconds.
            var seconds = building.Production.ReferenceProduct?.ProductionTime ?? 0;
            return ProductionHelper.GetFormattedProductionValue(Up(value), seconds, building);
        }

        ErrorTracking.RecordException(
            "EntityIdNullException", $"An error occured when formatting {value}. No entityId was null or empty.");
        return "0";
    }

    /// <summary>
    /// Shows the count against the effect's value at the building's current stage. A count of 2.2
    /// is rounded up to 3, and a stage value of 10 follows after the slash.
    /// </summary>
    private static string FormatCounter(float value, ICityEntityConfig? building, IEffectConfig? effect)
    {
        var count = Up(value).AsFormattedAmount();
        if (building is not null && effect is not null)
            return $"{count} / {effect.GetValueByStage(building.EvolveStage).AsFormattedAmount()}";

        // Without a building or an effect the limit is unknown, so the error is reported and the
        // count is shown alone.
        ErrorTracking.RecordException("InvalidConfig", "EffectCounterFormatter needs ICityEntityConfig and IEffectConfig");
        return count;
    }

    /// <summary>
    /// `Parse` gets no context, so a format's integer can depend only on the number itself.
    /// </summary>
    private sealed record Formatter(Func<float, int> Parse, Func<float, ICityEntityConfig?, IEffectConfig?, string> Format);
}
