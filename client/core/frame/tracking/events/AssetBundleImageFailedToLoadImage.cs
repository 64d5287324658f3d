namespace Tessary.Client.Core.Frame.Tracking.Events;

/// <summary>A bundled image component could not load its sprite.</summary>
public sealed class AssetBundleImageFailedToLoadImage(string assetBundleImageSpritePath)
    : CustomEvent("AssetBundleImageFailedToLoadImage", ("Image Path", assetBundleImageSpritePath));
