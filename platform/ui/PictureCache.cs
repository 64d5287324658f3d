namespace Tessary.Platform.Ui;

/// <summary>
/// Keeps the pictures of cached graphics. Over its budget it drops all that are not on the screen. Large pictures are dropped
/// soon after they leave the screen: few are shown again, and the next screen needs their memory.
/// </summary>
internal sealed class PictureCache : IDisposable
{
    private const long Budget = 64 << 20;

    // From this size on a picture counts as large. It has half a million pixels.
    private const long LargeBytes = 2 << 20;

    // In seconds.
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
        /// <summary>The number of the frame.</summary>
        public int LastUsed { get; set; }

        /// <summary>When the picture was last found to be in use.</summary>
        public double SeenAt { get; set; }
    }
}
