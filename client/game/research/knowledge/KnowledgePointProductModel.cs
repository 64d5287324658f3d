/*
 * Keeps the packages of knowledge points in the order in which the server sent them.
 * KnowledgePointPurchaseController replaces the list with each server reply and raises a price on
 * each purchase. Both changes fire KnowledgePointProductsChangedSignal, on which the buy tab
 * refreshes its cards.
 */
using Tessary.Api.Records;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Research.Knowledge;

public interface IKnowledgePointProductModelDataProvider
{
    IReadOnlyList<IKnowledgePointProduct> GetAllProducts();

    /// <summary>
    /// Returns the first package that costs diamonds and has enough points. If there is none, reports an error and returns null.
    /// </summary>
    IKnowledgePointProduct? GetProduct(int neededPoints);
}

public interface IKnowledgePointProductModelSetters
{
    void SetKpPackages(List<PackageVO>? packages);
    void UpdateWithPackagePurchase(int productId);
}

public sealed class KnowledgePointProductModel(KnowledgePointProductsChangedSignal.Trigger changed)
    : InvalidatableModel, IKnowledgePointProductModelDataProvider, IKnowledgePointProductModelSetters
{
    private List<IKnowledgePointProduct> products = [];

    public IReadOnlyList<IKnowledgePointProduct> GetAllProducts() => products;

    public IKnowledgePointProduct? GetProduct(int neededPoints)
    {
        // Takes the first match in list order, not the smallest: for 4 points, packages of 1, 10
        // and 5 give the one with 10.
        var found = products.Find(p => p.GainedKP >= neededPoints && p.GetTotalCosts().HasResource(ResourceType.PREMIUM));
        if (found is null)
        {
            ErrorTracking.RecordException(
                "PremiumPackageNotFound", $"Premium package not found to fulfill knowledge points request of {neededPoints}");
        }

        return found;
    }

    public void SetKpPackages(List<PackageVO>? packages)
    {
        // A missing list counts as an empty one and removes all packages.
        products = [.. (packages ?? []).Select(package => new KnowledgePointProduct(package))];
        changed.Fire();
    }

    public void UpdateWithPackagePurchase(int productId)
    {
        // An unknown id changes nothing and fires no signal. If an id occurs twice, the last
        // package with it is used.
        if (products.FindLast(product => product.ProductId == productId) is not { } bought)
            return;

        bought.IncreaseCosts();
        changed.Fire();
    }

    /// <summary>
    /// Fires no signal, unlike the other changes to the list.
    /// </summary>
    public override void Invalidate() => products = [];
}
