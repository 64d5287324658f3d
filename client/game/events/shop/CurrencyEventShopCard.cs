using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Events.Shop;

/// <summary>A shop card that sells a pack of the event's currency.</summary>
public sealed class CurrencyEventShopCard : AbstractEventShopCard
{
    [Wired] private readonly Text currencyAmountText = null!;
    [Wired] private readonly Animator purchaseParticles = null!;
    [Wired] private readonly Image currencyImage = null!;
    [Wired] private readonly Node? discount;
    [Wired] private readonly Text? discountText;

    /// <summary>
    /// Shows how much more currency per diamond this pack gives than the first pack, in percent. 0 hides the badge.
    /// </summary>
    public void SetDiscount(int percentage)
    {
        discount?.SetActive(percentage > 0);
        discountText?.Text = $"+{percentage}%";
    }

    public override void PlayPurchaseEffect() => purchaseParticles.SetTrigger("Purchase");

    protected override void AdditionalUISetup(ResourceCollection currencyReward)
    {
        currencyAmountText.Text = currencyReward.GetValueFor(ResourceType.EVENT_CURRENCY).ToString();
        currencyImage.Sprite = ResourceSprites.GetSpriteForResource(ResourceType.EVENT_CURRENCY);
        SetDiscount(0);
    }
}
