using SkiaSharp;

namespace Tessary.Platform.Drawing;

/// <summary>
/// Pixels that can be drawn. Where <see cref="Stage.DecodesAhead"/> says so, a file is decoded on a worker, and only drawing it
/// before that is over waits.
/// </summary>
public sealed class Texture : IAsset<Texture>, IDisposable
{
    private readonly Task<SKImage?> decoding;
    private readonly List<SKImage> levels = [];

    /// <summary>Takes the image over.</summary>
    public Texture(SKImage image) : this(image.Width, image.Height, Task.FromResult<SKImage?>(image))
    {
    }

    private Texture(int width, int height, Task<SKImage?> decoding) => (Width, Height, this.decoding) = (width, height, decoding);

    /// <summary>A loud chequerboard that stands for whatever is missing.</summary>
    public static Texture Placeholder { get; } = Paint(64, 64, canvas =>
    {
        canvas.Clear(SKColors.Magenta);
        using var paint = new SKPaint { Color = SKColors.Indigo };
        canvas.DrawRect(0, 0, 32, 32, paint);
        canvas.DrawRect(32, 32, 32, 32, paint);
    });

    public string Name { get; init; } = "";

    public int Width { get; }

    public int Height { get; }

    /// <summary>A disposed texture draws nothing.</summary>
    public bool IsDisposed { get; private set; }

    /// <summary>The pixels at full size; they stay the texture's.</summary>
    public SKImage Image => Level(0);

    /// <summary>Loads <c>sprites/path.webp</c> or <c>.png</c> whole.</summary>
    public static Texture? Load(AssetLibrary library, string path) =>
        LoadFile(library, AssetLibrary.FileOf("sprites", path, ".webp"))
        ?? LoadFile(library, AssetLibrary.FileOf("sprites", path, ".png"));

    /// <summary>Reads WebP, PNG or JPEG; null for anything else. Safe on any thread.</summary>
    public static Texture? Decode(byte[] bytes, string name = "")
    {
        using var data = SKData.CreateCopy(bytes);
        if (SKCodec.Create(data) is not { } codec)
            return null;
        var info = codec.Info;
        var decoding = new Task<SKImage?>(() => ReadPixels(codec));
        if (Stage.Current.DecodesAhead)
            decoding.Start(TaskScheduler.Default);
        return new Texture(info.Width, info.Height, decoding) { Name = name };
    }

    /// <summary>
    /// Decodes bytes from outside, wholly and on a worker. Null, after one warning, for what is no picture, is damaged or has
    /// more
    /// pixels than a download should.
    /// </summary>
    public static Task<Texture?> DecodeDownloadAsync(byte[] bytes, string name = "") => Task.Run(() =>
    {
        const long MostPixels = 4096 * 4096;
        using var data = SKData.CreateCopy(bytes);
        using var codec = SKCodec.Create(data);
        if (codec is not null && (long)codec.Info.Width * codec.Info.Height <= MostPixels && ReadPixels(codec) is { } image)
            return new Texture(image) { Name = name };
        Log.Warning($"The downloaded picture \"{name}\" is damaged or too large, and is not shown.");
        return null;
    });

    /// <summary>Makes a texture by drawing on a clear one.</summary>
    public static Texture Paint(int width, int height, Action<SKCanvas> draw)
    {
        using var surface = SKSurface.Create(new SKImageInfo(Math.Max(width, 1), Math.Max(height, 1)));
        draw(surface.Canvas);
        return new Texture(surface.Snapshot());
    }

    public void Dispose()
    {
        if (IsDisposed || this == Placeholder)
            return;
        IsDisposed = true;
        if (decoding.IsCompletedSuccessfully)
            decoding.Result?.Dispose();
        foreach (var level in levels)
            level.Dispose();
    }

    internal static Texture? LoadFile(AssetLibrary library, string file) => library.Keep(file, static (library, file) =>
        library.Source.Read(file) is { } bytes ? Decode(bytes, file) ?? throw new FormatException("it is no picture") : null);

    /// <summary>
    /// The picture halved that many times, made on first use. Choosing one level for a whole draw is as smooth as Skia's
    /// own mipmaps and several times faster without a graphics card.
    /// </summary>
    internal SKImage Level(int halvings)
    {
        // The placeholder belongs to every stage.
        lock (levels)
        {
            if (levels.Count == 0)
                levels.Add(Decoded() ?? StandIn());
            while (levels.Count <= halvings)
                levels.Add(Resized(levels[^1], (levels[^1].Width + 1) / 2, (levels[^1].Height + 1) / 2));
            return levels[halvings];
        }
    }

    private SKImage? Decoded()
    {
        if (decoding.Status == TaskStatus.Created)
            decoding.RunSynchronously(TaskScheduler.Default);
        return decoding.Result;
    }

    private static SKImage Resized(SKImage image, int width, int height)
    {
        using var bitmap = new SKBitmap(width, height, SKImageInfo.PlatformColorType, image.AlphaType);
        using var pixels = bitmap.PeekPixels();
        image.ScalePixels(pixels, new SKSamplingOptions(SKFilterMode.Linear));
        bitmap.SetImmutable();
        return SKImage.FromBitmap(bitmap);
    }

    private static SKImage? ReadPixels(SKCodec codec)
    {
        using (codec)
        {
            var alpha = codec.Info.IsOpaque ? SKAlphaType.Opaque : SKAlphaType.Premul;
            var info = new SKImageInfo(codec.Info.Width, codec.Info.Height, SKImageInfo.PlatformColorType, alpha);
            using var bitmap = new SKBitmap();
            if (!bitmap.TryAllocPixels(info) || codec.GetPixels(info, bitmap.GetPixels()) != SKCodecResult.Success)
                return null;
            bitmap.SetImmutable();
            return SKImage.FromBitmap(bitmap);
        }
    }

    private SKImage StandIn()
    {
        Log.Error($"The picture \"{Name}\" is damaged: replace the file.");
        return Resized(Placeholder.Image, Placeholder.Width, Placeholder.Height);
    }
}
