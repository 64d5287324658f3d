namespace Tessary.Platform.Ui;

/// <summary>Keeps the pictures of cached graphics. Over its budget it drops all that were not on the screen just now.</summary>
internal sealed class PictureCache : IDisposable
{
    private const long Budget = 64 << 20;

    // In seconds.
    private const double Patience = 15;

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
            DropUnusedSince(time.Frame - 1);
        bytes += BytesOf(texture);
        return entries[key] = new Entry(key, texture);
    }

    public void Dispose() => DropUnusedSince(int.MaxValue);

    private static long BytesOf(Texture texture) => 4L * texture.Width * texture.Height;

    private void Look()
    {
        if (time.FrameStart - lastLook < Patience)
            return;
        DropUnusedSince(frameOfLastLook);
        (lastLook, frameOfLastLook) = (time.FrameStart, time.Frame);
    }

    private void DropUnusedSince(int frame)
    {
        foreach (var (key, entry) in entries)
        {
            if (entry.LastUsed >= frame)
                continue;
            bytes -= BytesOf(entry.Texture);
            entry.Texture.Dispose();
            entries.Remove(key);
        }
    }

    public readonly record struct Key(Type Kind, object Look, Vector2 Size, float Scale);

    public sealed record Entry(Key Key, Texture Texture)
    {
        public int LastUsed { get; set; }
    }
}
