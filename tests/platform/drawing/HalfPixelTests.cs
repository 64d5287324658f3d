using SkiaSharp;

namespace Tessary.Platform.Tests.Drawing;

public sealed class HalfPixelTests
{
    private const int Width = 200, Height = 300, BandTop = 100;

    /// <summary>Of those heights the lower end lies on half a pixel, but for what is lost in rounding.</summary>
    [Theory]
    [InlineData(374.4f)]
    [InlineData(393.6f)]
    [InlineData(566.4f)]
    public void A_mask_that_ends_on_half_a_pixel_ends_alike_on_a_band_and_is_faded_to_the_last_row(float height)
    {
        using var host = new HeadlessHost(new MemorySource()) { Stage = { ScreenSize = new Vector2(Width, Height) } };
        using var texture = Texture.Paint(40, 40, canvas => canvas.Clear(SKColors.White));
        var mask = new Node("mask", new Node("canvas").Add<Canvas>().Node) { Pivot = new Vector2(0.5f) };
        mask.SetSize(new Vector2(600, height));
        mask.Add(new Mask { Fade = new Edges(0, 0, 0, 1), FadeWidth = 200 });
        var image = new Node("image", mask).Add(new Image { Sprite = new Sprite(texture) });
        image.Node.SetSize(new Vector2(1000));

        using var whole = host.TakePicture();
        using var recorder = new SKPictureRecorder();
        host.Stage.RunFrame(() => host.Stage.Get<Renderer>().Draw(recorder.BeginRecording(SKRect.Create(Width, Height))));
        using var drawing = recorder.EndRecording();
        using var band = new SKBitmap(Width, Height - BandTop);
        using var canvas = new SKCanvas(band);
        canvas.Translate(0, -BandTop);
        drawing.Playback(canvas);

        var shades = Enumerable.Range(BandTop, band.Height).Select(row => whole.GetPixel(Width / 2, row).Red).ToList();
        Assert.Equal(shades, Enumerable.Range(0, band.Height).Select(row => band.GetPixel(Width / 2, row).Red));
        Assert.Contains((byte)255, shades);
        Assert.InRange(shades.FindLast(shade => shade > 0), 1, 30);
    }
}
