/*
 * Assigns the products to a fixed set of wired cards by position. It does so on setup and again
 * whenever the products or the player's resources change.
 */
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Research.Knowledge;

/// <summary>Shows the packages of knowledge points that are for sale, each on its own card.</summary>
public sealed class KnowledgePointBuyTabMediator : AbstractContent
{
    [Wired] private readonly KnowledgeCardMediator[] cards = [];

    [Inject] private readonly IKnowledgePointProductModelDataProvider knowledgeData = null!;

    protected override void SetupUI() => SetCardContents();

    [Inject]
    private void Listen(KnowledgePointProductsChangedSignal productsChanged, ResourcesUpdateSignal resourcesUpdated)
    {
        Subscribe(productsChanged, SetCardContents);
        // The price stays the same here, but a card also shows whether the player can pay it.
        Subscribe(resourcesUpdated, _ => SetCardContents());
    }

    private void SetCardContents()
    {
        var products = knowledgeData.GetAllProducts();
        foreach (var (index, card) in cards.Index())
        {
            // Hides cards that have no product: with 3 cards and 2 products, index 2 is hidden.
            card.Node.SetActive(index < products.Count);
            if (index < products.Count)
                card.SetKnowledgeProduct(products[index]);
        }
    }
}
