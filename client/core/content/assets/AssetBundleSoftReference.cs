namespace Tessary.Client.Core.Content.Assets;

/// <summary>
/// Names an asset in a bundle without loading it, for use in settings and templates. Use <see cref="IAllAssetsProvider"/> to load
/// the asset.
/// </summary>
public class AssetBundleSoftReference
{
    public string AssetPath { get; set; } = "";

    public string BundleName { get; set; } = "";

    public string Tag { get; set; } = "";

    public string Variant { get; set; } = "";

    public virtual Type? RepresentedType => null;
}

public class AssetBundleSoftReference<T> : AssetBundleSoftReference where T : class
{
    public override Type RepresentedType => typeof(T);
}

public sealed class AssetBundleAudioSoftReference : AssetBundleSoftReference<Sound>;

public sealed class AssetBundleSpriteSoftReference : AssetBundleSoftReference<Sprite>;

public sealed class AssetBundleTemplateSoftReference : AssetBundleSoftReference<Template>;
