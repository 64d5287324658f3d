namespace Tessary.Platform.Drawing;

/// <summary>
/// A cache of copies that are quicker to draw than their originals, such as sprites that are already scaled. <see cref="Forget"/>
/// frees the copies that have not been drawn lately.
/// </summary>
internal sealed class KeptCopies<TKey, TPicture> where TKey : notnull where TPicture : class, IDisposable
{
    private readonly Dictionary<TKey, Copy> copies = [];

    public int Count => copies.Count;

    /// <summary>The total number of pixels in all kept textures.</summary>
    public int Pixels { get; private set; }

    /// <summary>The number of the last frame in which any copy was drawn.</summary>
    public int LastFrame { get; private set; }

    /// <param name="key">The original picture, and everything that decides how its copy looks, such as the scale.</param>
    /// <param name="frame">The number of the current frame, which is stored as the copy's last use.</param>
    public Copy? Find(TKey key, int frame)
    {
        LastFrame = frame;
        if (copies.TryGetValue(key, out var copy))
            copy.LastFrame = frame;
        return copy;
    }

    /// <param name="key">The original picture, and everything that decides how its copy looks, such as the scale.</param>
    /// <param name="picture">The copy.</param>
    /// <param name="frame">The number of the current frame, which is stored as the copy's last use.</param>
    public void Keep(TKey key, TPicture picture, int frame)
    {
        copies[key] = new Copy(picture) { LastFrame = frame };
        Pixels += PixelsOf(picture);
    }

    /// <summary>Call this when a picture is first drawn. Only a picture that is drawn again is worth a copy.</summary>
    public void NoteOriginal(TKey key, int frame) => copies[key] = new Copy(null) { LastFrame = frame };

    /// <summary>Frees the copies that were not drawn lately. By default, frees all copies.</summary>
    /// <param name="before">The number of a frame. Copies that were drawn in this frame or in a later one stay.</param>
    public void Forget(int before = int.MaxValue)
    {
        foreach (var (key, copy) in copies)
        {
            if (copy.LastFrame >= before)
                continue;
            Pixels -= PixelsOf(copy.Picture);
            copy.Picture?.Dispose();
            copies.Remove(key);
        }
    }

    private static int PixelsOf(TPicture? picture) => picture is Texture texture ? texture.Width * texture.Height : 0;

    public sealed class Copy(TPicture? picture)
    {
        public TPicture? Picture { get; } = picture;

        public int LastFrame { get; set; }
    }
}
