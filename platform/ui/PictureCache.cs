namespace Tessary.Platform.Ui;

/// <summary>
/// Keeps the painted pictures of cached graphics and images, for a while even after they have left the screen. If the pictures
/// take up more memory than the budget, all pictures that are not on the screen are dropped.
/// </summary>
internal sealed class PictureCache : IDisposable
{
    private const long Budget = 64 << 20;

    // Pictures of at least this size are dropped soon after they leave the screen. Few of them are shown again, and the next
    // screen needs the memory.
    private const long LargeBytes = 2 << 20;

    // In seconds: how long smaller pictures are kept after they have left the screen, and the time between two checks.
    private const double Patience = 15, BetweenLooks = 0.5;

    private readonly FrameTime time = Stage.Current.Time;
    private readonly Dictionary<Key, Entry> entries = [];
    private long bytes;
    private double lastLook;
    private int frameOfLastLook;

    public PictureCache()
    {
        if (Stage.Current.DecodesAhead)
            Stage.Current.On(FramePhase.PreRender, Look);
    }

    public Entry? Find(Key key) => entries.GetValueOrDefault(key);

    public Entry Add(Key key, Texture texture)
    {
        if (bytes > Budget)
        {
            foreach (var entry in entries.Values)
            {
                if (entry.LastUsed < time.Frame - 1)
                    Drop(entry);
            }
        }

        bytes += BytesOf(texture);
        return entries[key] = new Entry(key, texture);
    }

    public void Dispose()
    {
        foreach (var entry in entries.Values)
            Drop(entry);
    }

    private static long BytesOf(Texture texture) => 4L * texture.Width * texture.Height;

    private void Look()
    {
        var now = time.FrameStart;
        if (now - lastLook < BetweenLooks)
            return;
        foreach (var entry in entries.Values)
        {
            if (entry.LastUsed >= frameOfLastLook)
                entry.SeenAt = now;
            else if (now - entry.SeenAt > (BytesOf(entry.Texture) < LargeBytes ? Patience : 0))
                Drop(entry);
        }

        lastLook = now;
        frameOfLastLook = time.Frame;
    }

    private void Drop(Entry entry)
    {
        bytes -= BytesOf(entry.Texture);
        entry.Texture.Dispose();
        entries.Remove(entry.Key);
    }

    public readonly record struct Key(Type Kind, object Look, Vector2 Size, float Scale);

    public sealed record Entry(Key Key, Texture Texture)
    {
        /// <summary>The number of the frame in which the picture was last drawn.</summary>
        public int LastUsed { get; set; }

        /// <summary>The time of the last check at which the picture was still in use.</summary>
        public double SeenAt { get; set; }
    }
}
