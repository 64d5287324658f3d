using SkiaSharp;

namespace Tessary.Platform.Drawing;

/// <summary>
/// A part of a texture, with a size in the world and an anchor. A renderer draws the sprite so that the anchor lies on the
/// renderer's node. Pixels count from the top left.
/// </summary>
public sealed class Sprite : IAsset<Sprite>
{
    // A turning sprite, such as a wheel, is drawn in small steps. In each step, its edge moves by at most this many pixels on the
    // screen. Larger steps would be visible as jumps.
    private const float WidestStep = 4;

    /// <param name="texture">The picture that contains the sprite.</param>
    /// <param name="source">The part of the texture that the sprite shows, in pixels. By default, the whole texture.</param>
    public Sprite(Texture texture, SKRect? source = null)
    {
        Texture = texture;
        Source = source ?? SKRect.Create(texture.Width, texture.Height);
        Anchor = Size / 2;
    }

    /// <summary>Shown in place of a sprite that is missing.</summary>
    public static Sprite Placeholder { get; } = new(Texture.Placeholder) { Path = "missing" };

    /// <summary>The path by which the sprite was loaded, such as "ui/icons/close".</summary>
    public string Path { get; init; } = "";

    /// <summary>The last part of the <see cref="Path"/>, such as "close".</summary>
    public string Name => field ??= Path[(Path.LastIndexOf('/') + 1)..];

    public Texture Texture { get; }

    /// <summary>The part of the texture that the sprite shows, in pixels.</summary>
    public SKRect Source { get; }

    /// <summary>The width and the height in pixels.</summary>
    public Vector2 Size => new(Source.Width, Source.Height);

    /// <summary>The pixel of the sprite that lies on the renderer's node. By default, the centre.</summary>
    public Vector2 Anchor { get; init; }

    /// <summary>How many pixels of the sprite cover one unit of the world, or 100 units of a UI canvas.</summary>
    public float PixelsPerUnit { get; init; } = 100;

    /// <summary>The widths of the four edges, in pixels, that keep their size when a sliced image is stretched.</summary>
    public Edges Border { get; init; }

    /// <summary>Named places on the sprite, such as "smoke" on a chimney, in world units from the anchor.</summary>
    public IReadOnlyList<(string Name, Vector2 Place)> Spots { get; init; } = [];

    /// <summary>The frames of an animated sprite. For any other sprite, the list contains only the sprite itself.</summary>
    public IReadOnlyList<Sprite> Frames => field ??= Cut();

    public float FramesPerSecond { get; init; }

    /// <summary>
    /// Whether an animated sprite is visible only while its animation plays, as drops of water are. Otherwise, a stopped sprite
    /// shows a still frame.
    /// </summary>
    public bool IsHiddenWhileStopped { get; init; }

    /// <summary>
    /// The movement from this frame of an animation to the next, such as the small rotation of a wheel. The matrix is in world
    /// units, and its origin is the anchor. Null if nothing moves, or hardly anything.
    /// </summary>
    public Matrix3x2? Turn => Turns.Count > 0 ? Turns[0] : null;

    /// <summary>The <see cref="Turn"/> of each frame, or a single one for all frames.</summary>
    internal IReadOnlyList<Matrix3x2?> Turns { get; init; } = [];

    internal int FrameColumns { get; init; } = 1;

    internal int FrameCount { get; init; } = 1;

    /// <summary>
    /// A sprite that the UI draws behind this one, such as the turf under a building. It is stretched over the part of this
    /// sprite that lies below the anchor.
    /// </summary>
    public Sprite? Ground { get; init; }

    /// <summary>The rectangle that the sprite covers, in world units from the anchor.</summary>
    public Rect Bounds => new(new Vector2(-Anchor.X, Anchor.Y - Source.Height) / PixelsPerUnit, Size / PixelsPerUnit);

    /// <summary>Whether the sprite is mostly opaque at a place, which is given in world units from the anchor.</summary>
    public bool Covers(Vector2 place)
    {
        if (Texture.IsDisposed || !Bounds.Contains(place))
            return false;
        var pixel = new Vector2(place.X, -place.Y) * PixelsPerUnit + Anchor;
        using var pixels = Texture.Levels.Nearest.PeekPixels();
        var x = Math.Clamp((int)((Source.Left + pixel.X) * pixels.Width / Texture.Width), 0, pixels.Width - 1);
        var y = Math.Clamp((int)((Source.Top + pixel.Y) * pixels.Height / Texture.Height), 0, pixels.Height - 1);
        return pixels.GetPixelColor(x, y).Alpha > 127;
    }

    /// <summary>Copies the sprite from the sharpest pixels that are decoded already, without waiting for sharper ones.</summary>
    /// <param name="density">The <see cref="PixelsPerUnit"/> of the copy.</param>
    /// <param name="margin">The width of the empty border around the copy, in world units.</param>
    public Sprite Copy(float density, float margin)
    {
        var bounds = Bounds;
        var image = Texture.Levels.Nearest;
        var (across, down) = ((float)image.Width / Texture.Width, (float)image.Height / Texture.Height);
        var pixels = new SKRect(Source.Left * across, Source.Top * down, Source.Right * across, Source.Bottom * down);
        var place = SKRect.Create(margin * density, margin * density, bounds.Width * density, bounds.Height * density);
        var copy = Texture.Paint((int)(place.Right + place.Left), (int)(place.Bottom + place.Top), canvas =>
            canvas.DrawImage(image, pixels, place, Painter.Smooth));
        var anchor = new Vector2(margin - bounds.XMin, margin + bounds.YMax) * density;
        return new Sprite(copy) { PixelsPerUnit = density, Anchor = anchor };
    }

    /// <summary>
    /// Returns a small movement for this frame of an animation, so that an animation with few frames looks smooth. While the
    /// frame is shown, the movement goes from half a <see cref="Turn"/> backwards to half a <see cref="Turn"/> forwards.
    /// </summary>
    /// <param name="passed">The share of the frame's time that has passed, from 0 to 1.</param>
    /// <param name="pixelsPerUnit">The scale at which the frame is drawn.</param>
    public Matrix3x2 TurnedAt(double passed, float pixelsPerUnit)
    {
        if (Turn is not { } turn)
            return Matrix3x2.Identity;
        var bounds = Bounds;
        var widest = 0f;
        ReadOnlySpan<Vector2> rim =
        [
            new(bounds.XMin, bounds.Center.Y), new(bounds.XMax, bounds.Center.Y),
            new(bounds.Center.X, bounds.YMin), new(bounds.Center.X, bounds.YMax),
        ];
        foreach (var point in rim)
            widest = Math.Max(widest, Vector2.Distance(point, Vector2.Transform(point, turn)));
        var steps = Math.Max(1, Math.Ceiling(widest * pixelsPerUnit / WidestStep));
        var share = (Math.Floor(passed * steps) + 0.5) / steps - 0.5;
        return Matrix3x2.Lerp(Matrix3x2.Identity, turn, (float)share);
    }

    /// <summary>Loads a sprite, which is either a picture file or an entry in a <c>.json</c> file of the same folder.</summary>
    public static Sprite? Load(AssetLibrary library, string path) => SpriteFolder.Load(library, path);

    /// <summary>Finds the paths of all sprites in the folder and its subfolders, sorted, without loading any sprite.</summary>
    public static List<string> PathsIn(AssetLibrary library, string folder) =>
        [.. SpriteFolder.List(library, folder).Distinct().Order(StringComparer.Ordinal)];

    public override string ToString() => Path;

    private Sprite[] Cut()
    {
        if (FrameCount < 2)
            return [this];
        var size = new Vector2(Source.Width / FrameColumns, Source.Height / ((FrameCount + FrameColumns - 1) / FrameColumns));
        return [.. Enumerable.Range(0, FrameCount).Select(i => new Sprite(Texture, SKRect.Create(
            Source.Left + i % FrameColumns * size.X, Source.Top + i / FrameColumns * size.Y, size.X, size.Y))
            {
                Path = Path, Anchor = Anchor, PixelsPerUnit = PixelsPerUnit, FramesPerSecond = FramesPerSecond,
                Turns = Turns.Count > 1 ? [Turns[i]] : Turns,
            })];
    }
}
