/*
 * Extends the plain product card with resource costs, a lock and payment with diamonds. The base
 * class still decides when to refresh and checks `CanStart` on a click; the overrides here add the
 * question of payment. A click either starts the production as usual or spends diamonds first and
 * starts it afterwards.
 */
using Tessary.Client.Engine.Ui;
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Resources.Infos;
using Tessary.Client.Game.Shop.Premium;

namespace Tessary.Client.Game.Buildings.Production;

/// <summary>A card for a product that costs resources. It is locked if the building's level is too low.</summary>
public sealed class ProductionCardManufactories : ProductionCardSupplies
{
    [Wired] private readonly ResourceContainerView costs = null!;
    [Wired] private readonly DesaturateShaderGroup desaturateGroup = null!;
    [Wired] private readonly Button lockButton = null!;
    [Wired] private readonly Text unlockLevelText = null!;
    [Inject] private readonly IResourceModelDataProvider resources = null!;
    [Inject] private readonly IResourceInfoDataProvider resourceInfos = null!;
    [Inject] private readonly IPremiumHandler premiumHandler = null!;
    [Inject] private readonly IGoodsPremiumCostCalculator premiumCalculator = null!;
    [Inject] private readonly CityProductionStartProductionPremiumCommand premiumStart = null!;

    protected override bool CanStart => base.CanStart && (HasResources || IsPremiumPurchasable());

    /// <summary>
    /// Computed on each access, because an offer can swap `Product` between refreshes. Premium
    /// costs are left out of the check and the display.
    /// </summary>
    private ResourceCollection Costs => new(Product.GetResourceCosts().Where(cost => cost.Type != ResourceType.PREMIUM));

    private int PremiumCosts => premiumCalculator.GetPremiumForMissingResources(Product);

    private bool HasResources => resources.HasEnoughResourcesFor(Costs);

    /// <summary>Whether diamonds can pay for missing resources. Only possible in buildings of guest races.</summary>
    public bool IsPremiumPurchasable() =>
        !HasResources && Entity.CityEntityConfig.Race?.IsMainRace() == false
        && premiumCalculator.CanMissingResourcesBePurchased(Product);

    /// <summary>
    /// With 5 buildings and resources for 3 productions this gives 3, which the base class then
    /// shows on the button.
    /// </summary>
    protected override int Affordable(int starts) => Math.Min(starts, resources.GetMaximumAvailableTimesOfResource(Costs));

    protected override void Refresh()
    {
        // Must run first: it applies the offer to `Product` and writes the plain button text that
        // the sale text replaces below.
        base.Refresh();
        var isForSale = IsPremiumPurchasable();
        Button.SetStyle(isForSale ? ButtonStyleType.Blue : ButtonStyleType.Green);
        Button.SetIcon(isForSale ? Sprites.GetSpriteForResource(ResourceType.PREMIUM) : null);
        if (isForSale)
            Button.SetText(PremiumCosts.AsPremiumPriceOf(this._("Produce")));

        // A locked card lists the bare costs, without comparing them to what the player owns.
        costs.SetResourceInfos(
            IsUnlocked() ? resourceInfos.GetResourceInfosWithAvailability(Costs) : resourceInfos.GetResourceInfos(Costs));
        desaturateGroup.Desaturate(!IsUnlocked() || !(HasResources || isForSale));
        lockButton.Node.SetActive(!IsUnlocked());
        unlockLevelText.Text = UnlockLevel.ToString();
    }

    protected override void ButtonProductionClicked()
    {
        // `OnClicked` has already checked `CanStart`, so if resources are missing at this point,
        // diamonds can pay for them.
        if (HasResources)
        {
            base.ButtonProductionClicked();
            return;
        }

        // The start is in the callback, so it depends on the spending. Unlike the base method,
        // this path closes the window without looking for other idle buildings.
        premiumHandler.Spend(PremiumCosts, () =>
        {
            premiumStart.Execute(Entity, Product.OptionId, 1);
            ParentMediator.Close();
        });
    }

    [Callable]
    private void SwitchToUpgradeTab() => ParentMediator.OpenTab(DialogConstants.TabUpgradeBuilding);
}
