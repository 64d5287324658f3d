namespace Tessary.Client.Core.Frame.Entry;

/// <summary>The folders for downloaded files, all inside the stage's data folder.</summary>
public static class DataFolders
{
    private const string AssetsName = "assets";
    private const string StaticDataName = "StaticData";

    public static string Assets => Path.Combine(Stage.Current.DataFolder, AssetsName);

    public static string StaticData => Path.Combine(Stage.Current.DataFolder, StaticDataName);

    /// <summary>
    /// The game's own cache folder. In the system's shared cache folder, a folder named "assets" could belong to another program.
    /// </summary>
    public static string TemporaryCache => Path.Combine(Stage.Current.DataFolder, "cache");

    /// <summary>
    /// The folder that older versions used in place of <see cref="Assets"/>. On a desktop, both are the same folder.
    /// </summary>
    public static string OldAssets =>
        BuildDefines.IsAndroid || BuildDefines.IsIOS ? Path.Combine(TemporaryCache, AssetsName) : Assets;

    public static string OldStaticData => Path.Combine(TemporaryCache, StaticDataName);
}
