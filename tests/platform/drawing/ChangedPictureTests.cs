/*
 * Compares a picture that is kept and partly repainted with one painted from nothing. `surface`
 * paints into `shown` across frames, while `AssertLooksAnew` paints the same scene into `anew`
 * with a surface of its own. A test builds nodes, calls `Show` to settle the picture, changes
 * something and calls `Show` again. `Show` runs the host, updates until nothing changes, compares
 * both bitmaps and returns the largest share painted in one update, which the tests hold against
 * bounds. The private renderers at the end fade as one, copy a texture or fail on demand.
 */
using SkiaSharp;

namespace Tessary.Platform.Tests.Drawing;

/// <summary>Only what changes is painted, and what is left of the last picture looks as if it were painted anew.</summary>
public sealed class ChangedPictureTests : IDisposable
{
    private readonly HeadlessHost host = new(new MemorySource()) { Stage = { ScreenSize = new Vector2(600, 400) } };
    private readonly SKBitmap shown = new(600, 400), anew = new(600, 400);
    private readonly BandedSurface surface;
    private readonly Texture texture = Texture.Paint(
        40, 40, canvas => canvas.DrawCircle(20, 20, 20, new SKPaint { Color = SKColors.Orange }));
    private readonly Node canvas;

    public ChangedPictureTests()
    {
        // The surface paints straight into the memory of `shown`, so tests can read its pixels
        // after an update, and the bitmap has to outlive the surface.
        surface = new BandedSurface(shown.Info, shown.GetPixels(), shown.RowBytes);
        new Node().Add(new Camera { OrthographicSize = 2 });
        // The reference resolution equals the screen size, so lengths on the canvas are pixels,
        // and a node of 600 by 400 in the middle fills the picture.
        canvas = new Node("canvas").Add(new Canvas { ReferenceResolution = new Vector2(600, 400) }).Node;
    }

    [Fact]
    public void Every_change_is_painted_and_little_else()
    {
        var house = new Node("house") { Position = new Vector2(-2, 1) };
        var sprite = house.Add(new SpriteRenderer { Sprite = new Sprite(texture) { PixelsPerUnit = 50 } });
        var tree = new Node("tree") { Position = new Vector2(-1.8f, 1) }.Add(
            new SpriteRenderer { Sprite = new Sprite(texture), SortingOrder = 1 });
        var pile = new Node("pile") { Position = new Vector2(2.2f, 1.2f) }.Add(
            new Pile { Sprite = new Sprite(texture), Material = new Material { Opacity = 0.7f } });
        var grid = new Node("grid") { Position = new Vector2(1, -1.5f) }.Add(
            new GridOverlay { ColumnStep = new(0.3f, 0.1f), RowStep = new(-0.3f, 0.1f) });
        grid.SetCells(3, 3);
        var mask = Add("mask", new Vector2(150, 100)).Add(new Mask { Fade = new Edges(1, 0, 0, 0) });
        var text = new Node("text", mask.Node).Add(new Text { Text = "Supplies", OutlineWidth = 2, ShadowColor = Color.Black });
        var image = Add("image", new Vector2(-200, -100)).Add(new Image { Sprite = new Sprite(texture) });
        var group = image.Node.Add<CanvasGroup>();
        var plank = Add("plank", new Vector2(-200, 100)).Add(new Image { Color = Color.Parse("#a06020") }).Node;
        var veil = Add("veil", new Vector2(0, -100)).Add(new CutoutMask { TargetBounds = new Rect(200, 110, 300, 20) }).Node;
        (plank.Pivot, plank.LocalRotation, veil.Pivot) = (Vector2.Zero, 10, Vector2.Zero);

        // The changes pile up in one scene, so their order matters: the fill amount of 0.3 needs
        // the filled type set just before it, and the image is destroyed last because earlier
        // deeds still use it and its group.
        Action[] deeds =
        [
            () => house.Position += new Vector2(0.5f, 0), () => house.LocalRotation = 20, () => sprite.FlipX = true,
            () => sprite.Color = Color.Parse("#8080ff"), () => sprite.Material = new Material { Desaturate = 1 },
            () => pile.Distance = 0.3f, () => pile.Material!.Opacity = 0.3f, () => pile.Node.LocalRotation = 20,
            () => tree.SortingOrder = -1, () => tree.Enabled = false, () => house.SetActive(false),
            () => grid.Marks.Add(new Rect(1, 1, 1, 1)), () => grid.SetCells(2, 2), () => grid.Color = Color.White.WithAlpha(0.5f),
            () => text.Text = "Coins", () => text.Color = Color.Parse("#ff0000"), () => text.ShadowOffset = new Vector2(4, -4),
            () => text.OutlineWidth = 0, () => mask.CornerRadius = 20, () => mask.Padding = new Edges(20, 0, 0, 0),
            () => mask.Fade = default,
            () => (image.Type, image.FillMethod, image.FillAmount) = (ImageType.Filled, FillMethod.Clockwise, 0.7f),
            () => image.FillAmount = 0.3f, () => plank.SetSize(new Vector2(80, 60)), () => veil.SetSize(new Vector2(60, 60)),
            () => group.Alpha = 0.5f, () => image.Node.Destroy(),
        ];
        // The first picture is painted whole, so it has to be settled before the shares of single
        // changes mean anything.
        Show();
        for (var i = 0; i < deeds.Length; i++)
        {
            deeds[i]();
            var painted = Show();
            // Zero would mean that the change went unnoticed, and 0.25 is 60,000 of the 240,000
            // pixels.
            Assert.True(painted is > 0 and < 0.25f, $"Change {i} painted {painted:P0} of the picture.");
        }

        // One more frame without a deed must leave the list of changed areas empty.
        host.RunFrames();
        surface.Update(host.Stage.Get<Renderer>().Draw);
        Assert.Empty(surface.Changed);
    }

    [Fact]
    public void What_covers_everything_is_painted_everywhere()
    {
        Show();
        host.Stage.Get<Renderer>().Background = Color.Parse("#204060");
        // The share is exactly 1 because a new background shows wherever nothing else is drawn.
        Assert.Equal(1, Show());
        Add("veil", default).Add(new Image { Color = Color.Black.WithAlpha(0.5f) }).Node.SetSize(new Vector2(600, 400));
        Assert.Equal(1, Show());
    }

    [Fact]
    public void What_moves_unseen_behind_another_picture_is_not_painted()
    {
        using var wall = Texture.Paint(300, 300, canvas =>
        {
            canvas.Clear(SKColors.Brown);
            using var hole = new SKPaint { BlendMode = SKBlendMode.Clear };
            // Rows 200 to 250, at 100 pixels per unit and with the anchor at 150, open the wall
            // between heights -0.5 and -1. The walker is 0.8 units wide, so at height 0.6 it is
            // covered, and at -0.7 it shows through the hole.
            canvas.DrawRect(0, 200, 300, 50, hole);
        });
        var walker = new Node("walker") { Position = new Vector2(0, 0.6f) }
            .Add(new SpriteRenderer { Sprite = new Sprite(texture) { Anchor = new Vector2(20), PixelsPerUnit = 50 } }).Node;
        var bricks = new Sprite(wall) { Anchor = new Vector2(150), PixelsPerUnit = 100 };
        var front = new Node("wall").Add(new SpriteRenderer { Sprite = bricks, SortingOrder = 1 });

        // Looking at what never rests must leave time for what does.
        using var sail = Texture.Paint(80, 80, canvas => canvas.Clear(SKColors.Teal));
        var boat = new Node("boat").Add(new SpriteRenderer { Sprite = new Sprite(sail) { PixelsPerUnit = 100 } }).Node;
        for (var frame = 0; frame < 60; frame++)
        {
            // The walker rests until the last frame, which leaves 59 frames to find out that the
            // wall hides it.
            walker.Position += new Vector2(frame == 59 ? 0.2f : 0, 0);
            // The boat is somewhere new in each frame: it takes 16 places to the left, then starts
            // again one step lower. Frame 17, for example, puts it at (1.99, 0.99).
            boat.Position = new Vector2(2 - frame % 16 * 0.01f, 1 - frame / 16 * 0.01f);
            host.RunFrames();
            surface.Update(host.Stage.Get<Renderer>().Draw);
        }

        // These are the areas of the last frame, in which both moved. The boat is far to the right
        // and the walker near the middle, so an area that starts left of 440 would betray the
        // walker.
        Assert.All(surface.Changed, area => Assert.InRange(area.Left, 440, 600));
        boat.Destroy();
        Show();
        walker.Position += new Vector2(0.2f, 0);
        // The boat is gone and the walker still behind solid wall, so moving it must cost nothing
        // at all.
        Assert.Equal(0, Show());
        walker.Position -= new Vector2(0, 1.3f);
        Assert.InRange(Show(), 0.001f, 0.1f);
        front.Node.Position += new Vector2(0.5f, 0);
        Show();
        // Taking the wall away must bring back what it hid, so the share is now about as large as
        // the wall.
        front.Enabled = false;
        Assert.InRange(Show(), 0.1f, 0.6f);
    }

    [Fact]
    public void What_moves_behind_solid_pictures_that_fade_as_one_is_painted()
    {
        using var wall = Texture.Paint(200, 200, canvas => canvas.Clear(SKColors.Brown));
        var walker = new Node("walker").Add(new SpriteRenderer { Sprite = new Sprite(texture) { PixelsPerUnit = 200 } }).Node;
        // The wall's texture is solid, but the pile fades to half as a whole, so the walker shows
        // through. Judging by the texture alone would wrongly count it as hidden.
        new Node("walls").Add(new Pile
        {
            Sprite = new Sprite(wall) { PixelsPerUnit = 200 },
            SortingOrder = 1,
            Material = new Material { Opacity = 0.5f },
        });
        Show();
        walker.Position += new Vector2(0.2f, 0);
        Assert.InRange(Show(), 0.001f, 0.1f);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(0.4f)]
    public void What_fades_as_one_looks_like_a_layer_that_fades(float alphaOfWall)
    {
        var lamp = new Node().Add(new Lamp
        {
            Sprite = new Sprite(texture) { PixelsPerUnit = 20 },
            Color = Color.White.WithAlpha(alphaOfWall),
            Material = new Material { Opacity = 0.5f },
        });
        Show();
        AssertEqualsDrawingAtOnce();
        // Only `anew` is drawn after this, so `shown` still holds what `FadeAsOne` gave and is now
        // compared with a real layer.
        lamp.UsesLayer = true;
        AssertEqualsDrawingAtOnce();

        void AssertEqualsDrawingAtOnce()
        {
            // Without a change map, and on a plain canvas, the renderer draws the whole scene in
            // one go.
            using (var whole = new SKCanvas(anew))
                host.Stage.Get<Renderer>().Draw(whole, null);
            AssertEqual(shown, anew);
        }
    }

    [Theory]
    [InlineData(-1, 0)]
    [InlineData(1, 0)]
    [InlineData(0, 1)]
    [InlineData(0, -1)]
    public void What_rests_just_beyond_an_edge_hides_nothing_and_comes_back(int right, int up)
    {
        // The panel reaches only 0.3 pixels into the picture. At the right edge its middle is at
        // 300 + 80 - 0.3 = 379.7, so it spans 299.7 to 459.7 while the picture ends at 300.
        const float side = 160, sliver = 0.3f;
        using var wall = Texture.Paint((int)side, (int)side, canvas => canvas.Clear(SKColors.Brown));
        var (edge, way) = (new Vector2(300, 200) * new Vector2(right, up), new Vector2(right, up));
        var walker = Add("walker", edge - 10 * way).Add(new Image { Sprite = new Sprite(texture) }).Node;
        var panel = Add("panel", edge + (side / 2 - sliver) * way).Add(new Image { Sprite = new Sprite(wall) });
        panel.Node.SetSize(new Vector2(side));
        // Resting for 40 frames gives the surface time to decide what hides what before the walker
        // moves.
        for (var frame = 0; frame < 40; frame++)
        {
            host.RunFrames();
            surface.Update(host.Stage.Get<Renderer>().Draw);
        }

        // Swapping the two parts moves the walker along the edge: at the right edge, where the way
        // is (1, 0), it moves by (0, 30).
        walker.AnchoredPosition += 30 * new Vector2(up, right);
        Assert.InRange(Show(), 0.001f, 0.1f);
        // Half a side back brings about 80 by 160 pixels of the panel into view, a share of 0.053,
        // just above the lower bound.
        panel.Node.AnchoredPosition -= side / 2 * way;
        Assert.InRange(Show(), 0.05f, 0.25f);
        Assert.Equal((true, 0), (panel.Enabled, host.Log.Errors.Count()));
    }

    [Theory]
    [InlineData("component")]
    [InlineData("frame")]
    [InlineData("painting")]
    public void Where_noting_changes_fails_all_is_painted_and_nobody_switched_off(string place)
    {
        var isNoting = false;
        // The delegate reads `isNoting` at each drawing, so this graphic fails only while changes
        // are being noted and draws normally otherwise.
        var graphic = Add("graphic", default).Add(new Faulty { Throws = () => isNoting && place == "component" });
        var plank = Add("plank", new Vector2(0, 100)).Add(new Image { Color = Color.Parse("#a06020") }).Node;
        Show();
        for (var frame = 0; frame < 3; frame++)
        {
            plank.AnchoredPosition += new Vector2(10, 0);
            host.RunFrames();
            surface.Update(DrawAndFail);
            // The first failure must be answered by painting the whole picture as a single area.
            // Later frames only have to look right.
            Assert.True(frame > 0 || surface.Changed is [{ Width: 600, Height: 400 }]);
            AssertLooksAnew();
        }

        // Three frames ran into the failure, yet it is logged once, and the graphic is not blamed
        // for it.
        Assert.Equal((true, 1), (graphic.Enabled, host.Log.Errors.Count()));
        isNoting = false;
        Show();
        plank.AnchoredPosition += new Vector2(10, 0);
        // Noting works again: a plank of 120 by 60 that moves by 10 sweeps 130 by 60 pixels, a
        // share of 0.03.
        Assert.InRange(Show(), 0.001f, 0.1f);

        void DrawAndFail(SKCanvas canvas, ChangeMap? changes)
        {
            // This is set before drawing, so that a call without a change map lets all graphics
            // through.
            isNoting = changes is not null;
            host.Stage.Get<Renderer>().Draw(canvas, changes);
            if (isNoting && place == "frame")
                throw new InvalidOperationException();
            // Adds a piece as large as the picture that no component drew, so the trouble comes up
            // after this method has returned.
            if (place == "painting")
                changes?.Pieces.Add(SKRect.Create(600, 400), default);
        }
    }

    [Fact]
    public void A_graphic_that_throws_is_switched_off_alone_and_reported_once()
    {
        var faulty = Add("faulty", default).Add(new Faulty { Throws = () => true });
        var image = Add("image", new Vector2(0, 100)).Add(new Image { Sprite = new Sprite(texture) });
        Show();
        // The comparison within `Show` has passed by now, so the picture is right without the
        // faulty graphic as well.
        Assert.Equal((false, true), (faulty.Enabled, image.Enabled));
        Assert.Contains("Drawing Faulty on canvas/faulty", Assert.Single(host.Log.Errors));
    }

    [Fact]
    public void A_still_drawing_that_fails_on_a_worker_is_not_painted_there_for_ever()
    {
        host.Stage.DecodesAhead = true;
        var still = new Node().Add<FaultyLand>();
        Show();
        still.Throws = true;
        // The first drawing succeeded at size 2. Doubling the view calls for another one, which
        // then fails.
        host.Stage.Get<Renderer>().MainCamera!.OrthographicSize = 4;
        // The condition draws as well, since the failure can only come to light through further
        // updates. The worker runs in its own time, so the wait is bounded in real seconds.
        host.RunUntil(
            () =>
            {
                surface.Update(host.Stage.Get<Renderer>().Draw);
                return !still.Enabled;
            },
            realSeconds: 20);
        Assert.Contains("Drawing FaultyLand", Assert.Single(host.Log.Errors));
    }

    [Fact]
    public void A_picture_that_is_gone_is_not_copied_any_more()
    {
        using var wall = Texture.Paint(200, 200, canvas => canvas.Clear(SKColors.Brown));
        new Node().Add(new Copied { Picture = wall });
        Show();
        Assert.Equal(SKColors.Brown, shown.GetPixel(150, 150));

        // Neither the node nor its renderer is touched, so the change has to be noticed from the
        // texture itself.
        wall.Dispose();
        Show();
        Assert.Equal(SKColors.Black, shown.GetPixel(150, 150));
    }

    [Fact]
    public void An_empty_list_that_fades_leaves_the_wall_behind_it_alone()
    {
        Add("wall", default).Add(new Image { Color = Color.Parse("#204060") });
        var list = Add("list", default).Add(new Mask { Fade = new Edges(0, 0, 0, 1) }).Node;
        new Node("content", list);

        Show();
        // Both boxes are 120 by 60 around (300, 200), so this point is inside them, 5 pixels above
        // their lower edge at 230. Nothing in the list is drawn, so the wall's color must come
        // through unchanged.
        Assert.Equal(SKColor.Parse("#204060"), shown.GetPixel(300, 225));
    }

    [Fact]
    public void A_frame_that_fails_within_a_list_that_fades_leaves_nothing_in_the_next_one()
    {
        var list = Add("list", default).Add(new Mask { Fade = new Edges(0, 0, 0, 1) }).Node;
        var plank = new Node("plank", list);
        plank.SetSize(new Vector2(60, 30));
        plank.Add(new Image { Color = Color.Parse("#a06020") });
        // A sprite without a texture makes the drawing throw while the fading list around it is
        // still open.
        var broken = new Node("broken", list).Add(new Mask { Shape = new Sprite(null!, SKRect.Create(9, 9)) });
        new Node("content", broken.Node);
        broken.Node.SetSize(new Vector2(20, 20));
        Assert.Throws<NullReferenceException>(() => Show());

        broken.Shape = null;
        // The plank moves so that anything left over from the failed frame would differ from the
        // fresh picture in `Show`.
        plank.AnchoredPosition = new Vector2(30, 0);
        Show();
    }

    /// <summary>
    /// The view narrows by 0.005 in each slow frame and widens by `step` afterwards. With 60
    /// frames, 55 of them slow, the size goes from 2 to 1.725 and then in five steps to 1.875; with
    /// no slow frames, two steps of 0.17 reach 2.34.
    /// </summary>
    [Theory]
    [InlineData(2, 55, 0.03f)]
    [InlineData(60, 55, 0.03f)]
    [InlineData(80, 55, 0.03f)]
    [InlineData(2, 0, 0.17f)]
    public void During_a_zoom_what_moves_and_what_comes_into_view_is_where_it_is_afterwards(int frames, int slow, float step)
    {
        host.Stage.DecodesAhead = true;
        using var wall = Texture.Paint(150, 150, canvas => canvas.Clear(SKColors.White));
        var bricks = new Sprite(wall) { PixelsPerUnit = 100 };
        // Sets 8 by 6 bricks of 1.5 units at distances of 2, far beyond the view at the start, so
        // that widening it brings new ones in and the gaps show any shift.
        for (var i = 0; i < 48; i++)
            new Node { Position = new Vector2(i % 8 - 4, i / 8 - 2.8f) * 2 }.Add(new SpriteRenderer { Sprite = bricks });
        var walker = new Node().Add(new SpriteRenderer { Sprite = new Sprite(texture), SortingOrder = 1 }).Node;
        var renderer = host.Stage.Get<Renderer>();
        var camera = renderer.MainCamera!;
        Frame();
        Frame();

        // At first slowly, so that there is time to find out what hides what.
        for (var i = 1; i <= frames; i++)
        {
            camera.OrthographicSize += i <= slow ? -0.005f : step;
            camera.Node.Position += new Vector2(i <= slow ? 0 : 0.05f, 0.001f);
            walker.Position += new Vector2(0.03f, 0.01f);
            Frame();
        }

        // Keeps the last picture of the zoom, because the next frame, in which nothing moves,
        // paints over `shown` and serves as the measure.
        using var during = shown.Copy();
        Frame();
        Assert.Equal(0, CountMisplaced(during, shown));

        void Frame()
        {
            host.RunFrames();
            surface.Update(renderer.Draw);
        }
    }

    public void Dispose()
    {
        // The surface goes first, as it paints into memory that `shown` owns.
        surface.Dispose();
        host.Dispose();
        texture.Dispose();
        shown.Dispose();
        anew.Dispose();
    }

    // A stretched edge is soft, and up to a pixel away, but nothing is darker or brighter than all around it should be.
    private static int CountMisplaced(SKBitmap stretched, SKBitmap sharp)
    {
        // The window is 5 by 5 pixels, and a border of 2 is left out so that it never reaches
        // beyond the bitmap.
        const int reach = 2, side = 2 * reach + 1;
        var (found, expected, misplaced) = (stretched.Pixels, sharp.Pixels, 0);
        for (var y = reach; y < sharp.Height - reach; y++)
        {
            for (var x = reach; x < sharp.Width - reach; x++)
            {
                // Starting with the extremes swapped lets the first neighbour set both.
                var (darkest, brightest) = (byte.MaxValue, byte.MinValue);
                for (var i = 0; i < side * side; i++)
                {
                    // One counter walks the window: `i` = 7 gives row 7 / 5 - 2 = -1 and column 7
                    // % 5 - 2 = 0, the pixel straight above. Green alone tells white bricks, the
                    // orange walker and the black background apart.
                    var near = expected[(y + i / side - reach) * sharp.Width + x + i % side - reach].Green;
                    (darkest, brightest) = (Math.Min(darkest, near), Math.Max(brightest, near));
                }

                var shade = found[y * sharp.Width + x].Green;
                misplaced += shade < darkest - 2 || shade > brightest + 2 ? 1 : 0;
            }
        }

        return misplaced;
    }

    // Slanted edges round differently where only a part of them is painted.
    private static void AssertEqual(SKBitmap one, SKBitmap other) =>
        Assert.InRange(one.Bytes.Zip(other.Bytes, (left, right) => Math.Abs(left - right)).Max(), 0, 30);

    /// <summary>
    /// Places a node of 120 by 60 by its distance from the middle of the canvas, so (0, 0) is the
    /// centre of the picture.
    /// </summary>
    private Node Add(string name, Vector2 place)
    {
        var middle = new Vector2(0.5f);
        var node = new Node(name, canvas) { AnchorMin = middle, AnchorMax = middle, AnchoredPosition = place };
        node.SetSize(new Vector2(120, 60));
        return node;
    }

    /// <summary>Draws until all that holds still has a copy, compares, and gives the share that had to be painted.</summary>
    private float Show()
    {
        host.RunFrames();
        var (renderer, painted, pictures) = (host.Stage.Get<Renderer>(), 0f, 0);
        do
        {
            // A scene that never settles would loop for ever, so the hundredth update fails the
            // test.
            Assert.True(++pictures < 100, "It is painted again and again.");
            surface.Update(renderer.Draw);
            // The largest update counts, not the sum, since later rounds may paint the same place
            // again. If the first update changes nothing, the result is 0.
            painted = Math.Max(painted, surface.Changed.Sum(area => area.Width * area.Height) / (600f * 400));
        }
        while (surface.Changed.Count > 0);
        AssertLooksAnew();
        return painted;
    }

    private void AssertLooksAnew()
    {
        // The fresh surface is disposed before the bitmaps are compared.
        using (var whole = new BandedSurface(anew.Info, anew.GetPixels(), anew.RowBytes))
            whole.Draw(host.Stage.Get<Renderer>().Draw);
        AssertEqual(shown, anew);
    }

    private sealed class Faulty : Graphic
    {
        public required Func<bool> Throws { get; init; }

        protected override void Draw(Painter painter, SKRect area)
        {
            if (Throws())
                throw new InvalidOperationException();
            painter.Fill(area, Color);
        }
    }

    private sealed class Pile : SpriteRenderer
    {
        /// <summary>
        /// Setting this notifies nobody, so a new distance can be noticed only from what is drawn.
        /// </summary>
        public float Distance { get; set; } = 0.1f;

        public override Rect LocalBounds => new(-0.5f, -0.5f, 1, 1);

        protected override void Draw(Painter painter)
        {
            // Both copies overlap, and fading them together keeps the upper one from letting the
            // lower one shine through.
            using (painter.FadeAsOne(LocalBounds.ToSkia()))
            {
                base.Draw(painter);
                Draw(painter, Sprite!, new Vector2(Distance, 0), Color);
            }
        }
    }

    // A wall with a light on it, which is smaller and no picture.
    private sealed class Lamp : SpriteRenderer
    {
        public bool UsesLayer { get; set; }

        protected override void Draw(Painter painter)
        {
            if (!UsesLayer)
            {
                using (painter.FadeAsOne(LocalBounds.ToSkia()))
                    DrawParts(painter);
                return;
            }

            // The layer carries the opacity, so the look is reset to full strength before the
            // parts are drawn; otherwise they would fade twice.
            painter.PushLayer(alpha: Color.ToByte(painter.Alpha));
            painter.SetLook(null, 1);
            DrawParts(painter);
            painter.Pop();
        }

        private void DrawParts(Painter painter)
        {
            base.Draw(painter);
            var light = new SKRect(-0.3f, -0.3f, 0.3f, 0.3f);
            painter.Sketch(light, 0).DrawOval(light, painter.Paint(Color.White));
        }
    }

    private sealed class Copied : WorldRenderer
    {
        public required Texture Picture { get; init; }

        /// <summary>
        /// The bounds reach far beyond the view, so the renderer is never skipped as out of sight.
        /// </summary>
        public override Rect LocalBounds => new(-9, -9, 18, 18);

        protected override void Draw(Painter painter) => painter.Copy(Picture, new Vector2(100, 100), Color.White);
    }

    private sealed class FaultyLand : StillRenderer
    {
        public bool Throws { get; set; }

        public override Rect LocalBounds => new(-9, -9, 18, 18);

        protected override void DrawStill(Painter painter, Color tint)
        {
            if (Throws)
                throw new InvalidOperationException();
            painter.Fill(new SKRect(-9, -9, 9, 9), tint);
        }
    }
}
