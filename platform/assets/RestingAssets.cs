using Tessary.Platform.Devices;

namespace Tessary.Platform.Assets;

/// <summary>
/// Lets assets rest that have not been used for a while. When many come at once, as with a new scene, those that were used before
/// it make room at once, even for what is still being read.
/// </summary>
internal sealed class RestingAssets
{
    // In seconds.
    private const double Patience = 15, LongPatience = 60, LeastPatience = 0.1, Arrival = 3;

    private readonly FrameTime time = Stage.Current.Time;
    private readonly List<WeakReference<IRestingAsset>> watched = [];
    private double lastFrame, lastLook, lastArrival;
    private long mostComing;
    private int collections;
    private bool isSettled, wasSettled;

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

        // Counted from the last frame, since what that has shown is in use, however long it took.
        var hasHoles = now - lastArrival < Arrival && MakeRoom(lastFrame);
        lastFrame = now;
        var tidies = Stage.Current.DecodesAhead;
        if (now - lastLook >= Patience / 5)
        {
            isSettled = true;
            lastLook = now;
            hasHoles |= LetRest(now - Patience, now - LongPatience, Room);

            // What the collector freed leaves holes too.
            hasHoles |= collections != GC.CollectionCount(2);
            collections = GC.CollectionCount(2);
        }

        // While the program starts, much is freed just to be taken again.
        if (isSettled && !wasSettled && tidies)
            NativeHeap.SeparateLargeBlocks();
        wasSettled = isSettled;
        if (hasHoles && tidies)
            Task.Run(NativeHeap.Trim);
    }

    private bool MakeRoom(double lastShown)
    {
        var (held, coming) = (0L, 0L);
        lock (watched)
        {
            foreach (var reference in watched)
            {
                if (!reference.TryGetTarget(out var asset))
                    continue;
                held += asset.Bytes;
                coming += asset.ComingBytes;
            }
        }

        // Decoding many pictures, as when a city appears, leaves large holes, and nothing as large follows in a start.
        var haveManyCome = coming == 0 && mostComing > Room / 2;
        mostComing = coming == 0 ? 0 : Math.Max(coming, mostComing);
        isSettled |= haveManyCome;
        var hasRested = held + coming > MostRoom && LetRest(
            lastShown - LeastPatience, lastShown - LongPatience, MostRoom, coming, isPressing: true);
        return hasRested || haveManyCome;
    }

    // If it is pressing, only those rest that were not used at all, and that hold something. What awaits its use need not make
    // room for what is coming: the new scene is likely to show both.
    private bool LetRest(double since, double longSince, long room, long coming = 0, bool isPressing = false)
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
        foreach (var asset in assets.OrderBy(asset => isPressing && asset.AwaitsUse).ThenBy(asset => asset.LastUsed))
        {
            var (own, needed) = (asset.Bytes, asset.AwaitsUse ? held : held + coming);
            if ((own > 0 ? needed <= room : isPressing) || (isPressing && asset.LastUsed > since)
                || !asset.Rest(since, longSince))
                continue;
            hasRested = true;
            held -= own - asset.Bytes;
        }

        return hasRested;
    }
}
