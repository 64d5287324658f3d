/*
 * Paints one scene twice, once as a whole and once as a smaller part, and compares the two pixel
 * by pixel. The host takes the whole picture; `TakePart` records a frame of the same stage and
 * plays the recording back, shifted, into a bitmap of the part's size. The nodes hang under one
 * shared canvas, so a test has to add them before it takes either picture. The red channel serves
 * as the measure of brightness throughout.
 */
using SkiaSharp;

namespace Tessary.Platform.Tests.Drawing;

/// <summary>Whatever lies between two pixels looks the same on a part of the screen that is painted by itself.</summary>
public sealed class HalfPixelTests : IDisposable
{
    private const int Width = 200, Height = 300, BandTop = 100;

    private readonly HeadlessHost host = new(new MemorySource()) { Stage = { ScreenSize = new Vector2(Width, Height) } };
    private readonly Texture texture = Texture.Paint(40, 40, canvas => canvas.Clear(SKColors.White));
    private readonly Node canvas = new Node("canvas").Add<Canvas>().Node;

    /// <summary>Of those heights the lower end lies on half a pixel, but for what is lost in rounding.</summary>
    [Theory]
    [InlineData(374.4f)]
    [InlineData(393.6f)]
    [InlineData(566.4f)]
    public void A_mask_that_ends_on_half_a_pixel_ends_alike_on_a_band_and_is_faded_to_the_last_row(float height)
    {
        AddMasked(new Vector2(600, height), new Mask { Fade = new Edges(0, 0, 0, 1), FadeWidth = 200 });

        using var whole = host.TakePicture();
        using var band = TakePart(SKRectI.Create(0, BandTop, Width, Height - BandTop));

        var shades = Enumerable.Range(BandTop, band.Height).Select(row => whole.GetPixel(Width / 2, row).Red).ToList();
        // Row 0 of the band is row 100 of the whole picture, so both lists run over screen rows
        // 100 to 299 in the middle column.
        Assert.Equal(shades, Enumerable.Range(0, band.Height).Select(row => band.GetPixel(Width / 2, row).Red));
        Assert.Contains((byte)255, shades);
        // The fade has to end in a faint row. A last lit row brighter than 30 would mean that the
        // mask was cut off before its fade was over.
        Assert.InRange(shades.FindLast(shade => shade > 0), 1, 30);
    }

    [Fact]
    public void Lines_that_stand_on_half_a_pixel_stand_on_the_same_row_of_a_band()
    {
        var middle = new Vector2(0.5f);
        // With a reference as large as the screen, one canvas unit is one pixel, so the halves in
        // the positions below really are half pixels.
        canvas.Get<Canvas>()!.ReferenceResolution = new Vector2(Width, Height);
        for (var i = 0; i < 60; i++)
        {
            // A line stands that much below the middle. What is lost in rounding differs from size to size.
            var size = 16 + 0.13f * i;
            // Six columns 30 apart and ten rows 25 apart. For i = 0 the size is 16 and the place
            // (-75, -119.5 + 5.12), that is (-75, -114.38).
            var place = new Vector2(i % 6 * 30 - 75, i / 6 * 25 - 119.5f + 0.32f * size);
            var line = new Node("line", canvas) { AnchorMin = middle, AnchorMax = middle, AnchoredPosition = place };
            line.SetSize(new Vector2(30));
            line.Add(new Text { Text = "H", FontSize = size, Alignment = Alignment.Center });
        }

        using var whole = host.TakePicture();
        using var band = TakePart(SKRectI.Create(0, BandTop, Width, Height - BandTop));
        Assert.Equal(0, Difference(whole, band, 0, BandTop));
        // Without this, two empty pictures would pass as equal.
        Assert.Contains(band.Pixels, pixel => pixel.Red > 200);
    }

    [Fact]
    public void A_round_mask_has_the_same_edge_wherever_a_part_of_it_is_painted()
    {
        const int side = 16;
        AddMasked(new Vector2(141.3f), new Mask { CornerRadius = 999 });

        using var whole = host.TakePicture();
        var worst = 0;
        // The last tiles reach past the screen, to row 304 and column 208; `Difference` leaves out
        // what overhangs.
        for (var top = 0; top < Height; top += side)
        {
            for (var left = 0; left < Width; left += side)
            {
                using var part = TakePart(SKRectI.Create(left, top, side, side));
                worst = Math.Max(worst, Difference(whole, part, left, top));
            }
        }

        Assert.InRange(worst, 0, 10);
    }

    public void Dispose()
    {
        host.Dispose();
        texture.Dispose();
    }

    /// <summary>
    /// Returns the largest difference in red of any pixel that both pictures have, where (left,
    /// top) is the place of the part within the whole. Zero also results if they share no pixel.
    /// </summary>
    private static int Difference(SKBitmap whole, SKBitmap part, int left, int top)
    {
        var worst = 0;
        for (var y = 0; y < Math.Min(part.Height, whole.Height - top); y++)
        {
            for (var x = 0; x < Math.Min(part.Width, whole.Width - left); x++)
                worst = Math.Max(worst, Math.Abs(part.GetPixel(x, y).Red - whole.GetPixel(left + x, top + y).Red));
        }

        return worst;
    }

    /// <summary>
    /// The image is 1000 units wide and high, more than any mask here, so the edges that are seen
    /// are the mask's and not the image's.
    /// </summary>
    private void AddMasked(Vector2 size, Mask mask)
    {
        var node = new Node("mask", canvas) { Pivot = new Vector2(0.5f) };
        node.SetSize(size);
        node.Add(mask);
        new Node("image", node).Add(new Image { Sprite = new Sprite(texture) }).Node.SetSize(new Vector2(1000));
    }

    /// <summary>
    /// Records the drawing at full screen size and shifts it only on playback, so that the pixel at
    /// the area's upper left corner lands on (0, 0). The caller disposes of the bitmap.
    /// </summary>
    private SKBitmap TakePart(SKRectI area)
    {
        using var recorder = new SKPictureRecorder();
        host.Stage.RunFrame(() => host.Stage.Get<Renderer>().Draw(recorder.BeginRecording(SKRect.Create(Width, Height))));
        using var drawing = recorder.EndRecording();
        var part = new SKBitmap(area.Width, area.Height);
        using var canvas = new SKCanvas(part);
        canvas.Translate(-area.Left, -area.Top);
        drawing.Playback(canvas);
        return part;
    }
}
