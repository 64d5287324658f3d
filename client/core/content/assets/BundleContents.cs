namespace Tessary.Client.Core.Content.Assets;

/// <summary>Loads an asset or a settings record from a bundle, depending on the requested type.</summary>
internal static class BundleContents
{
    /// <param name="name">Chooses the sprite, if the path is a folder with several sprites.</param>
    public static T? Load<T>(AssetLibrary library, string path, string name) where T : class =>
        Kind<T>.Load(library, path) ?? (typeof(T) == typeof(Sprite) ? FromFolder(library, path, name) as T : null);

    private static Sprite? FromFolder(AssetLibrary library, string folder, string name)
    {
        var paths = Sprite.PathsIn(library, folder);
        var chosen = paths is [var only] ? only : paths.Find(path => Path.GetFileName(path) == name);
        return chosen is null ? null : library.Load<Sprite>(chosen);
    }

    // Chooses between the library's methods for assets and for settings records. This takes reflection, because both methods
    // restrict their type parameter, while this class accepts every `T`.
    private static class Kind<T> where T : class
    {
        public static readonly Func<AssetLibrary, string, T?> Load = typeof(AssetLibrary)
            .GetMethod(IsAsset ? nameof(AssetLibrary.Load) : nameof(AssetLibrary.LoadSettings))!
            .MakeGenericMethod(typeof(T))
            .CreateDelegate<Func<AssetLibrary, string, T?>>();

        private static bool IsAsset =>
            typeof(T).GetInterfaces()
                .Any(contract => contract.IsGenericType && contract.GetGenericTypeDefinition() == typeof(IAsset<>));
    }
}
