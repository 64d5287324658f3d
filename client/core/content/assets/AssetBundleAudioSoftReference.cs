/*
 * Ties a soft reference to `Sound`, which `RepresentedType` then reports.
 */
namespace Tessary.Client.Core.Content.Assets;

public sealed class AssetBundleAudioSoftReference : AssetBundleSoftReference<Sound>;
