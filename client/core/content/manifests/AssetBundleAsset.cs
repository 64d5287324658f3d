namespace Tessary.Client.Core.Content.Manifests;

public sealed class AssetBundleAsset
{
    public string referenceName = "";

    /// <summary>
    /// The path for <see cref="AssetLibrary"/>, such as "events/garden" for the file "sprites/events/garden.png".
    /// </summary>
    public string pathInsideBundle = "";
}
