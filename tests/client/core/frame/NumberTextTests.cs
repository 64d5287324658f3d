/*
 * Pins down how numbers, durations, production rates and instant-finish prices are turned into
 * what the player reads or pays. The tests call the formatters and formulas directly, with rows
 * chosen around the points where a unit or a rounding changes. Direction matters: amounts are cut
 * so that they don't promise too much, while costs are raised.
 */
using Tessary.Client.Core.Frame.Formulas;
using Tessary.Client.Game.Buildings.Production;

namespace Tessary.Client.Tests.Core.Frame;

public sealed class NumberTextTests : StageTest
{
    /// <summary>
    /// Below the threshold the number is written in full; from it on, three digits are kept. 12,345
    /// is cut to 12.3k but costs 12.4k, and negative values move the same way by size. Raising can
    /// change the unit: 999,991 costs 1.00m. 1130 is exact and must stay 1.13k, so no
    /// floating-point remainder may push it up. int.MinValue has no positive int, so its size needs
    /// a wider type.
    /// </summary>
    [Theory]
    [InlineData(9999, 10_000, "9999", "9999")]
    [InlineData(10_000, 10_000, "10.0k", "10.0k")]
    [InlineData(12_345, 10_000, "12.3k", "12.4k")]
    [InlineData(-12_345, 10_000, "-12.3k", "-12.4k")]
    [InlineData(99_991, 10_000, "99.9k", "100k")]
    [InlineData(123_456, 10_000, "123k", "124k")]
    [InlineData(999_991, 10_000, "999k", "1.00m")]
    [InlineData(1_234_567, 10_000, "1.23m", "1.24m")]
    [InlineData(12_345_678, 10_000, "12.3m", "12.4m")]
    [InlineData(int.MinValue, 10_000, "-2147m", "-2148m")]
    [InlineData(1234, 1000, "1.23k", "1.24k")]
    [InlineData(1130, 1000, "1.13k", "1.13k")]
    public void Amounts_are_cut_and_costs_raised(int value, int kiloThreshold, string amount, string cost) =>
        Assert.Equal((amount, cost), (value.AsFormattedAmount(kiloThreshold), value.AsFormattedCostAmount(kiloThreshold)));

    /// <summary>
    /// Percentages are cut, so 0.125 gives 12%, and NaN gives 0%. Rounding to a multiple sends a
    /// tie to the even one: 25 becomes 20 and 35 becomes 40. 1.1 * 100 is slightly more than 110 as
    /// a double and still must not be raised to 120. Divide with ceilValue moves away from zero, so
    /// -1 / 3 gives -0.34.
    /// </summary>
    [Fact]
    public void Signs_percentages_and_sizes()
    {
        (string Expected, object Actual)[] cases =
        [
            ("+0", 0.AsSignedFormattedAmount()), ("-5", (-5).AsSignedFormattedAmount()), ("+7%", 7.AsPercentageAmount(true)),
            ("99+", 120.AsCappedValue(99)), ("99", 99.AsCappedValue(99)), ("100k", 100_999.FormattedValue()),
            ("25", 1.25f.AsBoostPercentage()), ("-25", (-1.25f).AsBoostPercentage()),
            ("+10%", 1.1f.AsFormattedSignedBoostPercentage()),
            ("100%", 1.2f.AsCappedFormattedPercentage()), ("0%", (-0.1f).AsCappedFormattedPercentage()),
            ("12%", 0.125f.AsFormattedPercentage()), ("0%", (-0.001f).AsFormattedPercentage()),
            ("0%", float.NaN.AsFormattedPercentage()),
            ("12.5%", 0.125f.AsFormattedPercentageWithOneDecimal()), ("107%", 0.07f.AsFormattedExtraPercentage()),
            ("10%", 1.1.AsPercentage()), ("1.50kB", 1536f.AsFormattedDataUnit()), ("512.00B", 512f.AsFormattedDataUnit()),
            ("2.00", 2048f.AsFormattedDataUnit(false)), ("2", 2_621_440L.RoundBytesToMegaBytesAsInt()),
            ("0.01", 0.0123f.AsFormattedValueBelowOne()), ("-0.5", (-0.5f).AsFormattedValueBelowOne()),
            ("0.0007", 0.000704f.AsFormattedValueBelowOne()), ("0", 1e-12f.AsFormattedValueBelowOne()),
            ("20", 25.RoundToNextMultipleOf(10)), ("40", 35.RoundToNextMultipleOf(10)), ("7", 7.CeilToNextMultipleOf(0)),
            ("110", (1.1 * 100).CeilToNextMultipleOf(10)), ("-10", (-1).FloorToNextMultipleOf(10)),
            ("-0.34", (-1).Divide(3, 2, ceilValue: true)), ("0.66", 2.Divide(3, 2, ceilValue: false)),
        ];

        Assert.Equal(cases.Select(each => each.Expected), cases.Select(each => each.Actual.ToString()));
        // Odd input such as NaN has to be handled without an error report.
        Assert.Empty(Tracker.Errors);
    }

    /// <summary>
    /// The running display raises its smaller unit: 3725 seconds are 1h 2m 5s and show as 1h 03m,
    /// and 7199 show as 2h 00m. The single unit is cut instead, so 7199 stays 1h. The first two
    /// displays still use hours at exactly 48h, where the single unit already says 2d.
    /// </summary>
    [Theory]
    [InlineData(0, "00s", "00s", "0m")]
    [InlineData(61, "1m", "1m 01s", "1m")]
    [InlineData(90, "1.5m", "1m 30s", "1m")]
    [InlineData(3725, "1h", "1h 03m", "1h")]
    [InlineData(5400, "1.5h", "1h 30m", "1h")]
    [InlineData(7199, "2h", "2h 00m", "1h")]
    [InlineData(172_800, "48h", "48h 00m", "2d")]
    [InlineData(216_000, "2d 12h", "2d 12h", "2d")]
    [InlineData(259_200, "3d", "3d 00h", "3d")]
    [InlineData(267_000, "3d 03h", "3d 03h", "3d")]
    public void Durations(int seconds, string still, string running, string oneUnit)
    {
        Assert.Equal(still, TimeFormatting.GetStaticTimeDisplay(seconds));
        Assert.Equal(running, TimeFormatting.GetRunningTimeDisplay(seconds));
        Assert.Equal(oneUnit, TimeFormatting.GetDaysOrHoursOrMinutesTimeFormatted(seconds));
    }

    /// <summary>
    /// Manual production keeps short times, so 5 in 600 seconds is 5 / 10m, while automatic
    /// production scales it to 5 * 6 = 30 / h. For 150 in four hours it is the other way round:
    /// manual shows 37.5 cut to 37 / h. One second short of a day still gives an hourly rate, 3600
    /// / 86,399 cut to 0.04.
    /// </summary>
    [Theory]
    [InlineData(5, 600, "5 / 10m", "30 / h")]
    [InlineData(7, 3600, "7 / h", "7 / h")]
    [InlineData(150, 14_400, "37 / h", "150 / 4h")]
    [InlineData(1, 86_399, "0.04 / h", "0.04 / h")]
    [InlineData(1, 86_400, "1 / d", "1 / d")]
    [InlineData(12_345, 172_800, "12.3k / 48h", "12.3k / 48h")]
    public void Production_rates(int revenue, int time, string manual, string automatic)
    {
        Assert.Equal(manual, ProductionHelper.GetFormattedManualProductionValue(revenue, time, 10_000));
        Assert.Equal(automatic, ProductionHelper.GetFormattedAutomaticProductionValue(revenue, time, 14_400, 10_000));
    }

    /// <summary>
    /// A negative time counts as zero, which leaves the base cost. Halves go to the even neighbour,
    /// so 2.5 costs 2 and 3.5 costs 4. A price too large for an int stops at int.MaxValue instead
    /// of overflowing.
    /// </summary>
    [Theory]
    [InlineData(2.5f, 1, 0, 1, -1, 2)]
    [InlineData(3.5f, 1, 0, 1, -1, 4)]
    [InlineData(10, 1.2f, 0, 1, 0, 10)]
    [InlineData(11, 1, 0, 1, 90, 12)]
    [InlineData(12, 1, 0, 1, 90, 14)]
    [InlineData(1, 0, 0.5f, 2, 100, 22)]
    [InlineData(7.9f, 0, 0, 0.5f, 60, 7)]
    [InlineData(1, 99, 0, 1, 86_400, int.MaxValue)]
    public void Instant_finish_prices(float baseCost, float minute, float second, float end, int seconds, int price) =>
        Assert.Equal(price, new InstantFinishFormula(new(baseCost, minute, second, end)).Calculate(seconds));

    /// <summary>
    /// Ninety seconds raise the base cost of 3 to 5. The same time below zero adds nothing, so the
    /// price stays at 3.
    /// </summary>
    [Theory]
    [InlineData(90, 5)]
    [InlineData(-90, 3)]
    public void Scouting_prices(int seconds, int price) =>
        Assert.Equal(price, new InstantFinishScoutingFormula(new(BaseCost: 3, ExpoModifier: 1)).Calculate(seconds));
}
