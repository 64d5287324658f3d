using SkiaSharp;

namespace Tessary.Platform.Drawing;

/// <summary>
/// A picture that can be drawn. If <see cref="Stage.DecodesAhead"/> is true, a worker thread decodes the file, and drawing waits
/// only if that thread has not finished. <see cref="PictureLevels"/> keeps the pixels.
/// </summary>
public sealed class Texture : IAsset<Texture>, IDisposable
{
    // From this many pixels on, all cores paint together.
    private const int ManyPixels = 1 << 20;

    [ThreadStatic]
    private static bool putsOffDecoding;

    private Coverage? coverage;

    // Lets Skia use the vector instructions (SIMD) of newer processors from the first picture on.
    static Texture() => SKGraphics.Init();

    /// <summary>Takes ownership of the image.</summary>
    public Texture(SKImage image) => Levels = new PictureLevels(image);

    private Texture(PictureLevels levels) => Levels = levels;

    /// <summary>A chequerboard in glaring colours, shown in place of a missing picture.</summary>
    public static Texture Placeholder { get; } = Paint(64, 64, canvas =>
    {
        canvas.Clear(SKColors.Magenta);
        using var paint = new SKPaint { Color = SKColors.Indigo };
        canvas.DrawRect(0, 0, 32, 32, paint);
        canvas.DrawRect(32, 32, 32, 32, paint);
    });

    public int Width => Levels.Width;

    public int Height => Levels.Height;

    /// <summary>A disposed texture draws nothing.</summary>
    public bool IsDisposed => Levels.IsDisposed;

    /// <summary>
    /// The picture at full size, which is decoded first if necessary. The texture owns the image: do not dispose it.
    /// </summary>
    public SKImage Image => Levels.Full;

    internal PictureLevels Levels { get; }

    /// <summary>Loads the picture file <c>sprites/path.webp</c> or, if there is none, <c>sprites/path.png</c>.</summary>
    public static Texture? Load(AssetLibrary library, string path) =>
        LoadFile(library, AssetLibrary.FileOf("sprites", path, ".webp"))
        ?? LoadFile(library, AssetLibrary.FileOf("sprites", path, ".png"));

    /// <summary>
    /// Decodes a downloaded picture on a worker thread. If the data is damaged, too large or no picture, logs a warning and
    /// returns null.
    /// </summary>
    public static Task<Texture?> DecodeDownloadAsync(byte[] bytes, string name = "") => Task.Run(() =>
    {
        using var data = SKData.CreateCopy(bytes);
        using var codec = SKCodec.Create(data);
        if (codec is not null && PictureReader.ReadPixels(codec) is { } image)
            return new Texture(image);
        Log.Warning($"The downloaded picture \"{name}\" is damaged or too large, and is not shown.");
        return null;
    });

    /// <summary>Makes a texture from a drawing on a transparent background.</summary>
    public static Texture Paint(int width, int height, Action<SKCanvas> draw)
    {
        using var surface = SKSurface.Create(new SKImageInfo(Math.Max(width, 1), Math.Max(height, 1)));
        if (width * height < ManyPixels)
        {
            draw(surface.Canvas);
        }
        else
        {
            using var pixels = surface.PeekPixels();
            using var bands = new BandedSurface(pixels.Info, pixels.GetPixels(), pixels.RowBytes);
            bands.Draw(draw);
        }

        return new Texture(surface.Snapshot());
    }

    /// <summary>
    /// Until the result is disposed, this thread loads pictures without decoding them. Such a picture is decoded when it is first
    /// drawn. That saves time if many of the pictures are never seen.
    /// </summary>
    public static PuttingOff PutOffDecoding()
    {
        var before = putsOffDecoding;
        putsOffDecoding = true;
        return new PuttingOff(before);
    }

    /// <summary>
    /// Begins to decode the picture, even if decoding was put off. Call this if the picture will surely be drawn soon.
    /// </summary>
    /// <param name="scale">
    /// The scale at which the picture will be drawn. For a small scale, a smaller version of the picture is enough.
    /// </param>
    public void Prepare(float scale = 1) => Levels.Prepare(PictureLevels.LevelFor(scale));

    public void Dispose()
    {
        if (this != Placeholder)
            Levels.Dispose();
    }

    /// <summary>
    /// Gets the <see cref="Coverage"/> of the full-size image. Computes it again only if the image was decoded again.
    /// </summary>
    internal Coverage CoverageOf(SKImage image) => coverage?.Image == image ? coverage : coverage = new Coverage(image);

    internal static Texture? LoadFile(AssetLibrary library, string file) => library.Keep(file, static (library, file) =>
    {
        if (PictureReader.Read(library.Source, file) is not { } data)
            return null;
        var dress = new PictureReader.Dress(library.Source, file, library.CoverOf, library.ColorsOf);
        var texture = Decode(data, file, dress, Again) ?? throw new FormatException("it is no picture");
        Stage.Current.Get<RestingAssets>().Watch(texture.Levels);
        return texture;

        Task<SKImage?[]> Again(int finest, int coarsest) => Begin(OpenAgain, dress, finest, coarsest);

        SKCodec? OpenAgain() => PictureReader.Read(library.Source, file) is { } again ? PictureReader.Open(again) : null;
    });

    private static Texture? Decode(SKData data, string name, PictureReader.Dress dress, Func<int, int, Task<SKImage?[]>> again)
    {
        if (PictureReader.Open(data) is not { } codec)
            return null;
        var size = codec.Info.Size;
        var isPutOff = putsOffDecoding && Stage.Current.DecodesAhead;
        if (isPutOff)
            codec.Dispose();
        var decoding = isPutOff ? null : Begin(() => codec, dress, 0, PictureLevels.FinestWhenIdle);
        return new Texture(new PictureLevels(name, size, decoding, again));
    }

    // Creates the task that decodes a file and makes the levels that are likely to be drawn. For a damaged file, the task returns
    // no levels.
    private static Task<SKImage?[]> Begin(Func<SKCodec?> open, PictureReader.Dress dress, int finest, int coarsest)
    {
        var isAhead = Stage.Current.DecodesAhead;
        var decoding = new Task<SKImage?[]>(() =>
        {
            if (open() is not { } codec)
                return [];
            if (!PictureReader.CanShrink(codec))
                finest = 0;
            if (PictureReader.ReadPixels(codec, dress, finest) is not { } image)
                return [];
            List<SKImage?> levels = [.. new SKImage?[finest], image];
            while (isAhead && levels.Count <= coarsest)
                levels.Add(image = PictureLevels.Halve(image));
            return [.. levels];
        });
        if (isAhead)
            decoding.Start(PictureDecoder.Shared);
        return decoding;
    }

    public readonly struct PuttingOff(bool before) : IDisposable
    {
        public void Dispose() => putsOffDecoding = before;
    }
}
