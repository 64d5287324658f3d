/*
 * Ties a soft reference to `Template`, which `RepresentedType` then reports.
 */
namespace Tessary.Client.Core.Content.Assets;

public sealed class AssetBundleTemplateSoftReference : AssetBundleSoftReference<Template>;
