using SkiaSharp;

namespace Tessary.Platform.Drawing;

/// <summary>
/// The pixels of one picture in several sizes, called levels: full size, half, a quarter and so on. Each level is made when it is
/// first drawn, or earlier. If the picture's file can be decoded again, the larger levels may be freed when they have not been
/// drawn for a while. Can be used on any thread.
/// </summary>
/// <remarks>
/// Skia could also scale a picture with its own mipmaps. They look no smoother, and take several times as long without a
/// graphics card.
/// </remarks>
internal sealed class PictureLevels : IRestingAsset, IDisposable
{
    /// <summary>
    /// The index of the smallest level. Level 0 has the full size, and each further level is half as wide and high.
    /// </summary>
    public const int Smallest = 5;

    /// <summary>
    /// The finest level that stays in memory when a picture has not been drawn for a while, so that something can be drawn
    /// immediately.
    /// </summary>
    public const int FinestWhenIdle = 2;

    // The finest level that stays if the picture has not been drawn for an even longer time.
    private const int FinestWhenLongIdle = 4;

    // If a picture has fewer pixels than this, `Rest` does not free any of them, because that would save too little memory.
    private const int FewPixels = 128 * 128;

    // An empty image. It is drawn in place of a disposed picture, because Skia ends the whole program when it is handed freed
    // pixels. It is also drawn in place of some pictures that are not decoded yet.
    private static readonly SKImage Nothing = MakeNothing();

    private readonly string name = "";
    private readonly SKImage?[] levels = new SKImage?[Smallest + 1];
    private readonly double[] drawnAt = new double[Smallest + 1];
    private readonly FrameTime? time;
    private readonly Func<int, int, Task<SKImage?[]>>? decode;
    private readonly Lock gate = new();
    private Task<SKImage?[]>? decoding;

    // The finest level that `decoding` decodes.
    private int comingLevel;

    // Whether decoding was put off until the picture is drawn.
    private bool isPutOff;

    /// <summary>
    /// Takes ownership of the image. The pixels always stay in memory, because there is no file to decode again.
    /// </summary>
    public PictureLevels(SKImage image) => (Width, Height, levels[0]) = (image.Width, image.Height, image);

    /// <param name="name">The name of the picture, for the log.</param>
    /// <param name="size">The full size of the picture.</param>
    /// <param name="decoding">
    /// A task that decodes the picture's levels, finest first. The task's result is empty if the file is damaged. If the task is
    /// null, the picture is decoded when it is needed.
    /// </param>
    /// <param name="decode">
    /// Creates a task that decodes the file again. The arguments are the finest and the coarsest level to decode. The task's
    /// result begins with level 0, and contains null for levels that were not decoded.
    /// </param>
    public PictureLevels(string name, SKSizeI size, Task<SKImage?[]>? decoding, Func<int, int, Task<SKImage?[]>> decode)
    {
        isPutOff = decoding is null;
        this.name = name;
        Width = size.Width;
        Height = size.Height;
        this.decoding = decoding;
        this.decode = decode;
        time = Stage.Current.Time;
        Array.Fill(drawnAt, time.FrameStart);
    }

    public int Width { get; }

    public int Height { get; }

    public bool IsDisposed { get; private set; }

    /// <summary>The pixels at full size. Waits until they are decoded.</summary>
    public SKImage Full
    {
        get
        {
            lock (gate)
                return IsDisposed ? Nothing : levels[0] ?? Finest();
        }
    }

    /// <summary>
    /// The largest level that is already decoded. If level <see cref="FinestWhenIdle"/> and all larger levels are missing, calls
    /// <see cref="Get"/>, which may have to decode the picture.
    /// </summary>
    public SKImage Nearest
    {
        get
        {
            lock (gate)
                return Array.Find(levels[..(FinestWhenIdle + 1)], level => level is not null) ?? Get(FinestWhenIdle);
        }
    }

    public long Bytes
    {
        get
        {
            lock (gate)
                return SizeOf(levels) + (decoding is { IsCompletedSuccessfully: true } ? SizeOf(decoding.Result) : 0);
        }
    }

    public long ComingBytes
    {
        get
        {
            lock (gate)
                return IsDecoding ? 4L * Width * Height >> 2 * comingLevel : 0;
        }
    }

    public bool AwaitsUse
    {
        get
        {
            lock (gate)
                return Array.TrueForAll(levels, level => level is null);
        }
    }

    public double LastUsed => drawnAt.Max();

    // Whether a worker thread is decoding. Without worker threads, a task is started only when its result is needed.
    private bool IsDecoding => decoding is { IsCompleted: false, Status: not TaskStatus.Created };

    /// <summary>Finds the level that should be drawn at this scale.</summary>
    public static int LevelFor(float scale)
    {
        var level = 0;
        for (; scale <= 0.5f && level < Smallest; scale *= 2)
            level++;
        return level;
    }

    public static SKImage Halve(SKImage image) => Resize(image, Halve(image.Width, 1), Halve(image.Height, 1));

    /// <summary>The width or height of a picture after the given number of halvings.</summary>
    public static int Halve(int side, int times) => (side + (1 << times) - 1) >> times;

    /// <summary>
    /// Gets a level for drawing. While it is being decoded, returns a coarser level. If there is no coarser level, waits for the
    /// pixels. But if decoding began only when the picture was first drawn, returns an empty image instead of waiting.
    /// </summary>
    public SKImage Get(int level)
    {
        lock (gate)
        {
            if (IsDisposed)
                return Nothing;
            NoteDrawing(level);
            while (FindSource(level) < 0)
            {
                decoding ??= Decode(0, level);
                var coarser = Array.Find(levels[level..], image => image is not null) ?? (isPutOff ? Nothing : null);
                if (coarser is not null && IsDecoding)
                    return coarser;
                AwaitDecoded();
            }

            return Make(FindSource(level), level);
        }
    }

    /// <summary>Begins to decode a level, unless it is decoded already.</summary>
    public void Prepare(int level)
    {
        lock (gate)
        {
            if (IsDisposed || decode is null || FindSource(level) >= 0)
                return;
            decoding ??= Decode(Math.Min(level, FinestWhenIdle), FinestWhenIdle);
            isPutOff = false;
        }
    }

    /// <summary>Waits until a level is decoded.</summary>
    public void Await(int level)
    {
        while (Reading() is { Status: not TaskStatus.Created } reading)
            reading.Wait();

        // Returns the task that is decoding this level, or null if the level can be drawn. Must be called again after each task,
        // because a task may have decoded only coarser levels.
        Task? Reading()
        {
            lock (gate)
            {
                if (IsDisposed)
                    return null;
                NoteDrawing(level);
                TakeDecoded();
                return FindSource(level) >= 0 ? null : decoding ??= Decode(0, level);
            }
        }
    }

    /// <summary>Marks a level as drawn in this frame, so that it stays in memory for a while.</summary>
    public void NoteDrawing(int level) => drawnAt[level] = time?.FrameStart ?? 0;

    public bool Rest(double since, double longSince)
    {
        if (decode is null || IsDisposed || Width * Height < FewPixels)
            return false;
        lock (gate)
        {
            if (decoding is { IsCompleted: false })
                return false;
            TakeDecoded();
            var kept = Array.TrueForAll(drawnAt, time => time <= longSince) ? FinestWhenLongIdle : FinestWhenIdle;
            var first = 0;
            while (first < kept && !IsIdle(first))
                first++;
            if (first == kept)
                return false;
            Make(first, kept);
            for (var i = first; i < kept; i++)
            {
                if (!IsIdle(i))
                    continue;
                levels[i]?.Dispose();
                levels[i] = null;
            }

            return true;
        }

        bool IsIdle(int level) => drawnAt[level] <= since && levels[level] is not null;
    }

    /// <summary>
    /// Frees pixels that were decoded in advance but never drawn, because the UI element that needed them was destroyed.
    /// </summary>
    public void GiveUp()
    {
        lock (gate)
        {
            if (decode is null || IsDisposed || !AwaitsUse || decoding is not { IsCompletedSuccessfully: true })
                return;
            Array.ForEach(decoding.Result, level => level?.Dispose());
            decoding = null;
            isPutOff = true;
        }
    }

    public void Dispose()
    {
        lock (gate)
        {
            IsDisposed = true;
            if (decoding is { IsCompletedSuccessfully: true })
                Array.ForEach(decoding.Result, level => level?.Dispose());
            decoding = null;
            foreach (var level in levels)
                level?.Dispose();
            Array.Clear(levels);
        }
    }

    private static SKImage MakeNothing()
    {
        using var bitmap = new SKBitmap(1, 1);
        bitmap.Erase(SKColors.Empty);
        return SKImage.FromBitmap(bitmap);
    }

    private static long SizeOf(SKImage?[] images)
    {
        var bytes = 0L;
        foreach (var image in images)
            bytes += image?.Info.BytesSize64 ?? 0;
        return bytes;
    }

    private static SKImage Resize(SKImage image, int width, int height)
    {
        using var bitmap = new SKBitmap(width, height, SKImageInfo.PlatformColorType, image.AlphaType);

        // Drawing on a transparent canvas is three times as fast as `ScalePixels`.
        using (var canvas = new SKCanvas(bitmap))
        {
            canvas.Clear();
            canvas.DrawImage(image, SKRect.Create(image.Width, image.Height), SKRect.Create(width, height), Painter.Smooth);
        }

        bitmap.SetImmutable();
        return SKImage.FromBitmap(bitmap);
    }

    // Returns this level if it exists, or else the nearest finer level. The wanted level can be made from the finer one. Returns
    // -1 if there is neither.
    private int FindSource(int level)
    {
        while (level >= 0 && levels[level] is null)
            level--;
        return level;
    }

    private SKImage Make(int from, int to)
    {
        var image = levels[from] ?? Finest();
        for (; from < to; from++)
            image = levels[from + 1] ??= Halve(image);
        return image;
    }

    private SKImage Finest()
    {
        while (levels[0] is null)
        {
            decoding ??= Decode(0, 0);
            AwaitDecoded();
        }

        return levels[0]!;
    }

    private Task<SKImage?[]> Decode(int finest, int coarsest)
    {
        comingLevel = finest;
        return decode!(finest, coarsest);
    }

    private void AwaitDecoded()
    {
        if (decoding!.Status == TaskStatus.Created)
            decoding.RunSynchronously(TaskScheduler.Default);
        decoding.Wait();
        TakeDecoded();
    }

    // Stores the levels of the picture that a worker thread has decoded. Does nothing while the thread is still decoding.
    private void TakeDecoded()
    {
        if (decoding is not { IsCompleted: true })
            return;
        var read = decoding.Result;
        decoding = null;
        isPutOff = false;
        for (var i = 0; i < read.Length; i++)
        {
            if (levels[i] is null)
                levels[i] = read[i];
            else
                read[i]?.Dispose();
        }

        if (read.Length == 0)
            levels[0] ??= StandIn();
    }

    private SKImage StandIn()
    {
        ContentMistakes.Report($"The picture \"{name}\" is damaged: replace the file.");
        return Resize(Texture.Placeholder.Image, Texture.Placeholder.Width, Texture.Placeholder.Height);
    }
}
