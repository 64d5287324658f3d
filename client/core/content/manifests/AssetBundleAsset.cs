namespace Tessary.Client.Core.Content.Manifests;

public sealed class AssetBundleAsset
{
    public string referenceName = "";

    /// <summary>
    /// The asset's path in the bundle, without the top folder and the extension, such as "ui/logo" for the file
    /// "sprites/ui/logo.webp".
    /// </summary>
    public string pathInsideBundle = "";
}
