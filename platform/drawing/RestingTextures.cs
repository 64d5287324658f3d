using Tessary.Platform.Devices;

namespace Tessary.Platform.Drawing;

/// <summary>Frees the pixels of pictures from files that have not been drawn for a while.</summary>
internal sealed class RestingTextures
{
    private const long Patience = 15_000, LongPatience = 60_000;
    private readonly List<WeakReference<Texture>> watched = [];
    private long lastLook = Environment.TickCount64;
    private int collections;

    public RestingTextures()
    {
        if (!Stage.Current.DecodesAhead)
            return;
        NativeHeap.SeparateLargeBlocks();
        Stage.Current.On(FramePhase.PreRender, Look);
    }

    public void Watch(Texture texture)
    {
        lock (watched)
            watched.Add(new WeakReference<Texture>(texture));
    }

    private void Look()
    {
        var now = Environment.TickCount64;
        if (now - lastLook < Patience / 5)
            return;
        lastLook = now;
        lock (watched)
            watched.RemoveAll(reference => !reference.TryGetTarget(out _));
        var rested = 0;
        foreach (var reference in watched)
        {
            if (reference.TryGetTarget(out var texture) && texture.Rest(now - Patience, now - LongPatience))
                rested++;
        }

        // Pictures that the collector freed leave holes too.
        if (rested > 0 || collections != GC.CollectionCount(2))
            Task.Run(NativeHeap.Trim);
        collections = GC.CollectionCount(2);
    }
}
