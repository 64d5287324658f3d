using SkiaSharp;

namespace Tessary.Platform.Drawing;

/// <summary>
/// What the cameras see during a zoom, at the size it had before. While the cameras move, it stays where it is.
/// </summary>
internal sealed class ZoomSheet : IDisposable
{
    // Added to the size for what is lost in rounding, and for the pixel beyond the edge.
    private const int Margin = 4;

    private Vector2? origin;

    /// <param name="size">The most that may be seen of it, in pixels.</param>
    public ZoomSheet(Vector2 size)
    {
        Pixels = new SKBitmap((int)size.X + Margin, (int)size.Y + Margin, isOpaque: true);
        Surface = new BandedSurface(Pixels.Info, Pixels.GetPixels(), Pixels.RowBytes) { IsHurried = true };
    }

    public SKBitmap Pixels { get; }

    public BandedSurface Surface { get; }

    public Vector2 Size => new(Pixels.Width, Pixels.Height);

    /// <summary>Where on the sheet the cameras look, moving it only if that is not on it any more.</summary>
    /// <param name="middle">What they look at, in pixels from the world's origin.</param>
    /// <param name="seen">How much they see.</param>
    public Rect Find(Vector2 middle, Vector2 seen)
    {
        // Copies lie on whole pixels. If the origin does as well, they don't tremble while they grow.
        var view = new Rect((origin ??= Center(middle)) + middle - seen / 2, seen);
        if (view.XMin < 1 || view.YMin < 1 || view.XMax > Size.X - 1 || view.YMax > Size.Y - 1)
        {
            origin = Center(middle);
            view = new Rect(origin.Value + middle - seen / 2, seen);
        }

        return view;
    }

    public void Dispose()
    {
        Surface.Dispose();
        Pixels.Dispose();
    }

    private Vector2 Center(Vector2 middle) => Vector2.Round(Size / 2 - middle);
}
