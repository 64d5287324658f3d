using Tessary.Platform.Devices;

namespace Tessary.Platform.Assets;

/// <summary>
/// Lets assets rest that have not been used for a while. When many come at once, as with a new scene, those that were used before
/// it make room at once.
/// </summary>
internal sealed class RestingAssets
{
    // In seconds.
    private const double Patience = 15, LongPatience = 60, LeastPatience = 0.5, Arrival = 3;

    private readonly FrameTime time = Stage.Current.Time;
    private readonly List<WeakReference<IRestingAsset>> watched = [];
    private double lastLook, lastArrival;
    private int collections;

    public RestingAssets() => Stage.Current.On(FramePhase.PreRender, Look);

    /// <summary>How many bytes they may hold before any has to rest.</summary>
    public long Room { get; set; } = 112 << 20;

    private long MostRoom => Room / 2 * 3;

    public void Watch(IRestingAsset asset)
    {
        lock (watched)
            watched.Add(new WeakReference<IRestingAsset>(asset));
        lastArrival = time.FrameStart;
    }

    private void Look()
    {
        var now = time.FrameStart;
        if (now - lastLook < Patience / 5)
        {
            if (now - lastArrival < Arrival && CountBytes() > MostRoom)
                LetRest(now - LeastPatience, now - LongPatience, MostRoom, isPressing: true);
            return;
        }

        // While the program starts, much is freed just to be taken again.
        var tidies = Stage.Current.DecodesAhead;
        if (lastLook == 0 && tidies)
            NativeHeap.SeparateLargeBlocks();
        lastLook = now;
        var rested = LetRest(now - Patience, now - LongPatience, Room);

        // What the collector freed leaves holes too.
        if (tidies && (rested || collections != GC.CollectionCount(2)))
            Task.Run(NativeHeap.Trim);
        collections = GC.CollectionCount(2);
    }

    private long CountBytes()
    {
        var held = 0L;
        lock (watched)
        {
            foreach (var reference in watched)
                held += reference.TryGetTarget(out var asset) ? asset.Bytes : 0;
        }

        return held;
    }

    // If it is pressing, only those rest that were not used at all, and that hold something.
    private bool LetRest(double since, double longSince, long room, bool isPressing = false)
    {
        var (held, assets) = (0L, new List<IRestingAsset>());
        lock (watched)
        {
            watched.RemoveAll(reference => !reference.TryGetTarget(out _));
            foreach (var reference in watched)
            {
                if (!reference.TryGetTarget(out var asset))
                    continue;
                assets.Add(asset);
                held += asset.Bytes;
            }
        }

        var hasRested = false;
        foreach (var asset in assets.OrderBy(asset => asset.LastUsed))
        {
            var own = asset.Bytes;
            if ((own > 0 ? held <= room : isPressing) || (isPressing && asset.LastUsed > since) || !asset.Rest(since, longSince))
                continue;
            hasRested = true;
            held -= own - asset.Bytes;
        }

        return hasRested;
    }
}
