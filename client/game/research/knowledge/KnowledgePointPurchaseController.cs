/*
 * Carries out purchases in advance: it changes the resources, prices and wonder progress locally,
 * then queues the request. The packages come from the startup response, and each reply to a
 * package purchase replaces them, which also replaces the prices raised locally. Points for a
 * wonder go to its research phase instead of the player's stock.
 */
using System.Globalization;
using Tessary.Api.Records;
using Tessary.Api.Services;
using Tessary.Client.Core.Communication;
using Tessary.Client.Game.Buildings.Wonders;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Shop.Premium;

namespace Tessary.Client.Game.Research.Knowledge;

/// <summary>Buys knowledge points for the player or for a wonder. Deducts the price before the server answers.</summary>
public sealed class KnowledgePointPurchaseController(
    IResourcesModelSetters resources,
    IKnowledgePointProductModelSetters products,
    IAncientWondersModelFaker wonders,
    IAWHelpModelDataProvider help,
    IPremiumConstantsModel prices) : QuorController
{
    /// <summary>
    /// These two keys tell the server whether the points are for the player or for a wonder.
    /// </summary>
    private const string MAGIC_KNOWLEDGE_PACKAGE_KEY_FOR_SERVER = "KNOWLEDGE_POINTS_PLAYER";
    private const string KNOWLEDGE_POINTS_ANCIENT_WONDER = "KNOWLEDGE_POINTS_ANCIENT_WONDER";

    public void BuyKPProduct(IKnowledgePointProduct product) => Buy(product, MAGIC_KNOWLEDGE_PACKAGE_KEY_FOR_SERVER, null);

    public void BuyKPProductForAW(
        IKnowledgePointProduct product, AncientWonderKnowledgePointsDataVO target, IResearchPhase phase, string baseName)
    {
        Invest(product.GainedKP, phase, baseName);
        Buy(product, KNOWLEDGE_POINTS_ANCIENT_WONDER, target);
    }

    /// <summary>
    /// Needs no package: the price is the number of points times a constant, so 10 points at 5 each
    /// cost 50.
    /// </summary>
    public void BuyInstantKPForAW(int points, AncientWonderKnowledgePointsDataVO target, IResearchPhase phase, string baseName)
    {
        Invest(points, phase, baseName);
        resources.DeductResource(new Resource(ResourceType.PREMIUM, points * prices.GetInstantAWKnowledgePointPrice()));
        RequestBatcher.QueueRequest(
            new RequestCityResourcesServiceBuyInstantAwKp(points, KNOWLEDGE_POINTS_ANCIENT_WONDER, target));
    }

    protected override void SubscribeToBus()
    {
        Subscribe<ResponseStartupServiceGetData>(reply => products.SetKpPackages(reply.ResponseData?.knowledgePointPackages));
        Subscribe<ResponseCityResourcesServiceBuyResourcePackage>(reply => products.SetKpPackages(reply.ResponseData));
    }

    private void Invest(int points, IResearchPhase phase, string baseName)
    {
        // The current player's entry can be missing, in which case only the wonder's progress
        // changes.
        help.GetCurrentPlayer()?.FakeReduceSpendingLimit(points);
        wonders.FakeAddKpToResearchPhase(phase, points, baseName);
    }

    private void Buy(IKnowledgePointProduct product, string type, AncientWonderKnowledgePointsDataVO? target)
    {
        // Must come before the price increase, because the costs are calculated anew on each call.
        // If a package costs 50 and rises by 5, the player pays 50 now and 55 next time.
        resources.DeductResource(product.GetTotalCosts());
        products.UpdateWithPackagePurchase(product.ProductId);
        // The request takes the id as text, and the invariant culture keeps that text independent
        // of the device's language.
        RequestBatcher.QueueRequest(
            new RequestCityResourcesServiceBuyResourcePackage(
                product.ProductId.ToString(CultureInfo.InvariantCulture), type, target));
    }
}
