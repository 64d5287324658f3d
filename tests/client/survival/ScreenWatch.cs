using SkiaSharp;
using Tessary.Platform.Drawing;

namespace Tessary.Client.Tests.Survival;

/// <summary>A window's picture, of which only what changes is painted. Nothing that is out of date may stay on it.</summary>
internal sealed class ScreenWatch(Stage stage) : IDisposable
{
    // Until everything that holds still has a copy of its own.
    private const int MostDrawings = 40;

    // Slanted edges round differently where only a part of them is painted: a little in many places, more in a few.
    private const int Tolerance = 30, MostOnEdges = 60, FewPlaces = 12;

    private SKBitmap shown = new(), anew = new();
    private BandedSurface? surface;

    /// <summary>Says where the picture differs from one painted anew; null if it does nowhere.</summary>
    public string? FindStale()
    {
        var (renderer, drawings, size) = (stage.Get<Renderer>(), 0, stage.ScreenSize);
        if (size != new Vector2(shown.Width, shown.Height))
        {
            Dispose();
            (shown, anew) = (new SKBitmap((int)size.X, (int)size.Y), new SKBitmap((int)size.X, (int)size.Y));
            surface = new BandedSurface(shown.Info, shown.GetPixels(), shown.RowBytes);
        }

        do
            surface!.Update(renderer.Draw);
        while (surface.Changed.Count > 0 && ++drawings < MostDrawings);
        using (var whole = new BandedSurface(anew.Info, anew.GetPixels(), anew.RowBytes))
            whole.Draw(renderer.Draw);
        var kept = shown.GetPixelSpan();
        var fresh = anew.GetPixelSpan();
        var (places, worst) = (0, 0);
        for (var i = 0; i < kept.Length; i++)
        {
            if (Math.Abs(kept[i] - fresh[i]) <= Tolerance)
                continue;
            places++;
            if (Math.Abs(kept[i] - fresh[i]) > Math.Abs(kept[worst] - fresh[worst]))
                worst = i;
        }

        return places > FewPlaces || Math.Abs(kept[worst] - fresh[worst]) > MostOnEdges
            ? $"The screen is out of date at ({worst % shown.RowBytes / 4}, {worst / shown.RowBytes}) and {places} more: {kept[worst]} in place of {fresh[worst]}."
            : null;
    }

    public void Dispose()
    {
        surface?.Dispose();
        shown.Dispose();
        anew.Dispose();
    }
}
