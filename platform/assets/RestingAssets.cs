namespace Tessary.Platform.Assets;

/// <summary>
/// Lets assets rest, which means that they free memory they have not used for a while. When many new assets are loaded at the
/// same time, as for a new scene, older assets free their memory immediately, even before the new ones are ready.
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
    private bool hasStarted, hadStarted;

    public RestingAssets() => Stage.Current.On(FramePhase.PreRender, Look);

    /// <summary>
    /// How many bytes all assets together may hold. Above this, assets that are not in use have to free memory.
    /// </summary>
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

        // Assets on the screen were last used in the previous frame, because this frame has not been drawn yet. `lastFrame` still
        // holds the time of the previous frame.
        var hasFreedMemory = now - lastArrival < Arrival && MakeRoom(lastFrame);
        lastFrame = now;
        var tidies = Stage.Current.DecodesAhead;
        if (now - lastLook >= Patience / 5)
        {
            hasStarted = true;
            lastLook = now;
            hasFreedMemory |= LetRest(now - Patience, now - LongPatience, Budget);

            // A full garbage collection may have freed native memory too, such as the pixels of unused pictures.
            hasFreedMemory |= collections != GC.CollectionCount(2);
            collections = GC.CollectionCount(2);
        }

        // From now on, large blocks of memory return to the system when they are freed. While the program is still starting, this
        // would gain nothing, because most freed memory is soon needed again.
        if (hasStarted && !hadStarted && tidies)
            NativeHeap.SeparateLargeBlocks();
        hadStarted = hasStarted;
        if (hasFreedMemory && tidies)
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

        // Decoding many pictures together, as for a new city, needs much temporary memory. Once all of them are decoded, the
        // caller gives this memory back to the system.
        var haveManyCome = coming == 0 && mostComing > Budget / 2;
        mostComing = coming == 0 ? 0 : Math.Max(coming, mostComing);
        hasStarted |= haveManyCome;
        var hasRested = held + coming > BudgetWhileLoading && LetRest(
            lastShown - LeastPatience, lastShown - LongPatience, BudgetWhileLoading, coming, isUrgent: true);
        return hasRested || haveManyCome;
    }

    // Lets assets free memory that was last used before `since`, beginning with the least recently used asset, until all assets
    // fit the budget. `coming` counts the bytes that are still being loaded. `isUrgent` means that new assets need memory
    // immediately.
    private bool LetRest(double since, double longSince, long budget, long coming = 0, bool isUrgent = false)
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
        foreach (var asset in assets.OrderBy(asset => isUrgent && asset.AwaitsUse).ThenBy(asset => asset.LastUsed))
        {
            var own = asset.Bytes;
            // An asset that was loaded in advance is not freed for assets that are still being loaded. The new scene probably
            // needs both.
            var needed = asset.AwaitsUse ? held : held + coming;
            if ((own > 0 ? needed <= budget : isUrgent) || (isUrgent && asset.LastUsed > since)
                || !asset.Rest(since, longSince))
                continue;
            hasRested = true;
            held -= own - asset.Bytes;
        }

        return hasRested;
    }
}
