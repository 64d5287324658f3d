/*
 * Names the kinds of manifest; AssetManifestModel stores these names as keys, so renaming one
 * drops its remembered version.
 */
namespace Tessary.Client.Core.Content.Manifests;

public enum ManifestType
{
    MainAssets,
    Offers,
}
