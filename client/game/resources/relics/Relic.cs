using Tessary.Api.Records;

namespace Tessary.Client.Game.Resources.Relics;

public sealed class Relic(RelicVO vo)
{
    public string Id => vo.relic_id;
    public string RelicResourceId => vo.relic_id;
    public int Quality => vo.quality;
    public bool IsBoostingProduction => vo.boosts;
    public int Chain => vo.chain;
    public int Amount => vo.amount;
    public ResourceType RelicResourceType { get; } = ResourceType.GetRelicResourceTypeForString(vo.relic_id);

    /// <summary>The good whose production this relic boosts, if any. The boost may still be locked.</summary>
    public ResourceType? GoodResourceType { get; private set; }

    /// <summary>The category of the boosted good.</summary>
    public ResourceCategory ResourceCategory { get; private set; }

    public void SetBoostInformation(ResourceType? goodResourceType, ResourceCategory resourceCategory)
    {
        GoodResourceType = goodResourceType;
        ResourceCategory = resourceCategory;
    }

    public void ResetBoostInformation() => SetBoostInformation(null, ResourceCategory.NONE);
}
