namespace Tessary.Client.Game.Resources.Infos;

/// <summary>Goods with their amounts, capacities and relic boosts, in the order of their set.</summary>
public interface IGoodsInfoDataProvider
{
    List<IGoodsInfo> GetGoodsInfosForResourceSet(ResourceSetId? id);

    List<IGoodsInfo> GetOtherResourcesForCurrentProgress();

    /// <summary>Empty until the academy is researched.</summary>
    List<IGoodsInfo> GetCraftingResourcesForHUD();

    /// <summary>The goods of the current chapter's guest race.</summary>
    List<IGoodsInfo> GetSettlementResourcesForCurrentProgress();

    IGoodsInfo? GetUnlockedGoodsInfo(ResourceType type, ResourceCategory category);

    List<IGoodsInfo> GetUnlockedSentientGoodsInfo();

    List<IGoodsInfo> GetUnlockedAscendedGoodsInfo();

    /// <summary>The amount is what is still available, the cap what is provided in all.</summary>
    IGoodsInfo GetProvisionGoodInfo(ResourceType type);

    IGoodsInfo GetGoodsInfo(ResourceType type);
}
