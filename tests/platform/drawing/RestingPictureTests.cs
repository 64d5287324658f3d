/*
 * Checks how a texture gives up its larger levels when it is not seen, and how it gets them back
 * or puts off decoding them. The tests load a board of single black and white pixels, let it rest
 * through `Levels.Rest` or the stage's `RestingAssets`, and then look at level widths, bytes or
 * pixels. A pixel that is purely black or white proves that the full level was drawn, since a
 * smaller level blends neighbours to grey. Decoding may run beside the test, so several checks
 * wait for up to 20 seconds.
 */
using SkiaSharp;

namespace Tessary.Platform.Tests.Drawing;

public sealed class RestingPictureTests : IDisposable
{
    private readonly Stage stage = new(new StageOptions { Content = new MemorySource().With("sprites/board.png", Chequered()) });

    /// <summary>
    /// A picture unseen for 5 seconds keeps at least a width of 64, one unseen for 90 may shrink to
    /// 16. The upper bounds stay at 256 because decoding may already have brought the larger levels
    /// back.
    /// </summary>
    [Theory]
    [InlineData(5, 64)]
    [InlineData(90, 16)]
    public void A_picture_that_rested_is_seen_at_once_and_soon_as_sharp_as_before(int secondsUnseen, int widthLeft)
    {
        var texture = stage.Assets.Load<Texture>("board")!;
        Assert.Equal(SKColors.White, ColorOf(texture.Image));

        Assert.False(texture.Levels.Rest(since: -60, longSince: -120));
        Assert.True(RestAfter(secondsUnseen));
        // There is nothing more to give up the second time.
        Assert.False(RestAfter(secondsUnseen));

        Assert.InRange(texture.Levels.Nearest.Width, widthLeft, 256);
        Assert.True(SpinWait.SpinUntil(() => texture.Levels.Nearest.Width >= 64, TimeSpan.FromSeconds(20)));
        Assert.InRange(texture.Levels.Get(0).Width, 64, 256);
        Assert.True(SpinWait.SpinUntil(() => texture.Levels.Get(0).Width == 256, TimeSpan.FromSeconds(20)));
        Assert.Equal(SKColors.White, ColorOf(texture.Levels.Get(0)));

        // Both arguments are points in time. After 5 seconds they are 4 and -55, so the picture
        // counts as unseen, but not for long; after 90 they are 89 and 30, and it counts as both.
        bool RestAfter(int seconds) => texture.Levels.Rest(seconds - 1, seconds - 60);
    }

    [Fact]
    public void A_still_picture_of_the_world_waits_for_what_rested()
    {
        var texture = stage.Assets.Load<Texture>("board")!;
        Assert.Equal(256, texture.Image.Width);
        new Node().Add(new SpriteRenderer { Sprite = new Sprite(texture) { Anchor = new Vector2(128), PixelsPerUnit = 100 } });
        // 256 rows over 2.56 units make 100 pixels per unit, the same as the sprite's, so the
        // board is drawn pixel for pixel.
        var camera = new Node().Add(new Camera { OrthographicSize = 1.28f });
        Assert.True(texture.Levels.Rest(60, 60));

        using var picture = camera.TakePicture(new Vector2(256));
        Assert.Contains(ColorOf(picture.Image), new[] { SKColors.White, SKColors.Black });
    }

    /// <summary>
    /// The whole board takes 4 * 256 * 256 = 262144 bytes. It fits easily into 128 &lt;&lt; 20 and
    /// stays at 256. Without any room it must shrink, but not below 64, about the 66 pixels it
    /// covers on the screen.
    /// </summary>
    [Theory]
    [InlineData(128 << 20, 256, 256)]
    [InlineData(0, 64, 255)]
    public void Pictures_rest_only_for_want_of_room_and_none_on_the_screen_becomes_tiny(long room, int smallest, int largest)
    {
        using var host = new HeadlessHost(new MemorySource().With("sprites/board.png", Chequered()), decodesAhead: true);
        var texture = host.Stage.Assets.Load<Texture>("board")!;
        host.Stage.Get<RestingAssets>().Budget = room;
        new Node().Add(new SpriteRenderer { Sprite = new Sprite(texture) { Anchor = new Vector2(128), PixelsPerUnit = 100 } });
        new Node().Add(new Camera { OrthographicSize = 5 });
        for (var second = 0; second < 90; second += 5)
        {
            host.TakePicture(new Vector2(256)).Dispose();
            host.RunFor(5);
        }

        Assert.InRange(texture.Levels.Nearest.Width, smallest, largest);
    }

    /// <summary>
    /// The board is drawn once, hidden and put to rest. The first picture after its return must
    /// already be sharp, whether it is a single sprite or tiled ground.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void What_comes_back_to_the_screen_after_a_long_rest_is_sharp_at_once(bool isGround)
    {
        using var host = new HeadlessHost(new MemorySource().With("sprites/board.png", Chequered()), decodesAhead: true);
        var sprite = new Sprite(host.Stage.Assets.Load<Texture>("board")!) { Anchor = new Vector2(128), PixelsPerUnit = 100 };
        WorldRenderer board = isGround
            ? new TiledRenderer { Sprite = sprite, Area = new Rect(-2.56f, -2.56f, 5.12f, 5.12f) }
            : new SpriteRenderer { Sprite = sprite };
        new Node().Add(board);
        new Node().Add(new Camera { OrthographicSize = 1.28f });
        host.TakePicture(new Vector2(256)).Dispose();
        board.Enabled = false;
        host.RunFrames();
        Assert.True(sprite.Texture.Levels.Rest(1000, 1000));

        board.Enabled = true;
        using var picture = host.TakePicture();
        Assert.Contains(picture.GetPixel(100, 100), new[] { SKColors.White, SKColors.Black });
    }

    /// <summary>
    /// There are two ways to hold no bytes before the first drawing: decoding was put off, or it
    /// was done ahead for an image that was destroyed before it was drawn. In both cases the first
    /// picture has to be sharp.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void What_hardly_anybody_will_see_is_decoded_when_it_is_drawn_and_sharp_at_once(bool wasOnAPageNobodyOpened)
    {
        using var host = new HeadlessHost(new MemorySource().With("sprites/board.png", Chequered()), decodesAhead: true);
        using var scope = wasOnAPageNobodyOpened ? default : Texture.PutOffDecoding();
        var texture = host.Stage.Assets.Load<Texture>("board")!;
        if (wasOnAPageNobodyOpened)
        {
            Assert.True(SpinWait.SpinUntil(() => texture.Levels.Bytes > 0, TimeSpan.FromSeconds(20)));
            // Destroying the only image that used the texture is what makes it give up its decoded
            // bytes.
            new Node().Add(new Image { Sprite = new Sprite(texture) }).Node.DestroyNow();
        }

        Assert.Equal((0, 0), (texture.Levels.Bytes, texture.Levels.ComingBytes));
        new Node().Add(new SpriteRenderer { Sprite = new Sprite(texture) { Anchor = new Vector2(128), PixelsPerUnit = 100 } });
        new Node().Add(new Camera { OrthographicSize = 1.28f });
        using var picture = host.TakePicture(new Vector2(256));
        Assert.Contains(picture.GetPixel(100, 100), new[] { SKColors.White, SKColors.Black });
    }

    /// <summary>
    /// At size 4 the board covers about 82 pixels, so a width of 128 is enough and the middle is a
    /// blend near 128. The limit of 4 * 128 * 128 * 2 bytes leaves room for smaller levels and is
    /// half of what the whole board takes.
    /// </summary>
    [Fact]
    public void What_is_first_seen_from_afar_is_decoded_small_and_sharp_at_once_when_the_camera_comes_near()
    {
        var content = new MemorySource().With("sprites/board.webp", Chequered(SKEncodedImageFormat.Webp));
        using var host = new HeadlessHost(content, decodesAhead: true);
        var camera = new Node().Add(new Camera { OrthographicSize = 4 });
        using var scope = Texture.PutOffDecoding();
        var sprite = new Sprite(host.Stage.Assets.Load<Texture>("board")!) { Anchor = new Vector2(128), PixelsPerUnit = 100 };
        host.Stage.ScreenSize = new Vector2(256);
        new Node().Add(new SpriteRenderer { Sprite = sprite }).Prepare(camera);
        using var far = host.TakePicture();
        Assert.InRange(far.GetPixel(128, 128).Red, 100, 155);
        Assert.InRange(sprite.Texture.Levels.Bytes, 1, 4 * 128 * 128 * 2);

        camera.OrthographicSize = 1.28f;
        using var near = host.TakePicture();
        Assert.Contains(near.GetPixel(100, 100), new[] { SKColors.White, SKColors.Black });
    }

    /// <summary>
    /// Disposing must leave images that can still be read but are transparent, whether or not the
    /// picture had been decoded. The ten seconds give late work a chance to bring bytes back.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_picture_that_was_unloaded_draws_nothing_for_whoever_still_has_it(bool wasDrawn)
    {
        using var host = new HeadlessHost(new MemorySource().With("sprites/board.png", Chequered()), decodesAhead: true);
        var texture = host.Stage.Assets.Load<Texture>("board")!;
        if (wasDrawn)
            Assert.Equal(256, texture.Image.Width);

        texture.Dispose();
        host.RunFor(10);

        Assert.Equal(0, texture.Levels.Bytes);
        foreach (var image in new[] { texture.Image, texture.Levels.Nearest, texture.Levels.Get(0) })
            Assert.Equal(SKColors.Empty, image.PeekPixels().GetPixelColor(0, 0));
    }

    /// <summary>
    /// The view reaches 2.1 units to the side, and the anchor puts the board's left edge at 2.415
    /// or 2.835. The nearer one has to be decoded at 256, the farther one at 128. The range allows
    /// up to twice the bytes of the largest level, so the two cases hardly touch.
    /// </summary>
    [Theory]
    [InlineData(1.15f, 256)]
    [InlineData(1.35f, 128)]
    public void What_a_flight_from_afar_needs_whole_at_its_end_is_decoded_whole(float viewsAway, int width)
    {
        var content = new MemorySource().With("sprites/board.webp", Chequered(SKEncodedImageFormat.Webp));
        using var host = new HeadlessHost(content, decodesAhead: true);
        host.Stage.ScreenSize = new Vector2(256);
        var camera = new Node().Add(new Camera { OrthographicSize = 2.1f });
        using var scope = Texture.PutOffDecoding();
        var sprite = new Sprite(host.Stage.Assets.Load<Texture>("board")!) { Anchor = new Vector2(0, 128), PixelsPerUnit = 100 };
        new Node { Position = new Vector2(viewsAway * 2.1f, 0) }.Add(new SpriteRenderer { Sprite = sprite }).Prepare(camera);
        Assert.True(SpinWait.SpinUntil(() => sprite.Texture.Levels.Bytes > 0, TimeSpan.FromSeconds(20)));
        Assert.InRange(sprite.Texture.Levels.Bytes, 4 * width * width, 4 * width * width * 2);
    }

    /// <summary>
    /// Some 260 pictures are taken, each a little closer than the last. Until the camera stops, the
    /// bytes must stay within those of the half-sized board; the full one is needed only at the
    /// final size of 1.28.
    /// </summary>
    [Fact]
    public void Land_is_drawn_from_half_its_size_during_a_zoom_and_sharp_afterwards()
    {
        var content = new MemorySource().With("sprites/board.webp", Chequered(SKEncodedImageFormat.Webp));
        using var host = new HeadlessHost(content, decodesAhead: true);
        host.Stage.ScreenSize = new Vector2(256);
        var camera = new Node().Add(new Camera { OrthographicSize = 4 });
        using var scope = Texture.PutOffDecoding();
        var texture = host.Stage.Assets.Load<Texture>("board")!;
        texture.Prepare(0.5f);
        new Node().Add(new Land { Sprite = new Sprite(texture) { Anchor = new Vector2(128), PixelsPerUnit = 100 } });
        host.TakePicture().Dispose();
        for (var size = 3.9f; size > 1.3f; size -= 0.01f)
        {
            camera.OrthographicSize = size;
            host.TakePicture().Dispose();
        }

        Assert.InRange(texture.Levels.Bytes, 1, 4 * 128 * 128 * 2);
        camera.OrthographicSize = 1.28f;
        host.RunUntil(() =>
        {
            using var picture = host.TakePicture();
            return picture.GetPixel(100, 100) is var color && (color == SKColors.White || color == SKColors.Black);
        }, realSeconds: 20);
    }

    public void Dispose() => stage.Dispose();

    /// <summary>
    /// In a sharp board the pixel at (1, 0) is white; in a smaller level it would be grey.
    /// </summary>
    private static SKColor ColorOf(SKImage image)
    {
        using var pixels = image.PeekPixels();
        return pixels.GetPixelColor(1, 0);
    }

    private static byte[] Chequered(SKEncodedImageFormat format = SKEncodedImageFormat.Png)
    {
        using var bitmap = new SKBitmap(256, 256);
        bitmap.Erase(SKColors.Black);
        // The sum of column and row decides: even is black, odd is white. i = 1 gives 1 + 0 and is
        // white, i = 256 gives 256 + 1, the first pixel of the second row, and is white too.
        for (var i = 0; i < 256 * 256; i++)
            bitmap.SetPixel(i % 256, i / 256, (i + i / 256) % 2 == 0 ? SKColors.Black : SKColors.White);
        return bitmap.Encode(format, 100).ToArray();
    }

    /// <summary>
    /// Draws a sprite through the still renderer, so that the zoom test covers kept pictures of it
    /// rather than a sprite drawn directly.
    /// </summary>
    private sealed class Land : StillRenderer
    {
        public required Sprite Sprite { get; init; }

        public override Rect LocalBounds => Sprite.Bounds;

        protected override void DrawStill(Painter painter, Color tint) => painter.DrawSprite(Sprite, Matrix3x2.Identity, tint);
    }
}
