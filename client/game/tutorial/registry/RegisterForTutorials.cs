/*
 * Connects four kinds of controls to the tutorial's registry. Each class supplies a category, a
 * node and a key, and turns a change of its control into a call to the base class's Refresh.
 * Refresh removes the entry it stored before, then reads key and node again, so a changed key has
 * no effect until the control reports it.
 */
using Tessary.Client.Game.Buildings.Production;
using Tessary.Client.Game.City.BuildMenu;
using Tessary.Client.Game.WorldMap.Map;
using Tessary.Client.Game.WorldMap.Provinces;

namespace Tessary.Client.Game.Tutorial.Registry;

public sealed class RegisterBuildingSlotForTutorial : BaseRegisterForTutorial
{
    [Wired] private readonly BuildingSlot buildingSlot = null!;

    protected override TutorialRegistryCategory<Node> RegistryCategory => TutorialRegistry.BuildingSlotsBuyButtons;

    protected override Node NodeToRegister => buildingSlot.BuyButton;

    protected override string? Key => buildingSlot.Configuration?.CityEntityConfig?.Id;

    protected override void Subscribe() => buildingSlot.ConfigurationChanged += OnConfigurationChanged;

    protected override void Unsubscribe() => buildingSlot.ConfigurationChanged -= OnConfigurationChanged;

    /// <summary>
    /// Both arguments are ignored, because Refresh reads the key from the slot. The slot must
    /// therefore hold the new configuration before it raises the event.
    /// </summary>
    private void OnConfigurationChanged(BuildingSlotConfiguration? old, BuildingSlotConfiguration shown) => Refresh();
}

public sealed class RegisterProductionCardForTutorial : BaseRegisterForTutorial
{
    [Wired] private readonly ProductionCardSupplies productionCard = null!;

    protected override TutorialRegistryCategory<Node> RegistryCategory => TutorialRegistry.ProductionCardButtons;

    protected override Node NodeToRegister => productionCard.ProduceButton;

    protected override string? Key => productionCard.Product?.AssetId;

    /// <summary>
    /// The event passes no arguments, so Refresh itself can be the handler and can be removed by
    /// name.
    /// </summary>
    protected override void Subscribe() => productionCard.CityEntityProductChanged += Refresh;

    protected override void Unsubscribe() => productionCard.CityEntityProductChanged -= Refresh;
}

public sealed class RegisterTechnologyViewForTutorial : BaseRegisterForTutorial
{
    [Wired] private readonly ITechnologyTutorialObject mediator = null!;

    protected override TutorialRegistryCategory<Node> RegistryCategory => TutorialRegistry.TechnologyViewButtons;

    /// <summary>
    /// Hidden buttons are found too, so the entry exists before the button becomes visible. Without
    /// a button the result is null, and Refresh registers nothing.
    /// </summary>
    protected override Node? NodeToRegister => mediator.ClickArea.GetInChildren<Button>(includeInactive: true)?.Node;

    protected override string? Key => mediator.Tech?.Id;

    protected override void Subscribe() => mediator.SubscribeToUpdate((_, _) => Refresh());

    protected override void Unsubscribe() => mediator.UnsubscribeFromUpdate();
}

public sealed class RegisterWorldMapScoutableForTutorial : BaseRegisterForTutorial
{
    [Wired] private readonly WorldMapInfoGoodScoutable goodScoutable = null!;

    protected override TutorialRegistryCategory<Node> RegistryCategory => TutorialRegistry.WorldMapInfoGoodScoutableButtons;

    protected override Node NodeToRegister => goodScoutable.Node;

    /// <summary>
    /// A province at Q 3 and R -2 gives "3/-2". A lookup must build its key in the same format,
    /// with Q first.
    /// </summary>
    protected override string? Key =>
        goodScoutable.ScoutableProvince is { CellPosition: var cell } ? $"{cell.Q}/{cell.R}" : null;

    protected override void Subscribe() => goodScoutable.ScoutableProvinceChanged += OnProvinceChanged;

    protected override void Unsubscribe() => goodScoutable.ScoutableProvinceChanged -= OnProvinceChanged;

    private void OnProvinceChanged(IScoutableProvince? old, IScoutableProvince shown) => Refresh();
}
