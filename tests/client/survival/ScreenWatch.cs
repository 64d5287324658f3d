using SkiaSharp;

namespace Tessary.Client.Tests.Survival;

/// <summary>
/// A window's picture, of which only what changes is painted. Nothing that is out of date may stay on it, and no number be cut.
/// </summary>
internal sealed class ScreenWatch(Stage stage) : IDisposable
{
    // Until everything that holds still has a copy of its own.
    private const int MostDrawings = 40;

    private const int Tolerance = 30;

    // In pixels; more than is lost in rounding.
    private const float Hair = 0.004f;

    private SKBitmap shown = new(), anew = new();
    private readonly Action<SKCanvas, ChangeMap?> draw = stage.Get<Renderer>().Draw;
    private BandedSurface? surface;

    /// <summary>Draws a frame as the window does.</summary>
    public void Draw()
    {
        Fit();
        surface!.Update(draw);
    }

    /// <summary>Says where the picture differs from one painted anew; null if it does nowhere.</summary>
    public string? FindStale()
    {
        Fit();
        string? difference;
        var drawings = 0;
        do
        {
            do
                surface!.Update(draw);
            while (surface.Changed.Count > 0 && ++drawings < MostDrawings);
            using (var whole = new BandedSurface(anew.Info, anew.GetPixels(), anew.RowBytes))
                whole.Draw(stage.Get<Renderer>().Draw);
            difference = FindDifference([anew]);
            if (difference is not null)
            {
                using var left = TakeMoved(-Hair);
                using var right = TakeMoved(Hair);
                difference = FindDifference([anew, left, right]);
            }

            // What a worker painted meanwhile may have arrived between the two.
            if (difference is not null)
                surface.Update(draw);
        }
        while (difference is not null && surface.Changed.Count > 0 && ++drawings < MostDrawings);
        return difference;
    }

    /// <summary>Names a number that has no room where it stands; null if all have.</summary>
    public string? FindCutNumber() => stage.Scenes.FindAll<Text>()
        .Where(label => label is { Node.IsActiveInHierarchy: true, Text: [>= '0' and <= '9', ..], TextLayout.IsShortened: true })
        .Select(label => $"{label.Text} is cut in {label.Node.Parent?.Parent} of {label.Node.Scene}.").FirstOrDefault();

    public void Dispose()
    {
        surface?.Dispose();
        shown.Dispose();
        anew.Dispose();
    }

    private void Fit()
    {
        var size = stage.ScreenSize;
        if (size == new Vector2(shown.Width, shown.Height))
            return;
        Dispose();
        (shown, anew) = (new SKBitmap((int)size.X, (int)size.Y), new SKBitmap((int)size.X, (int)size.Y));
        surface = new BandedSurface(shown.Info, shown.GetPixels(), shown.RowBytes);
    }

    // Letters stand on quarters of a pixel. One that lies just between two may go to either, depending on where the part begins
    // that is painted.
    private SKBitmap TakeMoved(float right)
    {
        using var recorder = new SKPictureRecorder();
        stage.Get<Renderer>().Draw(recorder.BeginRecording(SKRect.Create(anew.Width, anew.Height)));
        using var drawing = recorder.EndRecording();
        var moved = new SKBitmap(anew.Info);
        using var canvas = new SKCanvas(moved);
        canvas.Translate(right, 0);
        drawing.Playback(canvas);
        return moved;
    }

    // Each shade has to be right in one of the pictures. Only a pixel where slanted lines cross may be wrong, all by itself.
    private string? FindDifference(SKBitmap[] right)
    {
        var kept = shown.GetPixelSpan();
        var fresh = anew.GetPixelSpan();
        HashSet<int> wrong = [];
        for (var i = 0; i < kept.Length; i++)
        {
            if (Math.Abs(kept[i] - fresh[i]) <= Tolerance || IsRight(kept[i], right, i))
                continue;
            var (pixel, above) = (i / 4, (i - shown.RowBytes) / 4);
            if (wrong.Contains(pixel - 1) || wrong.Overlaps([above - 1, above, above + 1]))
                return $"The screen is out of date at ({pixel % shown.Width}, {pixel / shown.Width}): {kept[i]} in place of {fresh[i]}.";
            wrong.Add(pixel);
        }

        return null;
    }

    private static bool IsRight(byte shade, SKBitmap[] pictures, int index) => Array.Exists(
        pictures,
        picture => Math.Abs(shade - picture.GetPixelSpan()[index]) <= Tolerance
            || LiesBetweenNeighbours(shade, picture.GetPixelSpan(), index, picture.RowBytes));

    // Slanted edges round differently where only a part of them is painted, yet never to a shade beyond both their sides.
    private static bool LiesBetweenNeighbours(byte shade, ReadOnlySpan<byte> picture, int index, int rowBytes)
    {
        var (darkest, brightest) = (byte.MaxValue, byte.MinValue);
        for (var row = index - rowBytes; row <= index + rowBytes; row += rowBytes)
        {
            for (var i = row - 4; i <= row + 4; i += 4)
            {
                if (i >= 0 && i < picture.Length)
                    (darkest, brightest) = (Math.Min(darkest, picture[i]), Math.Max(brightest, picture[i]));
            }
        }

        return shade >= darkest && shade <= brightest;
    }
}
