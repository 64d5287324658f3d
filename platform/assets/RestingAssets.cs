using Tessary.Platform.Devices;

namespace Tessary.Platform.Assets;

/// <summary>Lets assets rest that have not been used for a while.</summary>
internal sealed class RestingAssets
{
    // In seconds.
    private const double Patience = 15, LongPatience = 60;

    private readonly FrameTime time = Stage.Current.Time;
    private readonly List<WeakReference<IRestingAsset>> watched = [];
    private double lastLook;
    private int collections;

    public RestingAssets() => Stage.Current.On(FramePhase.PreRender, Look);

    /// <summary>How many bytes they may hold before any has to rest.</summary>
    public long Room { get; set; } = 128 << 20;

    public void Watch(IRestingAsset asset)
    {
        lock (watched)
            watched.Add(new WeakReference<IRestingAsset>(asset));
    }

    private void Look()
    {
        var now = time.FrameStart;
        if (now - lastLook < Patience / 5)
            return;
        // While the program starts, much is freed just to be taken again.
        var tidies = Stage.Current.DecodesAhead;
        if (lastLook == 0 && tidies)
            NativeHeap.SeparateLargeBlocks();
        lastLook = now;
        var rested = LetRest(now);

        // What the collector freed leaves holes too.
        if (tidies && (rested || collections != GC.CollectionCount(2)))
            Task.Run(NativeHeap.Trim);
        collections = GC.CollectionCount(2);
    }

    private bool LetRest(double now)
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
            if ((own > 0 && held <= Room) || !asset.Rest(now - Patience, now - LongPatience))
                continue;
            hasRested = true;
            held -= own - asset.Bytes;
        }

        return hasRested;
    }
}
