/*
 * Shows one product of a building and starts its production. `SetCityEntityProduct` must come
 * first, because the other methods read the building and product it stores. After that, signals
 * about the building, resources, boosts and offers lead to `Refresh`, which first chooses between
 * the original product and the offer's version and then rewrites texts and buttons. Clicks go
 * through `OnClicked`, which checks `CanStart` before `ButtonProductionClicked` executes a
 * command. Subclasses change the card by overriding these virtual members.
 */
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Buildings.Manipulations;
using Tessary.Client.Game.Buildings.Windows;
using Tessary.Client.Game.City;
using Tessary.Client.Game.Events.Challenges;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Shop.Offers;

namespace Tessary.Client.Game.Buildings.Production;

/// <summary>A card for one product of a building. A click on the card or its button starts the production.</summary>
public class ProductionCardSupplies : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly Text headline = null!, productionTime = null!, revenueAmount = null!;
    [Wired] private readonly Image revenueImage = null!, productImage = null!;
    [Wired] private readonly Button cardButton = null!;
    [Inject] private readonly ICityEntitiesModelDataProvider entities = null!;
    [Inject] private readonly IProductionDataProvider production = null!;
    [Inject] private readonly IBoostDataProvider boosts = null!;
    [Inject] private readonly IProductSpriteResolver productSprites = null!;
    [Inject] private readonly ISettings settings = null!;
    [Inject] private readonly CityProductionStartProductionCommand start = null!;
    [Inject] private readonly CityProductionStartUnifiedProductionCommand startUnified = null!;
    [Inject] private readonly CityDeselectEntityCommand deselect = null!;
    [Inject] private readonly IValueManipulationDataProvider offers = null!;
    /// <summary>
    /// The nullable nodes and texts may be absent from a card's layout, so each use has a null
    /// check.
    /// </summary>
    [Wired] private readonly Node? valueManipulationCardBackground, valueManipulationRevenueBackground;
    [Wired] private readonly Node? valueManipulationProductionTimeBackground, medalsContainer;
    [Wired] private readonly Text? medalsAmountText;
    [Inject] private readonly IChallengeEventDataProvider challenge = null!;
    /// <summary>
    /// The product as it was handed in. It is kept apart from `Product` so that each refresh can
    /// apply the current offer anew or return to the original once the offer is over.
    /// </summary>
    private IEntityProduct originalProduct = null!;
    /// <summary>
    /// Remains 0 until `SetUnifiedCount` is called. Both 0 and 1 lead to a single start, and only
    /// higher values to a unified one.
    /// </summary>
    private int unifiedCount;

    public event Action? CityEntityProductChanged;

    /// <summary>
    /// The product that is shown and started. `ApplyOffer` sets it again on each refresh, so it
    /// should not be cached.
    /// </summary>
    public IEntityProduct Product { get; private set; } = null!;

    public Node ProduceButton => Button.Node;

    [Wired] protected ButtonComponent Button { get; private set; } = null!;

    [field: Inject] protected IResourceSpriteResolver Sprites { get; private set; } = null!;

    protected ICityEntity Entity { get; private set; } = null!;

    protected AbstractWindowMediator ParentMediator { get; private set; } = null!;

    /// <summary>The building's level from which it can make the product. 0 if it can make the product already.</summary>
    protected int UnlockLevel { get; private set; }

    protected virtual bool CanStart => Entity.State == CityEntityState.IDLE && IsUnlocked();

    public void SetCityEntityProduct(IEntityProduct product, ICityEntity entity, AbstractWindowMediator parent, int unlockLevel)
    {
        originalProduct = product;
        Entity = entity;
        ParentMediator = parent;
        UnlockLevel = unlockLevel;
        // Sets `Product` before the event below, so that its listeners already see the new
        // product.
        ApplyOffer();
        CityEntityProductChanged?.Invoke();
        headline.Text = product.Name;
        productImage.Sprite = productSprites.GetSpriteForProduct(product);
        // A card can be filled again. Without this removal, each further call would add another
        // listener and one click would run `OnClicked` several times.
        cardButton.RemoveAllListeners();
        cardButton.Clicked += OnClicked;
        Button.OverwriteOnClickListener(OnClicked);
        Refresh();
    }

    /// <summary>Sets how many buildings start this production at the same time.</summary>
    public void SetUnifiedCount(int buildings)
    {
        // The refresh reads `Entity`, so the card must have its product before the count is set.
        unifiedCount = buildings;
        Refresh();
    }

    /// <summary>
    /// With an unlock level of 3, a building of level 2 is locked and one of level 3 is not.
    /// </summary>
    public bool IsUnlocked() => Entity.CityEntityConfig.Level >= UnlockLevel;

    /// <summary>How many productions the player can pay for, at most <paramref name="starts"/>.</summary>
    protected virtual int Affordable(int starts) => starts;

    protected virtual void Refresh()
    {
        // Offers can begin or end between two refreshes, so the product is chosen again before
        // anything below reads it.
        ApplyOffer();
        productionTime.Text = TimeFormatting.GetStaticTimeDisplay(Product.ProductionTime);
        if (Product.RevenueResource is { } revenue)
        {
            // The total contains boosts and set bonuses. It goes into a copy of the resource made
            // by `with`, so the product keeps its base value.
            var amount = production.GetTotalProductionAmountIncludingSetBonuses(Product, Entity.Id);
            revenueAmount.Text = (revenue with { Value = amount }).AsFormattedAmount();
            revenueAmount.Color = settings.GetValueColor(IsUnlocked() && boosts.IsProductionBoostedForEntity(revenue, Entity.Id));
            revenueImage.Sprite = Sprites.GetSpriteForResource(revenue.Type);
        }

        // Without a challenge that shows medals, the slot is null, which hides the container and
        // empties the text.
        var slot = challenge.ShouldShowEarningMedals() ? challenge.GetProductionSlot(Entity.CityEntityConfig, Product) : null;
        medalsContainer?.SetActive(slot is not null);
        medalsAmountText?.Text = slot?.Medals.AsFormattedAmount() ?? "";
        // The button names the count only from 2 upwards. If 5 buildings are set but a subclass
        // can afford 3, it shows 3; at 1 or 0 it shows the plain text.
        var starts = Affordable(unifiedCount);
        Button.SetText(starts > 1 ? $"{this._("Produce")} {starts.AsTimesAmount()}" : this._("Produce"));
        // The inner assignment gives the card and its button the same state from one evaluation of
        // `CanStart`.
        Button.SetButtonActive(cardButton.Interactable = CanStart);
    }

    protected virtual void ButtonProductionClicked()
    {
        var isUnified = unifiedCount > 1;
        if (isUnified)
            startUnified.Execute(Entity, Product.OptionId);
        else
            start.Execute(Entity, Product.OptionId);

        // Closes the window if there is no other idle building to switch to.
        if (isUnified || !Entity.Type.CanSwitchBetweenBuildings
            || !entities.IsAtLeastOneOtherIdleCityEntityLeft(Entity, entities.GetBuildingsOfSameType(Entity.CityEntityConfig)))
        {
            deselect.Execute();
            ParentMediator.Close();
        }
    }

    /// <summary>If a shop offer currently changes the product, shows and highlights the changed values.</summary>
    private void ApplyOffer()
    {
        var config = Entity.CityEntityConfig;
        var isOffer = offers.IsProductManipulated(config, originalProduct);
        // Falls back to the original if the offer returns no changed product, so `Product` is set
        // in either case.
        Product = isOffer && offers.GetManipulatedProduct(config, originalProduct) is { } changed ? changed : originalProduct;
        valueManipulationCardBackground?.SetActive(isOffer);
        valueManipulationProductionTimeBackground?.SetActive(
            isOffer && offers.IsProductProductionTimeManipulated(config, Product));
        valueManipulationRevenueBackground?.SetActive(isOffer && offers.IsProductRevenueManipulated(config, Product));
    }

    /// <summary>
    /// Checks at the moment of the click, as the state may have changed since the last refresh.
    /// Overrides of `ButtonProductionClicked` rely on this check.
    /// </summary>
    private void OnClicked()
    {
        if (CanStart)
            ButtonProductionClicked();
    }

    /// <summary>
    /// A building update concerns the card only if it is about its own building. The other signals
    /// concern any card that has been filled, and `Entity` is null before that.
    /// </summary>
    [Inject]
    private void Listen(
        CityEntityUpdatedSignal entityUpdated, ResourcesUpdateSignal resourcesUpdated, BoostsUpdatedSignal boostsUpdated,
        ShopOffersExpiredSignal offersExpired, ShopOffersUpdatedSignal offersUpdated)
    {
        Subscribe(entityUpdated, (entity, _) => RefreshIf(entity == Entity));
        Subscribe(resourcesUpdated, _ => RefreshIf(Entity is not null));
        Subscribe(boostsUpdated, () => RefreshIf(Entity is not null));
        Subscribe(offersExpired, _ => RefreshIf(Entity is not null));
        Subscribe(offersUpdated, () => RefreshIf(Entity is not null));
    }

    private void RefreshIf(bool isConcerned)
    {
        if (isConcerned && IsActiveAndEnabled)
            Refresh();
    }
}
