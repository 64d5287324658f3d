/*
 * Binds a shop card to one chest and reports clicks on its purchase button. SetupUI stores the
 * chest id, shows the price and then lets the subclass display the reward. The card does not buy
 * anything itself: it passes itself to the PurchaseClicked handlers, which can read ChestId.
 */
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Events.Shop;

/// <summary>A card in an event's shop. It sells one chest.</summary>
public abstract class AbstractEventShopCard : Component
{
    [Wired] private readonly ButtonComponent purchaseButton = null!;

    public event Action<AbstractEventShopCard>? PurchaseClicked;

    public string ChestId { get; private set; } = "";

    [field: Inject]
    protected IResourceSpriteResolver ResourceSprites { get; private set; } = null!;

    /// <summary>
    /// Selects the part of the price that is shown, and also its icon and number format. An
    /// override changes all three together.
    /// </summary>
    protected virtual ResourceType PriceResourceType => ResourceType.PREMIUM;

    public void SetupUI(
        string chestId, ResourceCollection price, ResourceCollection currencyReward,
        Action<AbstractEventShopCard> purchaseClickedAction)
    {
        ChestId = chestId;
        // Assigned, not added, so another SetupUI replaces all earlier handlers.
        PurchaseClicked = purchaseClickedAction;
        // The event is read at the time of the click, so handlers that were added after SetupUI
        // are called too.
        purchaseButton.OverwriteOnClickListener(() => PurchaseClicked?.Invoke(this));
        purchaseButton.SetText(GetPrice(price));
        purchaseButton.SetIcon(ResourceSprites.GetSpriteForResource(PriceResourceType));
        AdditionalUISetup(currencyReward);
    }

    public void SetButtonEnabledState(bool isEnabled) => purchaseButton.SetButtonActive(isEnabled);

    public abstract void PlayPurchaseEffect();

    protected abstract void AdditionalUISetup(ResourceCollection currencyReward);

    private string GetPrice(ResourceCollection price)
    {
        var amount = price.GetValueFor(PriceResourceType);
        return PriceResourceType == ResourceType.PREMIUM ? amount.AsFormattedPremiumAmount() : amount.AsFormattedAmount();
    }
}
