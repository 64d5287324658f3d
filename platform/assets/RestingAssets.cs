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

    public RestingAssets()
    {
        if (!Stage.Current.DecodesAhead)
            return;
        Stage.Current.On(FramePhase.PreRender, Look);
    }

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
        if (lastLook == 0)
            NativeHeap.SeparateLargeBlocks();
        lastLook = now;
        var rested = 0;
        lock (watched)
        {
            watched.RemoveAll(reference => !reference.TryGetTarget(out _));
            foreach (var reference in watched)
            {
                if (reference.TryGetTarget(out var asset) && asset.Rest(now - Patience, now - LongPatience))
                    rested++;
            }
        }

        // What the collector freed leaves holes too.
        if (rested > 0 || collections != GC.CollectionCount(2))
            Task.Run(NativeHeap.Trim);
        collections = GC.CollectionCount(2);
    }
}
