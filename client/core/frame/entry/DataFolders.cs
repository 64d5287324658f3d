namespace Tessary.Client.Core.Frame.Entry;

/// <summary>Where downloads are kept, all inside the stage's data folder.</summary>
public static class DataFolders
{
    private const string AssetsName = "assets";
    private const string StaticDataName = "StaticData";

    public static string Assets => Path.Combine(Stage.Current.DataFolder, AssetsName);

    public static string StaticData => Path.Combine(Stage.Current.DataFolder, StaticDataName);

    /// <summary>The game's own, never the system's shared one, where a folder named "assets" may be somebody else's.</summary>
    public static string TemporaryCache => Path.Combine(Stage.Current.DataFolder, "cache");

    /// <summary>Where older versions kept what is now in <see cref="Assets"/>; on a desktop it never moved.</summary>
    public static string OldAssets =>
        BuildDefines.IsAndroid || BuildDefines.IsIOS ? Path.Combine(TemporaryCache, AssetsName) : Assets;

    public static string OldStaticData => Path.Combine(TemporaryCache, StaticDataName);
}
