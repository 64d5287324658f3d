/*
 * Loads the map for the spire's current asset id, hands the camera and the map's bounds to the
 * camera controller, and announces new mystery chests. LoadMap runs at the start, on
 * SpireMapUpdatedSignal and when the game state becomes Spire, so the map follows the level.
 * AnnounceChest runs as a routine, since it may have to wait for windows to close.
 */
using Tessary.Client.Core.Content.Assets;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.City.Views.Blimps;
using Tessary.Client.Game.Hud;
using Tessary.Client.Game.Resources.Infos;
using Tessary.Client.Game.Social.Rankings;

namespace Tessary.Client.Game.Spire.Map;

/// <summary>Shows the map of the spire's current level, and sets up the camera.</summary>
public sealed class SpireMapMediator : SceneObjectWithSignalSubscriber
{
    private const int MysteryChestBlimpUiOrder = 6000;

    [Wired] private readonly Camera spireCamera = null!;
    [Wired] private readonly MapRenderer mapRenderer = null!;

    [Inject] private readonly ISpireDataProvider spire = null!;
    [Inject] private readonly IAllAssetsProvider assets = null!;
    [Inject] private readonly ShowResourcesBlimpCommand showBlimp = null!;
    [Inject] private readonly IDialogModelDataProvider dialogs = null!;
    [Inject] private readonly GetSpireRankingCommand getRanking = null!;

    protected override void OnStart()
    {
        LoadMap();
        // The ranking is requested only here, not with each reload of the map.
        getRanking.Execute();
    }

    [Inject]
    private void Initialize(
        ISpireCameraController cameraController, SpireMapUpdatedSignal mapUpdated, GameStateChangedSignal stateChanged,
        NewSpireMysteryChestSpawnedSignal chestSpawned)
    {
        cameraController.SetCamera(spireCamera);
        cameraController.SetBounds(mapRenderer.Bounds);
        Subscribe(mapUpdated, LoadMap);
        Subscribe(stateChanged, state =>
        {
            if (state == GameStateId.Spire)
                LoadMap();
        });
        Subscribe(chestSpawned, () => StartRoutine(AnnounceChest()));
    }

    /// <summary>
    /// The asset id is read anew on each call and picks the level's map from a bundle that all
    /// levels share.
    /// </summary>
    private void LoadMap() => mapRenderer.LoadMap(SpireConstants.MapBundle, prefix: spire.GetAssetId());

    private IEnumerator AnnounceChest()
    {
        // Holds the message back until no dialog is open. Each chest that spawns starts its own
        // routine, so several messages can be waiting at once.
        while (dialogs.HasOpenDialogs)
            yield return null;
        var icon = assets.GetUISprite(SpireConstants.MysteryChestButtonIcon, SpireConstants.MysteryChestBundle);
        var row = new ResourceInfo(icon, "", this._("SPIRE|A Mystery Chest appeared!"), Color.White);
        showBlimp.Execute(
            new ScreenSpaceResourcesBlimp(Vector2.Zero, [row], MysteryChestBlimpUiOrder, IsUsingAnchoredPosition: true));
    }
}
