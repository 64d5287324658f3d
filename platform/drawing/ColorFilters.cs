using SkiaSharp;

namespace Tessary.Platform.Drawing;

/// <summary>A cache of Skia's colour filters. Drawing with a filter allocates memory only the first time.</summary>
internal sealed class ColorFilters : IDisposable
{
    private const int Most = 1024;

    private readonly Dictionary<Recipe, SKColorFilter> known = [];

    /// <summary>Creates a filter that first changes the saturation, and then turns each channel c into c × gain + lift.</summary>
    public static SKColorFilter Create(float saturation, Vector3 gain, Vector3 lift)
    {
        var grey = new Vector3(0.299f, 0.587f, 0.114f) * (1 - saturation);
        var r = (grey + Vector3.UnitX * saturation) * gain.X;
        var g = (grey + Vector3.UnitY * saturation) * gain.Y;
        var b = (grey + Vector3.UnitZ * saturation) * gain.Z;
        ReadOnlySpan<float> matrix =
            [r.X, r.Y, r.Z, 0, lift.X, g.X, g.Y, g.Z, 0, lift.Y, b.X, b.Y, b.Z, 0, lift.Z, 0, 0, 0, 1, 0];
        return SKColorFilter.CreateColorMatrix(matrix);
    }

    /// <summary>Finds or creates a colour filter. Null if the filter would change nothing. The tint's alpha is ignored.</summary>
    /// <param name="tint">Multiplies every colour.</param>
    /// <param name="desaturate">As in <see cref="Material"/>.</param>
    /// <param name="highlight">As in <see cref="Material"/>.</param>
    /// <param name="greyTone">As in <see cref="Material"/>.</param>
    /// <param name="exposure">As in <see cref="Material"/>.</param>
    /// <param name="last">Another filter, which is applied last.</param>
    public SKColorFilter? For(
        Color tint, float desaturate, float highlight, Color greyTone, float exposure = 1, SKColorFilter? last = null)
    {
        if (tint is { R: >= 1, G: >= 1, B: >= 1 } && desaturate <= 0 && highlight <= 0 && exposure == 1)
            return last;
        var key = new Recipe(
            (uint)tint.WithAlpha(1).ToSkia(), Color.ToByte(desaturate), Color.ToByte(highlight), (uint)greyTone.ToSkia(),
            exposure, last);
        if (known.TryGetValue(key, out var filter))
            return filter;
        // Forgets the filters without disposing them, because a recorded drawing may still need them when it is painted.
        if (known.Count >= Most)
            known.Clear();
        var (saturation, lift) = (1 - key.Desaturate / 255f, key.Highlight / 255f);
        var gain = Vector3.Clamp(new Vector3(tint.R, tint.G, tint.B), Vector3.Zero, Vector3.One);
        // Desaturates the tint too, as if it were a colour of the picture.
        gain = Vector3.Lerp(new Vector3(Vector3.Dot(gain, new Vector3(0.299f, 0.587f, 0.114f))), gain, saturation);
        gain *= Vector3.Lerp(new Vector3(greyTone.R, greyTone.G, greyTone.B), Vector3.One, saturation);
        var colors = Create(saturation, gain * exposure * (1 - lift), new Vector3(lift));
        if (last is null)
            return known[key] = colors;
        using (colors)
            return known[key] = SKColorFilter.CreateCompose(last, colors);
    }

    public void Dispose()
    {
        foreach (var filter in known.Values)
            filter.Dispose();
        known.Clear();
    }

    private readonly record struct Recipe(
        uint Tint, byte Desaturate, byte Highlight, uint GreyTone, float Exposure, SKColorFilter? Last);
}
