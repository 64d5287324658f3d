using SkiaSharp;

namespace Tessary.Platform.Tests.Ui;

public sealed class CanvasTests : ScreenTest
{
    private const string Corners = "60 90, 140 90, 60 10, 140 10";

    [Theory]
    [InlineData("""<Image sprite="quad" />""", Corners, "FF0000 00FF00 0000FF FFFFFF")]
    [InlineData("""<Image sprite="quad" rotation="180" />""", Corners, "FFFFFF 0000FF 00FF00 FF0000")]
    [InlineData("""<Image sprite="quad" scale="-1 1" />""", Corners, "00FF00 FF0000 FFFFFF 0000FF")]
    [InlineData("""<Image sprite="quad" color="#00ffff" />""", Corners, "000000 00FF00 0000FF 00FFFF")]
    [InlineData("""<Image sprite="quad" preserve-aspect="true" />""", "49 90, 55 90", "000000 FF0000")]
    [InlineData("""<Image sprite="quad" type="tiled" />""", "5 95, 15 95, 25 95, 195 5", "FF0000 00FF00 FF0000 FFFFFF")]
    [InlineData("""<Image sprite="quad" type="filled" fill-amount="0.4" />""", "79 90, 80 90", "FF0000 000000")]
    [InlineData("""<Image sprite="quad" type="filled" fill-method="FromBottom" fill-amount="0.3" />""",
        Corners, "000000 000000 0000FF FFFFFF")]
    [InlineData("""<Image sprite="quad" type="filled" fill-method="Clockwise" fill-amount="0.75" />""",
        Corners, "000000 00FF00 0000FF FFFFFF")]
    [InlineData("""<RawImage texture="quad" uv-rect="0.5 0 1 1" />""", Corners, "00FF00 FF0000 FFFFFF 0000FF")]
    [InlineData("""<RawImage texture="quad" uv-rect="0 0 1 0.5" />""", Corners, "0000FF FFFFFF 0000FF FFFFFF")]
    [InlineData("""<Image />""", "5 5", "000000")]
    [InlineData("""<Image color="#ff0000" anchor="bottom-left" size="10 10" position="20 30" />""",
        "20 30, 29 39, 30 40", "FF0000 FF0000 000000")]
    [InlineData("""<CanvasGroup alpha="0.5"><Image color="#ff0000" CanvasGroup.alpha="0.5" /></CanvasGroup>""", "5 5", "400000")]
    [InlineData("""<Mask size="20 20"><Image color="#ff0000" size="200 100" /></Mask>""",
        "90 50, 89 50, 100 60", "FF0000 000000 000000")]
    [InlineData("""<Mask corner-radius="40"><Image color="#ff0000" /></Mask>""", "3 3, 100 3", "000000 FF0000")]
    [InlineData("""<Canvas sorting-order="1"><Image color="#ff0000" /></Canvas><Image color="#00ff00" />""", "5 5", "FF0000")]
    [InlineData("""<Canvas><Image color="#ff0000" /></Canvas><Image color="#00ff00" />""", "5 5", "00FF00")]
    [InlineData("""<Canvas enabled="false"><Canvas sorting-order="1"><Image color="#ff0000" /></Canvas></Canvas>""",
        "5 5", "000000")]
    [InlineData("""<CutoutMask color="#ff0000" target-bounds="10 10 20 20" />""",
        "9 9, 10 10, 29 29, 30 30", "FF0000 000000 000000 FF0000")]
    [InlineData("""<SpriteRenderer sprite="quad" scale="100" />""", "95 55, 105 45", "FF0000 FFFFFF")]
    public void Graphics_show_as_described(string markup, string points, string colors)
    {
        Show(markup);
        Assert.Equal(colors, Colors(points));
    }

    [Fact]
    public void A_shape_lets_children_through_a_mask_and_light_through_a_cutout()
    {
        Files.With("sprites/half.png", Png(20, 20, (_, y) => y < 10 ? SKColors.White : SKColors.Transparent));
        Show("""
            <Mask shape="half" anchor="0 0 0.5 1"><Image color="#00ff00" /></Mask>
            <CutoutMask shape="half" color="#ff0000" anchor="0.5 0 1 1" target-bounds="120 0 60 100" />
            """);
        Assert.Equal("00FF00 000000 000000 FF0000", Colors(Corners));
    }

    [Fact]
    public void A_border_keeps_its_size_and_leaves_no_seams_at_an_odd_scale()
    {
        Files.With(
            "sprites/frame.png", Png(30, 30, (x, y) => x is < 10 or >= 20 || y is < 10 or >= 20 ? SKColors.Red : SKColors.Lime))
            .With("sprites/sprites.json", """{ "frame": { "border": [12, 12, 12, 12] } }""");
        Show("""<Image sprite="frame" />""");
        Assert.Equal("FF0000 00FF00 00FF00 FF0000", Colors("9 50, 10 50, 189 50, 190 50"));

        using var odd = Host.TakePicture(new Vector2(273, 141));
        Assert.All(odd.Pixels, pixel => Assert.InRange(pixel.Red + pixel.Green, 250, 260));
    }

    [Theory]
    [InlineData(1280, 720, "1180 20 80 40")]
    [InlineData(3840, 1080, "3690 30 120 60")]
    [InlineData(960, 1080, "885 15 60 30")]
    public void Overlay_positions_are_pixels_from_the_bottom_left_on_any_screen(int width, int height, string box)
    {
        Load("""<Canvas><Node name="a" anchor="bottom-right" position="-30 30" size="120 60" /></Canvas>""");
        Host.Stage.ScreenSize = new Vector2(width, height);
        Assert.Equal(box, Boxes("a"));
    }

    [Fact]
    public void A_canvas_moved_into_another_gets_its_own_place_back()
    {
        Load("<Canvas />");
        var outer = Root;
        Load("""<Canvas name="inner" size="1080 540" />""");
        Root.SetParent(outer);
        Assert.Equal("50 25 100 50", Boxes("inner"));
    }

    [Fact]
    public void Broken_templates_and_missing_sprites_are_seen()
    {
        Show("""<Imgae anchor="0 0 0.5 1" /><Image sprite="nothing" anchor="0.5 0 1 1" />""");
        Assert.Equal("FF00FF FF00FF", Colors("10 90, 190 90"));
        Assert.Equal(2, Host.Log.Errors.Count);
        Host.Log.Clear();
    }

    [Fact]
    public void Cached_graphics_share_a_picture_until_look_or_scale_change()
    {
        Show("");
        var painted = new List<SKColor>();
        var first = new Node("", Root).Add(new Swatch(painted));
        var second = new Node("", Root).Add(new Swatch(painted));
        Assert.Equal(("FF0000", "FF0000", 1), (Colors("0 0"), Colors("199 99"), painted.Count));

        second.Fill = SKColors.Blue;
        Assert.Equal(("0000FF", 2), (Colors("5 5"), painted.Count));

        first.Enabled = false;
        Host.Stage.ScreenSize *= 2;
        Assert.Equal(("0000FF", 3), (Colors("399 199"), painted.Count));
    }

    [Theory]
    [InlineData(100, 10, 1)]
    [InlineData(100, 20, 2)]
    [InlineData(1000, 2, 2)]
    public void A_hidden_graphic_keeps_its_picture_for_a_while_unless_it_is_large(int height, int secondsHidden, int timesPainted)
    {
        Host.Stage.DecodesAhead = true;
        Show("");
        Host.Stage.ScreenSize = new Vector2(2 * height, height);
        var painted = new List<SKColor>();
        var swatch = new Node("", Root).Add(new Swatch(painted));
        Host.TakePicture().Dispose();

        swatch.Enabled = false;
        Host.RunFor(secondsHidden);
        swatch.Enabled = true;
        Assert.Equal(("FF0000", timesPainted), (Colors("5 5"), painted.Count));
    }

    [Fact]
    public void A_graphic_that_throws_is_switched_off_alone()
    {
        Show("""<Node name="faulty" /><Image color="#ff0000" />""");
        Named("faulty").Add<Faulty>();
        Assert.Equal(("FF0000", "FF0000"), (Colors("5 5"), Colors("5 5")));
        Assert.Single(Host.Log.Errors);
        Host.Log.Clear();
    }

    [Fact]
    public void An_idle_frame_allocates_nothing()
    {
        Load("""
            <Camera with="ColorGrading" saturation="0.5" vignette="#00000080">
              <SpriteRenderer sprite="quad" color="#ff8080" />
            </Camera>
            """);
        Show("""
            <ScrollView>
              <VerticalLayoutGroup name="content" anchor="fill-top" ContentSizeFitter.vertical="preferred">
                <Button with="Image" sprite="quad" type="filled" fill-method="Clockwise" fill-amount="0.5" size="0 60" />
                <Text text="a &lt;color=red>b" outline-width="1" /><InputField size="0 30" text="c" />
              </VerticalLayoutGroup>
            </ScrollView>
            """);
        The<InputField>().Select();
        Host.Move(new Vector2(100, 80));
        using var surface = SKSurface.Create(new SKImageInfo(200, 100));
        var canvas = surface.Canvas;
        Action draw = () => Host.Stage.Get<Renderer>().Draw(canvas);
        AllocatedByFrames();
        Assert.Equal(0, AllocatedByFrames());

        long AllocatedByFrames()
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            for (var i = 0; i < 10; i++)
            {
                Host.Clock.Advance(Host.FrameLength);
                Host.Stage.RunFrame(draw);
            }

            return GC.GetAllocatedBytesForCurrentThread() - before;
        }
    }

    private sealed class Swatch(List<SKColor> painted) : CachedGraphic
    {
        public SKColor Fill { get; set => Repaint(ref field, value); } = SKColors.Red;

        protected override object Look => Fill;

        protected override void Paint(SKCanvas canvas, SKRect area)
        {
            painted.Add(Fill);
            using var paint = new SKPaint { Color = Fill };
            canvas.DrawRect(area, paint);
        }
    }

    private sealed class Faulty : Graphic
    {
        protected override void Draw(Painter painter, SKRect area)
        {
            var canvas = painter.Sketch(area, 0);
            canvas.Save();
            canvas.ClipRect(SKRect.Empty);
            throw new InvalidOperationException();
        }
    }
}
