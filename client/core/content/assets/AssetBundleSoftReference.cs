namespace Tessary.Client.Core.Content.Assets;

/// <summary>
/// Names an asset in a bundle, for settings and templates; <see cref="IAllAssetsProvider"/> loads it when asked.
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
