using SkiaSharp;

namespace Tessary.Platform.Drawing;

/// <summary>
/// Pixels that can be drawn. Where <see cref="Stage.DecodesAhead"/> says so, a file is decoded on a worker, and only drawing it
/// before that is over waits.
/// </summary>
public sealed class Texture : IAsset<Texture>, IRestingAsset, IDisposable
{
    /// <summary>The smallest level is this many halvings of the picture.</summary>
    internal const int SmallestLevel = 5;

    // A picture that rests keeps one of these, so that there is something to draw at once when it is needed again.
    private const int RestingLevel = 2, SleepingLevel = 4;

    // From here on all cores paint together.
    private const int ManyPixels = 1 << 20;

    // What a disposed texture gives, as Skia ends the whole program when it is handed freed pixels.
    private static readonly SKImage Nothing = Paint(1, 1, static canvas => canvas.Clear()).Image;

    private readonly SKImage?[] levels = new SKImage?[SmallestLevel + 1];
    private readonly double[] drawnAt = new double[SmallestLevel + 1];
    private readonly FrameTime? time;
    private readonly Func<int, Task<SKImage[]>>? decode;
    private Task<SKImage[]>? decoding;

    // Until then Skia paints without the wider instructions of newer processors.
    static Texture() => SKGraphics.Init();

    /// <summary>Takes the image over.</summary>
    public Texture(SKImage image) => (Width, Height, levels[0]) = (image.Width, image.Height, image);

    private Texture(int width, int height, Task<SKImage[]> decoding, Func<int, Task<SKImage[]>>? decode)
    {
        (Width, Height, this.decoding, this.decode, time) = (width, height, decoding, decode, Stage.Current.Time);
        Array.Fill(drawnAt, time.FrameStart);
    }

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
    public SKImage Image
    {
        get
        {
            lock (levels)
                return IsDisposed ? Nothing : levels[0] ?? Finest();
        }
    }

    /// <summary>The pixels at the best size there is. They may be small after nobody has seen them for long.</summary>
    internal SKImage Nearest
    {
        get
        {
            lock (levels)
                return Array.Find(levels[..(RestingLevel + 1)], level => level is not null) ?? Level(RestingLevel);
        }
    }

    /// <summary>Of the pixels at full size, by where in a tile they begin; null until somebody has looked.</summary>
    internal Dictionary<(int Left, int Top), Coverage?> Coverages => field ??= [];

    long IRestingAsset.Bytes
    {
        get
        {
            lock (levels)
                return levels.Sum(level => level?.Info.BytesSize64 ?? 0)
                    + (decoding is { IsCompletedSuccessfully: true } ? decoding.Result.Sum(level => level.Info.BytesSize64) : 0);
        }
    }

    double IRestingAsset.LastUsed => drawnAt.Max();

    /// <summary>Loads <c>sprites/path.webp</c> or <c>.png</c> whole.</summary>
    public static Texture? Load(AssetLibrary library, string path) =>
        LoadFile(library, AssetLibrary.FileOf("sprites", path, ".webp"))
        ?? LoadFile(library, AssetLibrary.FileOf("sprites", path, ".png"));

    /// <summary>Reads WebP, PNG or JPEG; null for anything else. Safe on any thread.</summary>
    public static Texture? Decode(byte[] bytes, string name = "") => Decode(SKData.CreateCopy(bytes), name, default, null);

    /// <summary>
    /// Decodes bytes from outside, wholly and on a worker. Null, after one warning, for what is no picture, is damaged or has
    /// more pixels than a download should.
    /// </summary>
    public static Task<Texture?> DecodeDownloadAsync(byte[] bytes, string name = "") => Task.Run(() =>
    {
        using var data = SKData.CreateCopy(bytes);
        using var codec = SKCodec.Create(data);
        if (codec is not null && PictureReader.ReadPixels(codec) is { } image)
            return new Texture(image) { Name = name };
        Log.Warning($"The downloaded picture \"{name}\" is damaged or too large, and is not shown.");
        return null;
    });

    /// <summary>Makes a texture by drawing on a clear one.</summary>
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

    public void Dispose()
    {
        if (this == Placeholder)
            return;
        lock (levels)
        {
            IsDisposed = true;
            if (decoding is { IsCompletedSuccessfully: true })
                Array.ForEach(decoding.Result, level => level.Dispose());
            decoding = null;
            foreach (var level in levels)
                level?.Dispose();
            Array.Clear(levels);
        }
    }

    internal static Texture? LoadFile(AssetLibrary library, string file) => library.Keep(file, static (library, file) =>
    {
        if (PictureReader.Read(library.Source, file) is not { } data)
            return null;
        var dress = new PictureReader.Dress(library.Source, file, library.CoverOf, library.ColorsOf);
        var texture = Decode(data, file, dress, halvings => Begin(OpenAgain, dress, halvings))
            ?? throw new FormatException("it is no picture");
        Stage.Current.Get<RestingAssets>().Watch(texture);
        return texture;

        SKCodec? OpenAgain() => PictureReader.Read(library.Source, file) is { } again ? PictureReader.Open(again) : null;
    });

    /// <summary>
    /// The picture halved that many times, made on first use. Choosing one level for a whole draw is as smooth as Skia's
    /// own mipmaps and several times faster without a graphics card. A picture that rested gives a coarser level until its file
    /// is decoded again.
    /// </summary>
    internal SKImage Level(int halvings)
    {
        // The placeholder belongs to every stage.
        lock (levels)
        {
            if (IsDisposed)
                return Nothing;
            drawnAt[halvings] = time?.FrameStart ?? 0;
            if (levels[halvings] is { } ready)
                return ready;
            var finer = halvings;
            while (finer > 0 && levels[finer] is null)
                finer--;
            if (levels[finer] is null && Coarser(halvings) is { } coarser)
            {
                decoding ??= decode!(halvings);
                if (!decoding.IsCompleted && decoding.Status != TaskStatus.Created)
                    return coarser;
            }

            return Halved(finer, halvings);
        }
    }

    /// <summary>To be called whenever a copy of it is drawn, so that it does not become tiny while it is on the screen.</summary>
    internal void NoteCopy() => drawnAt[RestingLevel] = time?.FrameStart ?? 0;

    /// <summary>Returns once that level need not be coarser than asked for.</summary>
    internal void Await(int halvings)
    {
        Task? reading;
        lock (levels)
        {
            if (IsDisposed)
                return;
            drawnAt[halvings] = time?.FrameStart ?? 0;
            var finer = halvings;
            while (finer >= 0 && levels[finer] is null)
                finer--;
            reading = finer >= 0 ? null : decoding ??= decode?.Invoke(halvings);
        }

        if (reading is { Status: not TaskStatus.Created })
            reading.Wait();
    }

    /// <summary>
    /// Frees the levels that were not drawn since then, if the file can be decoded again. Only a small one stays, and a tiny one
    /// of what nobody has seen for long.
    /// </summary>
    bool IRestingAsset.Rest(double since, double longSince)
    {
        if (decode is null || IsDisposed || Width * Height < 128 * 128)
            return false;
        lock (levels)
        {
            if (decoding is { IsCompleted: false })
                return false;
            var kept = Array.TrueForAll(drawnAt, time => time <= longSince) ? SleepingLevel : RestingLevel;
            var first = 0;
            while (first < kept && !IsIdle(first))
                first++;
            if (first == kept)
                return false;
            Halved(first, kept);
            for (var i = first; i < kept; i++)
            {
                if (!IsIdle(i))
                    continue;
                levels[i]?.Dispose();
                levels[i] = null;
            }

            return true;
        }

        bool IsIdle(int level) => drawnAt[level] <= since && (levels[level] is not null || level == 0 && decoding is not null);
    }

    private static Texture? Decode(SKData data, string name, PictureReader.Dress dress, Func<int, Task<SKImage[]>>? again)
    {
        if (PictureReader.Open(data) is not { } codec)
            return null;
        var info = codec.Info;
        return new Texture(info.Width, info.Height, Begin(() => codec, dress, RestingLevel), again) { Name = name };
    }

    // The worker that decodes a file also makes the levels that are likely to be drawn. It gives none for a damaged file.
    private static Task<SKImage[]> Begin(Func<SKCodec?> open, PictureReader.Dress dress, int halvings)
    {
        var isAhead = Stage.Current.DecodesAhead;
        var decoding = new Task<SKImage[]>(() =>
        {
            if (open() is not { } codec || PictureReader.ReadPixels(codec, dress) is not { } finest)
                return [];
            List<SKImage> levels = [finest];
            while (isAhead && levels.Count <= halvings)
                levels.Add(Halved(levels[^1]));
            return [.. levels];
        });
        if (isAhead)
            decoding.Start(PictureDecoder.Shared);
        return decoding;
    }

    private SKImage? Coarser(int halvings) => Array.Find(levels[halvings..], level => level is not null);

    private SKImage Halved(int from, int to)
    {
        var image = levels[from] ?? Finest();
        for (; from < to; from++)
            image = levels[from + 1] ??= Halved(image);
        return image;
    }

    private SKImage Finest()
    {
        decoding ??= decode!(0);
        if (decoding.Status == TaskStatus.Created)
            decoding.RunSynchronously(TaskScheduler.Default);
        var read = decoding.Result;
        for (var i = 0; i < read.Length; i++)
        {
            if (levels[i] is null)
                levels[i] = read[i];
            else
                read[i].Dispose();
        }

        decoding = null;
        return levels[0] ??= StandIn();
    }

    private static SKImage Halved(SKImage image) => Resized(image, (image.Width + 1) / 2, (image.Height + 1) / 2);

    private static SKImage Resized(SKImage image, int width, int height)
    {
        using var bitmap = new SKBitmap();
        NativeHeap.TryGiveRoom(bitmap, new SKImageInfo(width, height, SKImageInfo.PlatformColorType, image.AlphaType));
        using var pixels = bitmap.PeekPixels();
        image.ScalePixels(pixels, new SKSamplingOptions(SKFilterMode.Linear));
        bitmap.SetImmutable();
        return SKImage.FromBitmap(bitmap);
    }

    private SKImage StandIn()
    {
        Log.Error($"The picture \"{Name}\" is damaged: replace the file.");
        return Resized(Placeholder.Image, Placeholder.Width, Placeholder.Height);
    }
}
