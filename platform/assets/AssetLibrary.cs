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
/// Searched for what the source lacks. So a bundle's templates can use the styles and sprites that ship with the program.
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

    /// <summary>The asset, always the same instance; null if there is none, or, after one log line, if it is damaged.</summary>
    public T? Load<T>(string path) where T : class, IAsset<T> => Keep(path, T.Load) ?? fallback?.Load<T>(path);

    /// <summary>
    /// The record described by <c>settings/path.xml</c>, written like a record in a template; null if there is none.
    /// </summary>
    public T? LoadSettings<T>(string path) where T : class =>
        Keep(path, SettingsFile.Read<T>, isSettings: true) ?? fallback?.LoadSettings<T>(path);

    /// <summary>A file of the source as UTF-8 text, by its whole path.</summary>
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

    /// <summary>Forgets all assets and disposes those that hold memory of their own.</summary>
    public void Dispose()
    {
        lock (known)
        {
            foreach (var asset in known.Values.OfType<IDisposable>())
                asset.Dispose();
            known.Clear();
        }
    }

    // `isSettings` is part of the key, because loading an asset may read settings of the same type and path.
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

    // A method of its own, so that no local variable keeps an asset alive.
    [MethodImpl(MethodImplOptions.NoInlining)]
    private Dictionary<(Type Kind, string Path, bool IsSettings), WeakReference> Loosen()
    {
        var loosened = known.ToDictionary(entry => entry.Key, entry => new WeakReference(entry.Value));
        known.Clear();
        return loosened;
    }
}
