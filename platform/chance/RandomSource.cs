namespace Tessary.Platform.Chance;

/// <summary>
/// Random numbers for games and graphics, but not for secrets such as passwords. The stage has an instance that all code shares.
/// Code that needs a repeatable sequence of numbers creates its own instance: the same seed gives the same sequence on every
/// machine.
/// </summary>
public sealed class RandomSource
{
    private Random random = new();

    /// <summary>A number that is at least 0 and less than 1. The same three arguments always give the same number.</summary>
    public static float Roll(int x, int y, int salt = 0)
    {
        var bits = (uint)(x * 73856093 ^ y * 19349663 ^ salt * 83492791);
        bits = (bits ^ bits >> 16) * 0x7FEB352D;
        bits = (bits ^ bits >> 15) * 0x846CA68B;
        return ((bits ^ bits >> 16) >> 8) / (float)(1 << 24);
    }

    /// <summary>A random number that is at least 0 and less than 1.</summary>
    public float Value() => random.NextSingle();

    /// <summary>Restarts the sequence of random numbers with this seed.</summary>
    public RandomSource Seed(int seed)
    {
        random = new Random(seed);
        return this;
    }

    /// <summary>
    /// A random integer that is at least <paramref name="min"/> and less than <paramref name="limit"/>. If there is no such
    /// integer, returns <paramref name="min"/>.
    /// </summary>
    public int Range(int min, int limit) => random.Next(min, Math.Max(min, limit));

    /// <summary>A random number between the two arguments, which may be given in any order.</summary>
    public float Range(float from, float to) => float.Lerp(from, to, Value());

    /// <summary>A random item of the list; the type's default value if the list is empty.</summary>
    public T? Pick<T>(IReadOnlyList<T> items) => items.Count == 0 ? default : items[Range(0, items.Count)];

    /// <summary>A random point inside a circle of radius 1 around the origin. All points are equally likely.</summary>
    public Vector2 InsideUnitCircle()
    {
        var (sin, cos) = float.SinCosPi(2 * Value());
        return new Vector2(cos, sin) * MathF.Sqrt(Value());
    }
}
