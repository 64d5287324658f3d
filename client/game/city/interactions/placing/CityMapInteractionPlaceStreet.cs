using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Grid;
using Tessary.Client.Game.City.Modes;
using Tessary.Client.Game.City.Streets;
using Tessary.Client.Game.Hud.Sounds;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Game.City.Interactions.Placing;

/// <summary>
/// Lets the player draw a chain of streets, cell by cell. Going back to the previous cell removes the last street.
/// </summary>
public class CityMapInteractionPlaceStreet : AbstractCityMapInteraction<ICityEntity?, ICityEntityConfig?>
{
    private const int KILO_THRESHOLD = 10_000, MillionThreshold = 1_000_000;

    // The cells that the player can touch next: neighbours that can take a street, and the previous cell, which undoes the last
    // street.
    private readonly List<GridPosition> possiblePositions = [];

    [Inject] private readonly ScheduleStreetCommand schedule = null!;
    [Inject] private readonly RevertLastScheduledStreetCommand revertLast = null!;
    [Inject] private readonly RevertAllScheduledStreetsCommand revertAll = null!;
    [Inject] private readonly CityMapPlaceScheduledStreetsCommand place = null!;
    [Inject] private readonly PlayButtonSoundCommand playSound = null!;
    [Inject] private readonly IOwnStreetDataProvider streets = null!;
    [Inject] private readonly ICityEntitiesModelDataProvider city = null!;
    [Inject] private readonly IResourceModelDataProvider resources = null!;
    [Inject] private readonly IResourceInfoFactory resourceInfos = null!;
    [Inject] private readonly ISettings settings = null!;
    [Inject] private readonly CityBottomViewController bottomBar = null!;
    [Inject] private readonly StreetBuildChecker streetBuildChecker = null!;

    private Template tileTemplate = null!;
    private ConstructionTilesRenderer? tiles;

    protected ICityEntityConfig EntityConfig { get; private set; } = null!;

    /// <summary>The number of new streets that the player must pay for. Streets from the inventory are free.</summary>
    protected virtual int BoughtCount => streets.GetScheduledStreetCount();

    public void SetStreetsTemplate(Template template) => tileTemplate = template;

    /// <summary>Puts the first street on the entity's cell. The player draws all further streets from this cell.</summary>
    public override void Enter(ICityEntity? entity, ICityEntityConfig? config)
    {
        base.Enter(entity, config);
        if (entity is null || config is null)
        {
            Cancel();
            return;
        }

        EntityConfig = config;
        MapView.ToggleBuildings(true);
        Grid.ClearGridHighlighting();
        Grid.ToggleGrid(true);
        tiles = new ConstructionTilesRenderer(tileTemplate, UiContainer);
        bottomBar.ShowConfirmationBottomMenu(OnApprove, Cancel);
        PlaceStreetAt(entity.Position);
        Camera.IsInputAllowed = true;
    }

    public override void Exit()
    {
        base.Exit();
        revertAll.Execute();
        MapView.ToggleBuildings(false);
        Grid.ToggleGrid(false);
        bottomBar.HideConfirmationBottomMenu();
        bottomBar.HideCostsPanel();
        tiles?.Destroy();
        tiles = null;
    }

    public override void HandleJustPressed(ICityEntity? entity, Vector2 position)
    {
        Camera.IsInputAllowed = !ClickGridPosition(CellAt(position));
        if (!Camera.IsInputAllowed)
            playSound.Execute(ButtonClickType.CLICK);
    }

    public override void HandlePanning(ICityEntity? entity, Vector2 lastPosition, Vector2 position)
    {
        if (!Camera.IsInputAllowed)
            ClickGridPosition(CellAt(position));
    }

    public override void HandleInterrupted() => Camera.IsInputAllowed = true;

    public void PlaceStreetAt(GridPosition cell)
    {
        schedule.Execute(new CityEntity(EntityConfig, cell, CityEntityState.IDLE));
        Update();
    }

    protected virtual bool CanBuild(ResourceCollection costs) => resources.HasEnoughResourcesFor(costs);

    protected virtual void SendStreets() => place.Execute();

    private void OnApprove()
    {
        SendStreets();
        ChangeMode.Fire(CityActionState.DEFAULT);
    }

    private bool ClickGridPosition(GridPosition cell)
    {
        if (!possiblePositions.Contains(cell))
            return false;
        if (cell == streets.GetPreviousScheduledStreetPosition())
        {
            revertLast.Execute();
            Update();
        }
        else
        {
            PlaceStreetAt(cell);
        }

        return true;
    }

    private void Update()
    {
        var count = BoughtCount;
        var costs = new ResourceCollection(
            EntityConfig.Requirements.Costs.Select(cost => cost * count).Where(cost => cost.Value > 0));
        var canBuild = CanBuild(costs);
        bottomBar.EnableApproveConfirmationBottomMenu(canBuild);
        bottomBar.ShowCostsPanel([.. costs.Select(Describe)]);
        UpdateConstructionTiles(canBuild);
    }

    private IResourceInfo Describe(Resource cost)
    {
        var colors = settings.GetFontColors();
        return resourceInfos.CreateSimpleResourceInfoForResource(
            cost.Type, cost.AsFormattedAmount(KILO_THRESHOLD, MillionThreshold),
            resources.HasEnoughResourceFor(cost) ? colors?.White : colors?.Negative);
    }

    private void UpdateConstructionTiles(bool canBuild)
    {
        possiblePositions.Clear();
        var end = streets.GetCurrentScheduledStreetPosition();
        foreach (var cell in end.GetNeighbours())
        {
            var existing = streets.GetAnyStreetAtPosition(cell) ?? city.GetEntityAtGridPosition(cell);
            var isPrevious = cell == streets.GetPreviousScheduledStreetPosition();
            if (!isPrevious && !streetBuildChecker.ValidateTile(EntityConfig, cell, existing))
            {
                tiles!.Hide(cell - end);
                continue;
            }

            possiblePositions.Add(cell);
            tiles!.Show(end, cell - end, isPlus: !isPrevious, isGreen: canBuild && !isPrevious);
        }
    }
}
