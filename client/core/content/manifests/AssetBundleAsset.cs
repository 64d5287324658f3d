namespace Tessary.Client.Core.Content.Manifests;

public sealed class AssetBundleAsset
{
    public string referenceName = "";

    /// <summary>
    /// The path for <see cref="AssetLibrary"/>, such as "ui/logo" for the file "sprites/ui/logo.webp".
    /// </summary>
    public string pathInsideBundle = "";
}
