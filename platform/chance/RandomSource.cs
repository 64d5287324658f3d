namespace Tessary.Platform.Chance;

/// <summary>
/// Random numbers for looks and choices, never for secrets. The stage has an instance that all code shares. Code that needs a
/// repeatable sequence of numbers creates its own: the same seed gives the same sequence on every machine.
/// </summary>
public sealed class RandomSource
{
    private Random random = new();

    /// <summary>From 0 up to 1, always the same for the same three numbers.</summary>
    public static float Roll(int x, int y, int salt = 0)
    {
        var bits = (uint)(x * 73856093 ^ y * 19349663 ^ salt * 83492791);
        bits = (bits ^ bits >> 16) * 0x7FEB352D;
        bits = (bits ^ bits >> 15) * 0x846CA68B;
        return ((bits ^ bits >> 16) >> 8) / (float)(1 << 24);
    }

    /// <summary>From 0 up to 1.</summary>
    public float Value() => random.NextSingle();

    /// <summary>Restarts the sequence of random numbers with this seed.</summary>
    public RandomSource Seed(int seed)
    {
        random = new Random(seed);
        return this;
    }

    /// <summary>From the minimum up to, but never, the limit; the minimum if there is no room between them.</summary>
    public int Range(int min, int limit) => random.Next(min, Math.Max(min, limit));

    /// <summary>Between the two, in whichever order they are given.</summary>
    public float Range(float from, float to) => float.Lerp(from, to, Value());

    /// <summary>One of the items; the default for an empty list.</summary>
    public T? Pick<T>(IReadOnlyList<T> items) => items.Count == 0 ? default : items[Range(0, items.Count)];

    /// <summary>A point of the disc of radius 1, all equally likely.</summary>
    public Vector2 InsideUnitCircle()
    {
        var (sin, cos) = float.SinCosPi(2 * Value());
        return new Vector2(cos, sin) * MathF.Sqrt(Value());
    }
}
