/*
 * Builds one card per product, spread over the rows, and tells each card how many buildings a
 * start should cover. That number comes from BuildingsAvailable and the switch. UpdateUnifiedStart
 * passes it on after setup, when the switch is flipped, and when a city entity changes its state
 * while this building is idle.
 */
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Buildings.Windows;
using Tessary.Client.Game.City;
using Tessary.Client.Game.Hud.Settings;

namespace Tessary.Client.Game.Buildings.Production;

/// <summary>Shows the products of an idle building. A switch lets the player start all similar buildings together.</summary>
public sealed class GoodProductionCityEntityComponent : BaseCityEntityDialogComponent
{
    private const int MostWideCards = 4;

    [Wired] private readonly Node[] productionContainerRows = [];
    [Wired] private readonly Template cardTemplate = null!;
    [Wired] private readonly Template? narrowCardTemplate;
    [Wired] private readonly Toggle unifyToggle = null!;
    [Wired] private readonly Text unifyText = null!;
    [Inject] private readonly IProductionDataProvider production = null!;
    [Inject] private readonly ICityEntitiesModelDataProvider entities = null!;
    [Inject] private readonly ISettingsModelDataProvider settings = null!;
    private readonly List<ProductionCardSupplies> cards = [];

    // How many buildings can start a production together. Workshops can do so regardless of their levels.
    private int BuildingsAvailable =>
        CityEntity.Type.IsWorkshop ? entities.GetNumberOfIdleAndConnectedWorkshops()
        : !production.CanStartUnifiedProductions(CityEntity.Type) || !cards.Exists(card => card.IsUnlocked()) ? 0
        : entities.GetBuildingsAvailableForUnifiedProduction(CityEntity).Count;

    /// <summary>
    /// The cards must exist first: BuildingsAvailable looks for an unlocked one, and
    /// UpdateUnifiedStart writes to them.
    /// </summary>
    protected override void Init()
    {
        CreateCards();
        // Set without notification, since the update below follows anyway.
        unifyToggle.SetWithoutNotify(CityEntity.Type.IsWorkshop
            ? settings.ShouldEnableAutomaticUnifyWorkshopProduction()
            : settings.ShouldEnableAutomaticUnifyManufactoryProduction());
        UpdateUnifiedStart();
    }

    protected override void OnWake() => unifyToggle.ValueChanged += _ => UpdateUnifiedStart();

    [Inject]
    private void Listen(CityEntityUpdatedSignal entityUpdated) => Subscribe(entityUpdated, (_, hasStateChanged) =>
    {
        // The signal's entity is ignored on purpose of the count: a change in another building can
        // alter how many are available.
        if (hasStateChanged && IsLive && CityEntity.State == CityEntityState.IDLE)
            UpdateUnifiedStart();
    });

    private void CreateCards()
    {
        // Removes the old cards first, so that a repeated setup does not show products twice.
        cards.ForEach(card => card.Node.DestroyNow());
        cards.Clear();

        var config = CityEntity.CityEntityConfig;
        var products = production.GetProducts(config);
        // Division rounded up: 7 products in 2 rows give (7 + 2 - 1) / 2 = 4, so cards 0 to 3 go
        // to the first row and 4 to 6 to the second. At least one row must be wired. Without
        // products this is 0, but then the loop that divides by it does not run.
        var perRow = (products.Count + productionContainerRows.Length - 1) / productionContainerRows.Length;
        // With 9 products in 2 rows there are 5 per row, which calls for narrow cards. If no
        // narrow template is wired, the wide one is used.
        var template = perRow > MostWideCards ? narrowCardTemplate ?? cardTemplate : cardTemplate;
        foreach (var (index, product) in products.Index())
        {
            var card = Container.Instantiate<ProductionCardSupplies>(template, productionContainerRows[index / perRow]);
            card.Node.Name = $"Produce{index}";
            card.SetCityEntityProduct(product, CityEntity, ParentMediator, production.GetUnlockLevelForProduct(config, product));
            cards.Add(card);
        }
    }

    private void UpdateUnifiedStart()
    {
        var buildings = BuildingsAvailable;
        unifyToggle.Node.SetActive(buildings > 1);
        unifyText.Text = $"{this._("MOBILE_178|Start all")} ({buildings})";
        // With the switch off, a card starts production in one building only.
        cards.ForEach(card => card.SetUnifiedCount(unifyToggle.IsOn ? buildings : 1));
    }
}
