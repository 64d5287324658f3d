using Tessary.Client.Core.Content.Assets;
using Tessary.Client.Core.Frame.Tracking.Events;

namespace Tessary.Client.Engine.Ui.Images;

/// <summary>The current theme of the game's pictures, such as the theme of a running event.</summary>
public interface ICurrentTheme
{
    /// <summary>The tag that marks the theme's pictures in the asset bundles, or null while there is no theme.</summary>
    string? Tag { get; }
}

/// <summary>An image that loads its sprite from an asset bundle when it starts, unless a sprite was set before.</summary>
public sealed class AssetBundleImage : Image
{
    /// <summary>Whether the picture depends on the event that is running in the game.</summary>
    [Wired] private readonly bool isCurrencyEventAsset = true;

    /// <summary>Whether to hide the node if the sprite is missing, instead of reporting an error.</summary>
    [Wired] private readonly bool isOptional;
    [Wired] private readonly string assetName = "", bundleName = "", assetbundleTag = "";

    private IAllAssetsProvider? allAssetsProvider;
    private ICurrentTheme? theme;
    private bool didSetInitialSprite;

    /// <summary>The image's sprite. Once this property was set, even to null, the image does not load a sprite itself.</summary>
    public new Sprite? Sprite
    {
        get => base.Sprite;
        set
        {
            didSetInitialSprite = true;
            base.Sprite = value;
        }
    }

    private string AssetBundleSprite => $"{bundleName}/{assetName}";

    /// <summary>Loads the sprite now, for a caller that needs it before the image starts.</summary>
    public void SetInitialSprite()
    {
        if (!didSetInitialSprite && base.Sprite is null)
            Sprite = LoadSprite();
    }

    protected override void OnStart() => SetInitialSprite();

    [Inject]
    private void Initialize(IAllAssetsProvider assets, ICurrentTheme current)
    {
        allAssetsProvider = assets;
        theme = current;
    }

    private Sprite? LoadSprite()
    {
        if (allAssetsProvider is null)
        {
            ErrorTracking.RecordException(
                "AssetProviderNullReferenceException",
                $"allAssetsProvider was null when attempting to load asset bundle image: {AssetBundleSprite}");
            return null;
        }

        var eventTag = isCurrencyEventAsset ? theme?.Tag : null;
        if (allAssetsProvider.GetUISprite(assetName, bundleName, eventTag ?? assetbundleTag) is { } sprite)
            return sprite;
        if (isOptional)
        {
            Node.SetActive(false);
            return null;
        }

        EventTracking.LogCustomEvent(new AssetBundleImageFailedToLoadImage(AssetBundleSprite));
        ErrorTracking.RecordException(
            "AssetBundleImageFailedToLoadImage", $"Failed to load image \"{AssetBundleSprite}\" on \"{Node}\".");
        return null;
    }
}
