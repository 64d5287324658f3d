/*
 * Checks drawings that are kept as pictures and copied in later frames, by comparing frames in
 * which something is new, moved, recoloured or at rest. Most tests set up a scene under one camera
 * and measure it with `Lit`, which takes a picture and returns the bounds of its bright pixels.
 * `Square` is a still drawing that counts its paintings and can hold up whoever paints it, which
 * shows when and on which thread painting happens. Taking a picture advances what is kept, so the
 * number and order of pictures in a test are part of what it checks.
 */
using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Tessary.Platform.Tests.Drawing;

/// <summary>What is copied from kept pictures must look like what is drawn afresh.</summary>
public sealed class KeptPicturesTests : IDisposable
{
    /// <summary>
    /// With the camera's size of 2 the 400 rows show 4 units, so a unit is 100 pixels and the
    /// world's origin lies at (300, 200). The expected rectangles below follow from this.
    /// </summary>
    private static readonly Vector2 Screen = new(600, 400);

    private readonly HeadlessHost host = new(new MemorySource());
    private readonly Camera camera;

    public KeptPicturesTests() => camera = new Node().Add(new Camera { OrthographicSize = 2 });

    /// <summary>
    /// Moving the camera by 0.1 shifts the square by 10 pixels without another painting. At size
    /// 2.5 a unit is 400 / 5 = 80 pixels, so the left edge lies at 300 + (-1 - 0.1) * 80 = 212.
    /// </summary>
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

    /// <summary>
    /// The close view shows 400 pixels per unit and the wide one 400 / 6, about 67. Holding up
    /// everything up to a scale of 399 therefore stops paintings for the wide view while those for
    /// the close view go on, and the wide view must still be filled to its edges.
    /// </summary>
    [Fact]
    public void All_of_a_still_drawing_is_seen_while_the_view_opens_wide_even_if_it_has_just_changed()
    {
        host.Stage.DecodesAhead = true;
        var still = new Node().Add<Square>();
        still.Show(new SKRect(-9, -9, 9, 9));
        LookClosely();
        // The drawing has to be kept before the gate closes, or there would be nothing to fill the
        // wide view with.
        host.RunUntil(() => !Lit().IsEmpty && still.Paintings == 2);

        // Only what is seen closely is painted meanwhile.
        still.HeldScale = 399;
        still.Gate.Reset();
        try
        {
            OpenWide();
            LookClosely();
            // Veil and area change together while the gate is closed. Yellow has full red, so
            // `Lit` counts it as lit and `OpenWide` works with either colour.
            still.Veil = Color.Parse("#ffff00");
            still.Show(new SKRect(-9, -9, 9, 9));
            Assert.True(SpinWait.SpinUntil(IsYellow, TimeSpan.FromSeconds(20)));
            OpenWide();
        }
        finally
        {
            // Opens the gate even if an assertion failed; a thread that waits in `DrawStill` has
            // no time limit and would otherwise hang.
            still.Gate.Set();
        }

        void LookClosely() => (camera.Node.Position, camera.OrthographicSize) = (new Vector2(-7, 8), 0.5f);

        // The view spans x from -8.5 to 0.5 and y from 3 to 9, which lies wholly within the area
        // of -9 to 9, so each pixel of the screen has to be lit.
        void OpenWide()
        {
            (camera.Node.Position, camera.OrthographicSize) = (new Vector2(-4, 6), 3);
            host.RunUntil(() => Lit() == SKRectI.Create(600, 400), realSeconds: 20);
        }

        bool IsYellow()
        {
            using var picture = host.TakePicture(Screen);
            return picture.GetPixel(300, 200) == SKColors.Yellow;
        }
    }

    /// <summary>
    /// The two pictures before the change leave something kept at 100 pixels per unit. With 500
    /// rows a unit becomes 125 pixels and the square spans 175 to 425 by 125 to 250. A stretched
    /// copy would blur those edges, so the pixels on both sides of two corners are compared
    /// exactly.
    /// </summary>
    [Fact]
    public void A_picture_for_keeps_is_as_sharp_as_ever_right_after_the_screen_changed_its_shape()
    {
        host.Stage.DecodesAhead = true;
        new Node().Add<Square>();
        Lit();
        Lit();
        host.Stage.ScreenSize = new Vector2(600, 500);

        using var picture = camera.TakePicture();

        using var pixels = picture.Image.PeekPixels();
        Assert.Equal((SKColors.White, SKColors.Empty), (pixels.GetPixelColor(175, 125), pixels.GetPixelColor(174, 125)));
        Assert.Equal((SKColors.White, SKColors.Empty), (pixels.GetPixelColor(424, 249), pixels.GetPixelColor(425, 250)));
    }

    /// <summary>
    /// Two frames without a camera make the drawing count as hidden. If it was hidden, the very
    /// next picture must be right, which takes a painting on the test's own thread; if it was in
    /// view, that thread must not paint, and the new area may appear some frames later.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_changed_drawing_is_painted_on_the_side_while_it_is_seen_and_right_at_once_when_it_returns(bool wasHidden)
    {
        host.Stage.DecodesAhead = true;
        var still = new Node().Add<Square>();
        Lit();
        camera.Enabled = !wasHidden;
        host.RunFrames(2);
        camera.Enabled = true;
        if (!wasHidden)
            Lit();
        // Counted only after the frames above, so that earlier paintings on this thread do not
        // matter.
        var painted = still.PaintingsHere;

        still.Show(new SKRect(0, -1, 1, 0));
        var next = new SKRectI(300, 200, 400, 300);
        if (wasHidden)
            Assert.Equal(next, Lit());
        // `RunUntil` would also run frames that draw nothing, as if the drawing were hidden again.
        Assert.True(SpinWait.SpinUntil(() => Lit() == next, TimeSpan.FromSeconds(20)));
        Assert.Equal(wasHidden, still.PaintingsHere > painted);
    }

    /// <summary>
    /// The other camera has a different scale and, with a culling mask of 0, shows none of the
    /// square. Once the first camera is back, the picture has to equal the earlier one in each
    /// pixel, so nothing may be scaled over from the frames between.
    /// </summary>
    [Fact]
    public void What_returns_from_behind_another_camera_is_not_stretched()
    {
        host.Stage.DecodesAhead = true;
        new Node().Add<Square>();
        using var before = host.TakePicture(Screen);
        var other = new Node().Add(new Camera { OrthographicSize = 2.3f, CullingMask = 0 });
        camera.Enabled = false;
        host.TakePicture(Screen).Dispose();
        host.TakePicture(Screen).Dispose();

        other.Enabled = false;
        camera.Enabled = true;
        using var after = host.TakePicture(Screen);
        Assert.Equal(before.Pixels, after.Pixels);
    }

    [Fact]
    public void A_still_drawing_takes_on_its_colour_and_material()
    {
        var still = new Node().Add<Square>();
        using var noBlue = SKColorFilter.CreateBlendMode(SKColors.Yellow, SKBlendMode.Modulate);
        (still.Color, still.Material) = (Color.Parse("#ff80ff"), new Material { Map = new ColorMap(noBlue), Exposure = 0.5f });
        using var picture = host.TakePicture(Screen);
        var seen = picture.GetPixel(250, 150);
        // Red is 255 * 0.5, about 0x80, and green 0x80 * 0.5 = 0x40, each with a margin of 2. Blue
        // is full in the colour, but the filter multiplies it by yellow's zero.
        Assert.True(seen is { Red: >= 0x7E and <= 0x82, Green: >= 0x3E and <= 0x42, Blue: 0 }, $"It is {seen}.");
    }

    [Fact]
    public void What_a_veil_lets_through_has_the_materials_colours()
    {
        byte[] same = [.. Enumerable.Range(0, 256).Select(light => (byte)light)];
        // Turns everything below 192 to black. White passes and is then halved by the veil to
        // about 127. Were the table applied after the veil, that 127 would fall below 192 and the
        // pixel would be black.
        byte[] bright = [.. same.Select(light => light < 192 ? (byte)0 : light)];
        using var onlyBright = SKColorFilter.CreateTable(same, bright, bright, bright);
        var still = new Node().Add<Square>();
        (still.Veil, still.Material) = (Color.Black.WithAlpha(0.5f), new Material { Map = new ColorMap(onlyBright) });
        using var picture = host.TakePicture(Screen);
        Assert.InRange(picture.GetPixel(250, 150).Green, 126, 129);
    }

    /// <summary>
    /// The scale grows from 1 to 1.3, so that no two pictures show the image at the same size,
    /// while the pixel in the middle should keep its colour. Red and green together may stray by 2
    /// from the first picture.
    /// </summary>
    [Fact]
    public void A_picture_in_other_colours_looks_alike_the_first_time_and_later()
    {
        using var texture = Texture.Paint(60, 60, canvas => canvas.Clear(new SKColor(0x80FFFFFF)));
        var node = new Node("image", new Node().Add<Canvas>().Node);
        node.SetSize(new Vector2(200, 200));
        node.Add(new Image { Sprite = new Sprite(texture), Color = Color.Parse("#40ff80c0") });

        var colours = Enumerable.Range(0, 4).Select(step =>
        {
            node.LocalScale = new Vector2(1 + step * 0.1f);
            using var picture = host.TakePicture(Screen);
            return picture.GetPixel(300, 200);
        }).ToList();

        Assert.NotEqual(SKColors.Black, colours[0]);
        Assert.All(
            colours, colour =>
                Assert.InRange(Math.Abs(colour.Red - colours[0].Red) + Math.Abs(colour.Green - colours[0].Green), 0, 2));
    }

    [Fact]
    public void What_was_kept_of_a_picture_goes_once_it_is_not_drawn_any_more()
    {
        var picture = ShowInColour();
        // The many small frames give whatever is kept the time to fall out of use. Only then can
        // the collector take the image, as the node that showed it is already destroyed.
        for (var i = 0; i < 700; i++)
            host.TakePicture(new Vector2(60, 40)).Dispose();
        GC.Collect();
        Assert.False(picture.IsAlive);
    }

    /// <summary>
    /// A turned image and letters 300 high reach across large parts of the screen, so a seam
    /// between bands would cut through them. No byte of the two pictures may differ by more than 3.
    /// </summary>
    [Fact]
    public void Bands_that_are_painted_side_by_side_join_without_a_trace()
    {
        using var texture = Texture.Paint(64, 64, canvas =>
        {
            using var shader = SKShader.CreateLinearGradient(
                default, new SKPoint(64, 64), [SKColors.Red, SKColors.Blue], SKShaderTileMode.Clamp);
            using var paint = new SKPaint { Shader = shader };
            canvas.DrawCircle(32, 32, 30, paint);
        });
        var canvas = new Node().Add<Canvas>().Node;
        new Node("image", canvas) { LocalRotation = 30 }.Add(new Image { Sprite = new Sprite(texture) });
        new Node("label", canvas).Add(new Text { Text = "Tall letters", FontSize = 300, OutlineWidth = 5 });
        using var whole = host.TakePicture(Screen);

        using var banded = new SKBitmap(whole.Info);
        // The surface writes straight into the bitmap's memory. Its block ends before the bytes
        // are compared.
        using (var surface = new BandedSurface(banded.Info, banded.GetPixels(), banded.RowBytes))
            host.Stage.RunFrame(() => surface.Draw(host.Stage.Get<Renderer>().Draw));

        // Turned edges may round differently.
        Assert.InRange(whole.Bytes.Zip(banded.Bytes, (left, right) => Math.Abs(left - right)).Max(), 0, 3);
    }

    /// <summary>
    /// At 50 texture pixels to the unit, a texture pixel covers 2 screen pixels. The node lies at
    /// (400, 100), and the anchor (10, 5) puts the upper left corner at (400 - 20, 100 - 10) =
    /// (380, 90). At half the scale that becomes (390, 95).
    /// </summary>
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

    /// <summary>
    /// Each new size is pictured twice: the first picture falls into the zoom, the second shows the
    /// camera at rest. Each edge may move by one pixel at most between them.
    /// </summary>
    [Fact]
    public void During_a_zoom_everything_lies_where_it_does_afterwards()
    {
        host.Stage.DecodesAhead = true;
        using var texture = Texture.Paint(50, 20, canvas => canvas.Clear(SKColors.White));
        new Node { Position = new Vector2(1, 0.5f) }.Add(
            new SpriteRenderer { Sprite = new Sprite(texture) { PixelsPerUnit = 50 } });
        Lit();
        Lit();

        foreach (var size in (float[])[2.2f, 1.8f, 2.5f, 9])
        {
            camera.OrthographicSize = size;
            var (during, after) = (Lit(), Lit());
            Assert.All(
                [(during.Left, after.Left), (during.Top, after.Top), (during.Right, after.Right), (during.Bottom, after.Bottom)],
                edge => Assert.InRange(edge.Item1 - edge.Item2, -1, 1));
        }
    }

    [Fact]
    public void The_edge_of_a_sliced_image_looks_the_same_where_it_is_stretched()
    {
        using var texture = Texture.Paint(90, 90, canvas =>
        {
            using var line = new SKPaint { Color = SKColors.White };
            // The stripe covers columns 3 to 7, inside the left border of 30, and runs from top to
            // bottom. It thus passes through both corners, which keep their height, and the part
            // between them, which is stretched.
            canvas.DrawRect(3, 0, 5, 90, line);
        });
        var node = new Node("image", new Node().Add<Canvas>().Node);
        node.SetSize(new Vector2(100, 300));
        node.Add(new Image { Sprite = new Sprite(texture) { Border = new Edges(30, 30, 30, 30), PixelsPerUnit = 300 } });

        using var picture = host.TakePicture(Screen);

        var shades = from x in Enumerable.Range(0, picture.Width)
                     from y in Enumerable.Range(0, picture.Height)
                     where picture.GetPixel(x, y) != SKColors.Black
                     select (x, picture.GetPixel(x, y));
        // Pairs of column and colour must all be the same, so the stripe fills one single column
        // and has one shade from top to bottom.
        Assert.Single(shades.Distinct());
    }

    [Fact]
    public void Nothing_shines_through_between_the_parts_of_a_turned_sliced_image()
    {
        using var texture = Texture.Paint(90, 90, canvas => canvas.Clear(SKColors.White));
        host.Stage.ScreenSize = Screen;
        var node = new Node("image", new Node().Add(new Canvas { ScaleFactor = 1 }).Node) { LocalRotation = 5 };
        node.SetSize(new Vector2(300, 200));
        node.Add(new Image { Sprite = new Sprite(texture) { Border = new Edges(30, 30, 30, 30) } });

        using var picture = host.TakePicture(Screen);

        // The tested area reaches 130 by 80 pixels from the middle. Turned by 5 degrees its
        // corners come to about 137 by 91, still within the image's 150 by 100, so only a gap
        // between slices could let the black ground through.
        var inside = from x in Enumerable.Range(170, 260)
                     from y in Enumerable.Range(120, 160)
                     select picture.GetPixel(x, y);
        Assert.Equal([SKColors.White], inside.Distinct());
    }

    /// <summary>
    /// Pictures are compared in pairs: fresh with resting, then the first one after a change of
    /// colour with a later one. The transparent corner and the odd size of 301 by 203 give the
    /// slices edges that are easily misplaced.
    /// </summary>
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
        var image = node.Add(
            new Image { Sprite = new Sprite(texture) { Border = new Edges(20, 20, 20, 20) }, Color = Color.Parse("#ff8040") });

        using var fresh = host.TakePicture(Screen);
        host.RunFrames(2);
        using var resting = host.TakePicture(Screen);
        image.Color = Color.Parse("#20ff2080");
        using var green = host.TakePicture(Screen);
        // This picture is thrown away; it lets the image come to rest in its new colour before the
        // last one is taken.
        host.TakePicture(Screen).Dispose();
        using var restingGreen = host.TakePicture(Screen);

        // Joints of the slices may move by a pixel.
        Assert.InRange(fresh.Pixels.Zip(resting.Pixels).Count(pair => pair.First != pair.Second), 0, 400);
        Assert.NotEqual(resting.Pixels, green.Pixels);
        Assert.InRange(
            green.Pixels.Zip(restingGreen.Pixels).Count(pair => Math.Abs(pair.First.Green - pair.Second.Green) > 2), 0, 400);
    }

    /// <summary>
    /// The square texture fits the height of 100 units, twice its 50 pixels. A limit of 1.2 leaves
    /// 60 units, and 60 to 100 is as 19 to 32.
    /// </summary>
    [Theory]
    [InlineData(float.PositiveInfinity, 32)]
    [InlineData(1.2f, 19)]
    public void A_resting_image_that_keeps_its_proportions_stays_in_the_middle(float maxScale, int height)
    {
        using var texture = Texture.Paint(50, 50, canvas => canvas.Clear(SKColors.White));
        var middle = new Vector2(0.5f);
        var node = new Node("image", new Node().Add<Canvas>().Node) { AnchorMin = middle, AnchorMax = middle };
        node.SetSize(new Vector2(300, 100));
        node.Add(new Image { Sprite = new Sprite(texture), PreserveAspect = true, MaxScale = maxScale });
        var fresh = Lit();

        Assert.InRange(fresh.Height, height - 1, height + 1);
        Assert.All([Lit(), Lit()], resting => Assert.Equal(fresh, resting));
    }

    public void Dispose() => host.Dispose();

    /// <summary>
    /// Must not be inlined: a local variable of the calling test could otherwise keep the texture
    /// reachable, and the weak reference would stay alive.
    /// </summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    private WeakReference ShowInColour()
    {
        var texture = Texture.Paint(60, 60, canvas => canvas.Clear(SKColors.White));
        var node = new Node("image", new Node().Add<Canvas>().Node);
        node.SetSize(new Vector2(200, 200));
        node.Add(new Image { Sprite = new Sprite(texture), Color = Color.Parse("#40ff80") });
        for (var step = 0; step < 4; step++)
        {
            node.LocalScale = new Vector2(1 + step * 0.1f);
            host.TakePicture(Screen).Dispose();
        }

        node.Destroy();
        return new WeakReference(texture.Image);
    }

    /// <summary>
    /// Bounds of all pixels with red above 128, with right and bottom one past the last lit pixel.
    /// It needs at least one such pixel, since `Min` throws on an empty list. Each call draws a
    /// frame.
    /// </summary>
    private SKRectI Lit()
    {
        using var picture = host.TakePicture(Screen);
        var lit = picture.Pixels.Index().Where(pixel => pixel.Item.Red > 128)
            .Select(pixel => new SKPointI(pixel.Index % picture.Width, pixel.Index / picture.Width)).ToList();
        return new SKRectI(lit.Min(p => p.X), lit.Min(p => p.Y), lit.Max(p => p.X) + 1, lit.Max(p => p.Y) + 1);
    }

    private sealed class Square : StillRenderer
    {
        /// <summary>
        /// Taken when the square is created, which the tests do on their own thread.
        /// </summary>
        private readonly int here = Environment.CurrentManagedThreadId;
        private SKRect area = new(-1, 0, 1, 1);

        public int Paintings { get; private set; }

        /// <summary>How often the test's own thread has painted.</summary>
        public int PaintingsHere { get; private set; }

        public Color Veil { get; set; } = Color.White.WithAlpha(0);

        /// <summary>While it is closed, whoever paints has to wait, unless the scale exceeds <see cref="HeldScale"/>.</summary>
        public ManualResetEventSlim Gate { get; } = new(initialState: true);

        /// <summary>In pixels per unit.</summary>
        public float HeldScale { get; set; } = float.PositiveInfinity;

        /// <summary>
        /// Stays the same whatever area is shown, so areas passed to `Show` should lie within 9
        /// units of the origin.
        /// </summary>
        public override Rect LocalBounds => new(-9, -9, 18, 18);

        /// <summary>
        /// `Repaint` has to follow the change, as kept pictures would otherwise go on showing the
        /// former area.
        /// </summary>
        public void Show(SKRect next)
        {
            area = next;
            Repaint();
        }

        protected override void DrawStill(Painter painter, Color tint)
        {
            // Waits before counting, so a painting that is held up is not yet in `Paintings`. With
            // the default of infinity, a closed gate holds up each scale.
            if (painter.PixelsPerUnit <= HeldScale)
                Gate.Wait();
            Paintings++;
            if (Environment.CurrentManagedThreadId == here)
                PaintingsHere++;
            painter.Fill(area, tint);
        }

        protected override void DrawVeil(Painter painter, Color tint) => painter.Fill(area, Veil);
    }
}
