using SkiaSharp;

namespace Tessary.Platform.Tests.Drawing;

/// <summary>What is copied from kept pictures must look like what is drawn afresh.</summary>
public sealed class KeptPicturesTests : IDisposable
{
    private static readonly Vector2 Screen = new(600, 400);

    private readonly HeadlessHost host = new(new MemorySource());
    private readonly Camera camera;

    public KeptPicturesTests() => camera = new Node().Add(new Camera { OrthographicSize = 2 });

    [Fact]
    public void A_still_drawing_is_painted_once_follows_the_camera_and_changes_when_told()
    {
        var still = new Node().Add<Square>();
        Assert.Equal(new SKRectI(200, 100, 400, 200), Lit());
        var painted = still.Paintings;

        camera.Node.Position = new Vector2(0.1f, 0);
        Assert.Equal(new SKRectI(190, 100, 390, 200), Lit());
        Assert.Equal(painted, still.Paintings);

        camera.OrthographicSize = 2.5f;
        Assert.Equal(new SKRectI(212, 120, 372, 200), Lit());
        still.Show(new SKRect(0, -1, 1, 0));
        Assert.Equal(new SKRectI(292, 200, 372, 280), Lit());
    }

    [Fact]
    public void A_resting_sprite_lies_where_a_moving_one_does()
    {
        using var texture = Texture.Paint(50, 20, canvas => canvas.Clear(SKColors.White));
        var node = new Node { Position = new Vector2(1, 1) };
        node.Add(new SpriteRenderer { Sprite = new Sprite(texture) { Anchor = new Vector2(10, 5), PixelsPerUnit = 50 } });

        Assert.All([Lit(), Lit(), Lit()], lit => Assert.Equal(new SKRectI(380, 90, 480, 130), lit));
        node.LocalScale = new Vector2(0.5f);
        Assert.All([Lit(), Lit()], lit => Assert.Equal(new SKRectI(390, 95, 440, 115), lit));
    }

    [Fact]
    public void A_resting_image_looks_like_a_fresh_one_and_follows_its_colour()
    {
        using var texture = Texture.Paint(90, 90, canvas =>
        {
            canvas.Clear(SKColors.White);
            using var clear = new SKPaint { BlendMode = SKBlendMode.Clear };
            canvas.DrawRect(0, 0, 10, 10, clear);
        });
        var node = new Node("image", new Node().Add<Canvas>().Node) { AnchoredPosition = new Vector2(3, 5) };
        node.SetSize(new Vector2(301, 203));
        var image = node.Add(new Image { Sprite = new Sprite(texture) { Border = new Edges(20, 20, 20, 20) }, Color = Color.Parse("#ff8040") });

        using var fresh = host.TakePicture(Screen);
        host.RunFrames(2);
        using var resting = host.TakePicture(Screen);
        image.Color = Color.Parse("#20ff2080");
        using var green = host.TakePicture(Screen);
        host.TakePicture(Screen).Dispose();
        using var restingGreen = host.TakePicture(Screen);

        // Joints of the slices may move by a pixel.
        Assert.InRange(fresh.Pixels.Zip(resting.Pixels).Count(pair => pair.First != pair.Second), 0, 400);
        Assert.NotEqual(resting.Pixels, green.Pixels);
        Assert.InRange(green.Pixels.Zip(restingGreen.Pixels).Count(pair => Math.Abs(pair.First.Green - pair.Second.Green) > 2), 0, 400);
    }

    [Fact]
    public void A_resting_image_that_keeps_its_proportions_stays_in_the_middle()
    {
        using var texture = Texture.Paint(50, 50, canvas => canvas.Clear(SKColors.White));
        var middle = new Vector2(0.5f);
        var node = new Node("image", new Node().Add<Canvas>().Node) { AnchorMin = middle, AnchorMax = middle };
        node.SetSize(new Vector2(300, 100));
        node.Add(new Image { Sprite = new Sprite(texture), PreserveAspect = true });
        var fresh = Lit();

        Assert.All([Lit(), Lit()], resting => Assert.Equal(fresh, resting));
    }

    public void Dispose() => host.Dispose();

    private SKRectI Lit()
    {
        using var picture = host.TakePicture(Screen);
        var lit = picture.Pixels.Index().Where(pixel => pixel.Item.Red > 128)
            .Select(pixel => new SKPointI(pixel.Index % picture.Width, pixel.Index / picture.Width)).ToList();
        return new SKRectI(lit.Min(p => p.X), lit.Min(p => p.Y), lit.Max(p => p.X) + 1, lit.Max(p => p.Y) + 1);
    }

    private sealed class Square : StillRenderer
    {
        private SKRect area = new(-1, 0, 1, 1);

        public int Paintings { get; private set; }

        public override Rect LocalBounds => new(-9, -9, 18, 18);

        public void Show(SKRect next)
        {
            area = next;
            Repaint();
        }

        protected override void DrawStill(Painter painter)
        {
            Paintings++;
            painter.Fill(area, Color.White);
        }
    }
}
