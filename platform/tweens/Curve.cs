namespace Tessary.Platform.Tweens;

/// <summary>
/// A smooth curve through keys, which gives a value for each time (a cubic Hermite spline). Before the first key and after the
/// last one, the value is constant.
/// </summary>
public sealed class Curve
{
    private readonly CurveKey[] keys;

    /// <param name="keys">At least one key. The keys must be sorted by time.</param>
    public Curve(params CurveKey[] keys)
    {
        if (keys.Length == 0 || keys.Zip(keys.Skip(1)).Any(pair => pair.First.Time > pair.Second.Time))
            throw new ArgumentException("a curve needs at least one key, and its keys in the order of their times");
        this.keys = [.. keys];
    }

    /// <summary>A straight line from 0 to 1.</summary>
    public static Curve Linear { get; } = new(new CurveKey(0, 0, 1, 1), new CurveKey(1, 1, 1, 1));

    /// <summary>Goes from 0 to 1, and starts and ends slowly.</summary>
    public static Curve Smooth { get; } = new(new CurveKey(0, 0), new CurveKey(1, 1));

    /// <summary>The time of the last key.</summary>
    public float Duration => keys[^1].Time;

    /// <summary>
    /// Reads keys that are separated by commas. Each key is "time value", "time value slope" or "time value in-slope out-slope".
    /// A key without a slope gets the slope of the line from the previous key to the next one. So "0 0, 1 1" is a straight line,
    /// and "0 0, 0.5 1, 1 0" is an arch.
    /// </summary>
    public static Curve Parse(string text)
    {
        var rows = Array.ConvertAll(text.Split(','), Numbers.Parse);
        if (rows.Any(row => row.Length is < 2 or > 4) || rows.Zip(rows.Skip(1)).Any(pair => pair.First[0] >= pair.Second[0]))
            throw new FormatException("expected keys \"time value [slope [out-slope]]\", separated by commas, with rising times");
        return new Curve([.. rows.Select((row, i) =>
        {
            var (before, after) = (rows[Math.Max(i - 1, 0)], rows[Math.Min(i + 1, rows.Length - 1)]);
            var slope = row.Length > 2 ? row[2] : before == after ? 0 : (after[1] - before[1]) / (after[0] - before[0]);
            return new CurveKey(row[0], row[1], slope, row.Length > 3 ? row[3] : slope);
        })]);
    }

    public float Evaluate(float time)
    {
        var next = 0;
        while (next < keys.Length && keys[next].Time <= time)
            next++;
        if (next == 0 || next == keys.Length)
            return keys[Math.Max(next - 1, 0)].Value;
        var (from, to) = (keys[next - 1], keys[next]);
        var span = to.Time - from.Time;
        var t = (time - from.Time) / span;
        var u = 1 - t;
        return float.Lerp(from.Value, to.Value, t * t * (3 - 2 * t)) + span * t * u * (from.OutSlope * u - to.InSlope * t);
    }
}
