/*
 * Fills one card of the buy tab. The card subscribes to nothing, so SetKnowledgeProduct has to be
 * called again whenever the stock or a price changes. A click runs PurchaseKpProductCommand, for a
 * premium price by way of IPremiumHandler, and KnowledgePointPurchaseController then deducts the
 * price.
 */
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Engine.Ui;
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Resources.Infos;
using Tessary.Client.Game.Shop.Premium;

namespace Tessary.Client.Game.Research.Knowledge;

/// <summary>Shows a package of knowledge points with its price and a button to buy it.</summary>
public sealed class KnowledgeCardMediator : Component
{
    [Wired] private readonly ButtonComponent buyButton = null!;
    [Wired] private readonly ResourceSlotView price = null!;
    [Wired] private readonly Text points = null!;
    [Wired] private readonly Node oneBook = null!, twoBooks = null!;
    [Wired] private readonly DesaturateShaderGroup desaturateGroup = null!;

    [Inject] private readonly ISettings settings = null!;
    [Inject] private readonly IResourceInfoFactory infoFactory = null!;
    [Inject] private readonly IResourceModelDataProvider resources = null!;
    [Inject] private readonly PurchaseKpProductCommand purchase = null!;
    [Inject] private readonly IPremiumHandler premium = null!;

    public void SetKnowledgeProduct(IKnowledgePointProduct product)
    {
        var costs = product.GetTotalCosts();
        var canPay = resources.HasEnoughResourcesFor(costs);
        points.Text = product.GainedKP.AsFormattedAmount() + "x";
        // One book stands for a single point, two books for any larger package, so 2 and 10 points
        // look the same.
        oneBook.SetActive(product.GainedKP < 2);
        twoBooks.SetActive(product.GainedKP >= 2);
        desaturateGroup.Desaturate(!canPay);
        buyButton.SetStyle(costs.HasResource(ResourceType.PREMIUM) ? ButtonStyleType.Blue : ButtonStyleType.Green);
        // A package without a price cannot be bought, even though there is nothing the player
        // lacks.
        buyButton.SetButtonActive(canPay && !costs.IsEmpty());
        price.Node.SetActive(!costs.IsEmpty());
        // Only the first cost is displayed and decides how to pay. Without one, the button is
        // already inactive and the price hidden, so the rest can be skipped.
        if (costs.FirstOrDefault() is not { } cost)
            return;
        price.SetResourceInfo(
            infoFactory.CreateResourceInfoForResourceWithAvailability(cost, settings.GetFontColors()?.White));
        // Overwrites the listener, because the card is filled repeatedly and must buy only the
        // product it shows now.
        buyButton.OverwriteOnClickListener(() => Buy(product, cost));

        // Makes the button ignore clicks for a moment after a price change, so that a double-click does not buy twice.
        Topic.Set(buyButton.Node, cost.Value);
    }

    private void Buy(IKnowledgePointProduct product, Resource cost)
    {
        // Premium purchases run as a callback of the premium handler, other purchases at once.
        if (cost.Type == ResourceType.PREMIUM)
            premium.Spend(cost.Value, () => purchase.Execute(product));
        else
            purchase.Execute(product);
    }
}
