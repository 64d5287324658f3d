/*
 * Chooses both halves of the background when the component starts and again at each
 * LoadingBackgroundUpdatedSignal. Once the assets are ready, an empty event tag leads to the
 * picture pool of the player's race. In the other cases, or if the pool yields nothing, the
 * pictures are looked up by name in the event bundle.
 */
using Tessary.Client.Core.Accounts;
using Tessary.Client.Core.Content.Assets;

namespace Tessary.Client.Core.Frame.LoadingScreen;

/// <summary>
/// Covers the default picture of the loading screen with downloaded pictures for the current event or the player's race.
/// </summary>
public sealed class LoadingScreenMediator : SceneObjectWithSignalSubscriber
{
    /// <summary>At every login to a game server, the type of the running event is stored under this key.</summary>
    public const string PLAYERPREFS_CURRENTEVENT_KEY = "CURRENTLY_RUNNING_EVENT_TAG_FOR_LOADING_SCREEN";

    private const string LOADING_SCREEN_POOL_SETUP_NAME = "LoadingScreenPoolSetup";
    private const string LEFT_BACKGROUND_NAME = "ui_background_loading_a";
    private const string RIGHT_BACKGROUND_NAME = "ui_background_loading_b";
    private const string PictureBundle = "eventimages", PoolBundle = "eventimages_pool";

    [Wired] private readonly Image leftBackground = null!, rightBackground = null!;

    private IAllAssetsProvider? assets;
    private IPlayerIdentity ownPlayer = null!;

    protected override void OnStart() => UpdateLoadingBackgrounds();

    private void UpdateLoadingBackgrounds()
    {
        // Until Initialize has run, ownPlayer is not set either, so nothing can be looked up.
        if (assets is null)
            return;
        var isReady = assets.AreAllProvidersInitialized() && assets.AreAllRequiredAssetsAvailable();
        var tag = isReady ? PlayerPrefsHelper.GetString(PLAYERPREFS_CURRENTEVENT_KEY) : "";
        // NextOfPool moves the pool on by one picture, so it comes last in the condition: a stored
        // event tag or assets that are not ready must not use up a turn.
        if (isReady && tag == "" && NextOfPool(assets) is { } pooled)
            Show(pooled.Left, pooled.Right);
        else
            Show(Picture(assets, LEFT_BACKGROUND_NAME, tag), Picture(assets, RIGHT_BACKGROUND_NAME, tag));
    }

    // Returns null without reporting an error, because not every world offers these pictures.
    private static Sprite? Picture(IAllAssetsProvider from, string name, string tag) =>
        from.IsAssetInManifest(name, PictureBundle, tag) || from.IsAssetInManifest(name, PictureBundle)
            ? from.GetUISprite(name, PictureBundle, tag)
            : null;

    /// <summary>
    /// Null if the manifest lacks the setup, the race has no pool, or GetNext returns null, for
    /// example when it is the default picture's turn.
    /// </summary>
    private LoadingScreenPool.Sprites? NextOfPool(IAllAssetsProvider from) =>
        from.IsAssetInManifest(LOADING_SCREEN_POOL_SETUP_NAME, PoolBundle)
            ? from.GetAsset<LoadingScreenPoolSetup>(LOADING_SCREEN_POOL_SETUP_NAME, PoolBundle)
                ?.GetPoolForRace(ownPlayer.Race)?.GetNext()
            : null;

    /// <summary>
    /// Changes both halves or neither, so that halves of different pictures never meet. If one is
    /// null, whatever was visible before stays.
    /// </summary>
    private void Show(Sprite? left, Sprite? right)
    {
        if (left is null || right is null)
            return;
        (leftBackground.Sprite, rightBackground.Sprite) = (left, right);
        leftBackground.Node.SetActive(true);
        rightBackground.Node.SetActive(true);
    }

    [Inject]
    private void Initialize(
        IAllAssetsProvider allAssets, IPlayerIdentity player, LoadingBackgroundUpdatedSignal updated)
    {
        assets = allAssets;
        ownPlayer = player;
        // Comes after the assignments, so that the handler finds both fields set.
        Subscribe(updated, UpdateLoadingBackgrounds);
    }
}
