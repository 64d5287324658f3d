using SkiaSharp;

namespace Tessary.Platform.Drawing;

/// <summary>
/// A picture of the cameras' view during a zoom, drawn at the scale from before the zoom. The sheet does not move with the
/// cameras, so most of its pixels stay the same.
/// </summary>
internal sealed class ZoomSheet : IDisposable
{
    // Added to the width and the height of the sheet. Stretching mixes each pixel with its neighbours, so the sheet needs one
    // more pixel on each side of the view. The rest allows for rounding.
    private const int Margin = 4;

    private Vector2? origin;

    /// <param name="size">The largest view that must fit on the sheet, in pixels.</param>
    public ZoomSheet(Vector2 size)
    {
        Pixels = new SKBitmap((int)size.X + Margin, (int)size.Y + Margin, isOpaque: true);
        Surface = new BandedSurface(Pixels.Info, Pixels.GetPixels(), Pixels.RowBytes) { AlwaysUsesAllCores = true };
    }

    public SKBitmap Pixels { get; }

    public BandedSurface Surface { get; }

    public Vector2 Size => new(Pixels.Width, Pixels.Height);

    /// <summary>
    /// Finds the part of the sheet that the cameras see. If their view reaches beyond the sheet, first centres the sheet on the
    /// view.
    /// </summary>
    /// <param name="middle">The centre of the cameras' view, in pixels from the world's origin.</param>
    /// <param name="seen">The size of the view, in pixels.</param>
    public Rect Find(Vector2 middle, Vector2 seen)
    {
        // `Center` rounds the origin, so that the world's origin lies on a whole pixel of this picture. Otherwise sprites would
        // tremble, because they are copied to whole pixels.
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
