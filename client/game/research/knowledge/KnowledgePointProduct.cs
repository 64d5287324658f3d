using Tessary.Api.Records;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Research.Knowledge;

/// <summary>A package of knowledge points that is for sale.</summary>
public interface IKnowledgePointProduct
{
    int ProductId { get; }
    int GainedKP { get; }
    ResourceCollection GetTotalCosts();

    /// <summary>Raises the price, unless it is fixed. The server does the same after each purchase.</summary>
    void IncreaseCosts();
}

public sealed class KnowledgePointProduct(PackageVO vo) : IKnowledgePointProduct
{
    private readonly ResourceCollection costIncrease = ResourceCollectionBuilder.From(vo.costIncreasePerPurchase);
    private ResourceCollection costsPerPoint = ResourceCollectionBuilder.From(vo.cost);

    public int ProductId => vo.id;
    public int GainedKP => vo.gainMax?.strategy_points?.currentSP ?? 1;

    public ResourceCollection GetTotalCosts() => new(costsPerPoint.Select(cost => cost * GainedKP));

    public void IncreaseCosts() => costsPerPoint += costIncrease;
}
