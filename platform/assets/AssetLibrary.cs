using System.Runtime.CompilerServices;
using System.Text;

namespace Tessary.Platform.Assets;

/// <summary>
/// Loads assets from one source and keeps them in memory. The path of an asset has neither the top folder nor the extension: the
/// template "City/Views/Bubble" is the file <c>templates/city/views/Bubble.xml</c>. On disk, folder names are in lower case, and
/// file names keep their capitals. Can be used on any thread.
/// </summary>
/// <param name="source">The files.</param>
/// <param name="fallback">
/// Loads the assets that the source lacks. So the templates in a bundle can use the styles and sprites that ship with the
/// program.
/// </param>
public sealed class AssetLibrary(IContentSource source, AssetLibrary? fallback = null) : IDisposable
{
    // While an asset is being loaded, its entry is a `Lazy`, so that a thread waits only for the asset that it has asked for.
    private readonly Dictionary<(Type Kind, string Path, bool IsSettings), object?> known = [];

    public IContentSource Source => source;

    public AssetLibrary? Fallback => fallback;

    /// <summary>
    /// For a picture's file, returns the file of a second picture to stretch over it, such as a layer of snow, or null. The
    /// second file need not exist. Setting this function affects only pictures that are loaded afterwards. The function is called
    /// on any thread.
    /// </summary>
    public Func<string, string?>? CoverOf
    {
        get => field ?? fallback?.CoverOf;
        set;
    }

    /// <summary>
    /// For a picture's file, returns a map that changes the picture's colours, or null. Setting this function affects only
    /// pictures that are loaded afterwards. The function is called on any thread.
    /// </summary>
    public Func<string, ColorMap?>? ColorsOf
    {
        get => field ?? fallback?.ColorsOf;
        set;
    }

    /// <summary>The file in which an asset of that kind and path is stored.</summary>
    public static string FileOf(string kindFolder, string path, string extension)
    {
        var name = path.LastIndexOf('/') + 1;
        return $"{kindFolder}/{path[..name].ToLowerInvariant()}{path[name..]}{extension}";
    }

    /// <summary>Loads an asset. Later calls return the same instance. Null if the asset is missing or damaged.</summary>
    public T? Load<T>(string path) where T : class, IAsset<T> => Keep(path, T.Load) ?? fallback?.Load<T>(path);

    /// <summary>
    /// Creates an object from <c>settings/path.xml</c>. Later calls return the same instance. Null if the file is missing or
    /// damaged.
    /// </summary>
    public T? LoadSettings<T>(string path) where T : class =>
        Keep(path, SettingsFile.Read<T>, isSettings: true) ?? fallback?.LoadSettings<T>(path);

    /// <summary>
    /// Reads a UTF-8 text file of the source. Needs the whole path, with top folder and extension. Null if the file is missing.
    /// </summary>
    public string? ReadText(string file) =>
        source.Read(file) is { } bytes ? Encoding.UTF8.GetString(bytes).TrimStart('\uFEFF') : null;

    /// <summary>
    /// Frees the assets that no other object refers to, by a full garbage collection. Assets that are still in use stay, and
    /// loading them again returns the same instance.
    /// </summary>
    public void ReleaseUnused()
    {
        lock (known)
        {
            var loosened = Loosen();
            GC.Collect();
            foreach (var (key, reference) in loosened)
            {
                if (reference.Target is { } inUse)
                    known[key] = inUse;
            }
        }
    }

    /// <summary>Disposes and forgets all loaded assets.</summary>
    public void Dispose()
    {
        lock (known)
        {
            foreach (var asset in known.Values.OfType<IDisposable>())
                asset.Dispose();
            known.Clear();
        }
    }

    // Returns the object from `known`, or loads it. An asset's `Load` may call `LoadSettings` with the same type and path.
    // `isSettings` gives the two calls different keys. With the same key, the inner call would fail.
    internal T? Keep<T>(string path, Func<AssetLibrary, string, T?> load, bool isSettings = false) where T : class
    {
        var key = (typeof(T), path, isSettings);
        object? kept;
        lock (known)
        {
            if (!known.TryGetValue(key, out kept))
                known[key] = kept = new Lazy<T?>(() => TryLoad(path, load));
        }

        if (kept is not Lazy<T?> loading)
            return (T?)kept;
        var asset = loading.Value;
        lock (known)
        {
            if (known.GetValueOrDefault(key) == loading)
                known[key] = asset;
        }

        return asset;
    }

    private T? TryLoad<T>(string path, Func<AssetLibrary, string, T?> load) where T : class
    {
        try
        {
            return load(this, path);
        }
        catch (Exception exception)
        {
            ContentMistakes.Report($"The {typeof(T).Name} \"{path}\" cannot be loaded: {exception.Message}");
            return null;
        }
    }

    // This is a separate method, because a local variable in `ReleaseUnused` could keep an asset alive.
    [MethodImpl(MethodImplOptions.NoInlining)]
    private Dictionary<(Type Kind, string Path, bool IsSettings), WeakReference> Loosen()
    {
        var loosened = known.ToDictionary(entry => entry.Key, entry => new WeakReference(entry.Value));
        known.Clear();
        return loosened;
    }
}
