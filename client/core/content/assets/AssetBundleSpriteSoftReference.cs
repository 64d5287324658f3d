/*
 * Ties a soft reference to `Sprite`, which `RepresentedType` then reports.
 */
namespace Tessary.Client.Core.Content.Assets;

public sealed class AssetBundleSpriteSoftReference : AssetBundleSoftReference<Sprite>;
