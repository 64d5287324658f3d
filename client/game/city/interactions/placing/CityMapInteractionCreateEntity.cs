using Tessary.Client.Engine.Cameras;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Grid;
using Tessary.Client.Game.City.Modes;
using Tessary.Client.Game.City.Streets;
using Tessary.Client.Game.Hud.Sounds;
using Tessary.Client.Game.Shop.Offers;
using Tessary.Client.Game.Shop.Premium;

namespace Tessary.Client.Game.City.Interactions.Placing;

/// <summary>The mode for placing a new building. The player moves a preview into place and confirms the position.</summary>
public class CityMapInteractionCreateEntity : AbstractCityMapInteractionMoveEntity
{
    private const float CAMERA_ANIMATION_TIME = 0.7f;

    [Inject] private readonly CityMapCreateEntityCommand create = null!;
    [Inject] private readonly CityMapCreateEntityForPremiumCommand createForPremium = null!;
    [Inject] private readonly IGoodsPremiumCostCalculator premiumCosts = null!;
    [Inject] private readonly IPremiumHandler premium = null!;
    [Inject] private readonly MoveCityCameraSignal.Trigger moveCamera = null!;
    [Inject] private readonly CityBottomViewController bottomBar = null!;
    [Inject] private readonly StreetBuildChecker streetBuildChecker = null!;
    [Inject] private readonly ShopOffersExpiredSignal offerExpired = null!;

    private DelayedCall? spawnEntityDelayedCall;
    private int agreedPremium;

    /// <summary>The preview of the building that the player is placing. Null while this mode is not active.</summary>
    public ICityEntity? PlacementEntity { get; private set; }

    [field: Inject]
    protected RemoveCityEntityViewSignal.Trigger RemoveView { get; private set; } = null!;

    protected virtual CityActionState<ICityEntity?, ICityEntityConfig?> StreetPlacementState => CityActionState.PLACE_STREET;

    protected virtual bool ShouldMoveCameraToPlacementEntity => true;

    public override void Enter(ICityEntity? entity, ICityEntityConfig? config)
    {
        agreedPremium = premium.Agreed;
        DeselectEntity();
        if (config is null)
        {
            ChangeMode.Fire(CityActionState.DEFAULT);
            return;
        }

        var preview = PlacementEntity = new FakeCityEntity(config, GetSpawnPosition());
        if (!City.IsEntityWithinUnlockedAreasAtNewPosition(preview, preview.Position))
            preview.UpdatePosition(City.FindClosestPositionInUnlockedArea(preview));
        Subscribe(offerExpired, OnShopOffersExpired);
        bottomBar.ShowConfirmationBottomMenu(() => OnApprove(preview), Cancel);
        UpdateSelectedEntityGridPosition();
        if (!ShouldMoveCameraToPlacementEntity)
        {
            SpawnEntity(preview);
            return;
        }

        moveCamera.Fire(CityGridProjectionHelper.GetInhabitantCenterPositionForCell(preview.Position), CAMERA_ANIMATION_TIME);
        spawnEntityDelayedCall = GameClock.DelayCall(() => SpawnEntity(preview), CAMERA_ANIMATION_TIME);
    }

    public override void Exit()
    {
        GameClock.RemoveDelayedCall(spawnEntityDelayedCall);
        bottomBar.HideConfirmationBottomMenu();
        base.Exit();
        if (PlacementEntity is { } preview)
            RemoveView.Fire(preview);
        PlacementEntity = null;
    }

    public override void Destroy()
    {
        GameClock.RemoveDelayedCall(spawnEntityDelayedCall);
        base.Destroy();
    }

    public override void HandleJustReleased(ICityEntity? entity)
    {
        if (SelectedEntity is { } preview && preview != PressedEntity && CanDrag(preview) && !HasPanned())
            BringToPointer(preview);
        base.HandleJustReleased(entity);
    }

    public void MovePlacementEntityToPosition(GridPosition position)
    {
        PlacementEntity?.UpdatePosition(position);
        UpdateSelectedEntityGridPosition();
        if (IsFloating && PlacementEntity is { } preview)
            EntityUpdated.Fire(preview, false);
    }

    protected override void UpdateSelectedEntityGridPosition()
    {
        base.UpdateSelectedEntityGridPosition();
        if (PlacementEntity is { } preview)
            bottomBar.EnableApproveConfirmationBottomMenu(HasValidPosition(preview));
    }

    protected override bool HasValidPosition(ICityEntity entity) =>
        entity.IsStreet() && City.GetEntityAtGridPosition(entity.Position) is { } existing
            ? streetBuildChecker.ValidateTile(entity.CityEntityConfig, entity.Position, existing)
            : !City.IsAnyEntityOverlappingWith(entity) && City.IsEntityWithinUnlockedAreasAtNewPosition(entity, entity.Position);

    protected virtual GridPosition GetSpawnPosition() =>
        CityGridProjectionHelper.GetGridPositionForMousePositionOnPlane(
            Stage.Current.ScreenSize / 2, Camera.GetDepthSortedCameras());

    /// <summary>Returns an action that places the building. If the server refuses, the action may run again.</summary>
    protected virtual Action GetPlacing(ICityEntityConfig config, GridPosition position) => () =>
    {
        if (premiumCosts.GetPremiumForMissingResourcesWithoutCoinsOrResources(config) > 0)
            createForPremium.Execute(config, position);
        else
            create.Execute(config, position);
    };

    private void SpawnEntity(ICityEntity preview)
    {
        EntityUpdated.Fire(preview, false);
        base.Enter(preview, preview.CityEntityConfig);
        StartFloating(preview);
    }

    // Leaves the mode when an offer ends, because the price that the player was shown is no longer valid.
    private void OnShopOffersExpired(IOffer offer)
    {
        if (offer.IsValueManipulationOffer())
            Cancel();
    }

    private void OnApprove(ICityEntity preview)
    {
        if (!HasValidPosition(preview))
            return;
        if (preview.IsStreet())
        {
            ChangeMode.Fire(StreetPlacementState, preview, preview.CityEntityConfig);
            return;
        }

        premium.SpendAgreed(agreedPremium, GetPlacing(preview.CityEntityConfig, preview.Position));
        ChangeMode.Fire(CityActionState.DEFAULT);
        PlaySound.Execute(ButtonClickType.BUILDING_PLACED);
    }
}
