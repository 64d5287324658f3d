using Tessary.Platform.Devices;

namespace Tessary.Platform.Assets;

/// <summary>
/// Lets assets rest that have not been used for a while. When many new ones come at once, as with a new scene, the older ones
/// make room at once, even for assets that are still being read.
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

    /// <summary>How many bytes the assets may hold together before any has to rest.</summary>
    public long Budget { get; set; } = 112 << 20;

    private long BudgetWhileLoading => Budget / 2 * 3;

    public void Watch(IRestingAsset asset)
    {
        lock (watched)
            watched.Add(new WeakReference<IRestingAsset>(asset));
        lastArrival = time.FrameStart;
    }

    private void Look()
    {
        var now = time.FrameStart;

        // Measures from the last frame: the assets that it showed are in use, however long it took.
        var hasHoles = now - lastArrival < Arrival && MakeRoom(lastFrame);
        lastFrame = now;
        var tidies = Stage.Current.DecodesAhead;
        if (now - lastLook >= Patience / 5)
        {
            isSettled = true;
            lastLook = now;
            hasHoles |= LetRest(now - Patience, now - LongPatience, Budget);

            // Objects that the garbage collector has freed leave holes too.
            hasHoles |= collections != GC.CollectionCount(2);
            collections = GC.CollectionCount(2);
        }

        // Waits until the start is over, because until then most freed memory is soon taken again.
        if (isSettled && !wasSettled && tidies)
            NativeHeap.SeparateLargeBlocks();
        wasSettled = isSettled;
        if (hasHoles && tidies)
            Task.Run(NativeHeap.Trim);
    }

    private bool MakeRoom(double lastShown)
    {
        var held = 0L;
        var coming = 0L;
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

        // Many pictures have just been decoded, as when a city appears. That leaves large holes, and nothing as large follows in
        // a start.
        var haveManyCome = coming == 0 && mostComing > Budget / 2;
        mostComing = coming == 0 ? 0 : Math.Max(coming, mostComing);
        isSettled |= haveManyCome;
        var hasRested = held + coming > BudgetWhileLoading && LetRest(
            lastShown - LeastPatience, lastShown - LongPatience, BudgetWhileLoading, coming, isPressing: true);
        return hasRested || haveManyCome;
    }

    // Lets assets rest, the least recently used first, until the others fit the budget. If memory is needed at once, spares those
    // that hold nothing or were used since the given time. Assets that await their first use need not make room for coming ones:
    // the new scene is likely to show both.
    private bool LetRest(double since, double longSince, long budget, long coming = 0, bool isPressing = false)
    {
        var held = 0L;
        var assets = new List<IRestingAsset>();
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
            var own = asset.Bytes;
            var needed = asset.AwaitsUse ? held : held + coming;
            if ((own > 0 ? needed <= budget : isPressing) || (isPressing && asset.LastUsed > since)
                || !asset.Rest(since, longSince))
                continue;
            hasRested = true;
            held -= own - asset.Bytes;
        }

        return hasRested;
    }
}
