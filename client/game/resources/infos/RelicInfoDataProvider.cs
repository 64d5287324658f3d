/*
 * Builds one row for each relic in the relic resource set. GetRelicsInfo reads the boosts once and
 * pairs each relic type with its boost, and Describe merges that progress with the owned amount,
 * name and icon.
 */
using Tessary.Client.Game.Resources.Relics;

namespace Tessary.Client.Game.Resources.Infos;

public interface IRelicsInfo : IResourceInfo
{
    ResourceCategory GetBoostType();

    int GetAmount();

    int GetCollectedForNextBoostAmount();

    int GetNeededForNextBoostAmount();
}

/// <summary>
/// The text is null, so a view has to build its own from the getters.
/// </summary>
public sealed class RelicsInfo(string name, Sprite? icon, int amount, ResourceCategory boostType, int collected, int needed)
    : ResourceInfo(icon, name, null, Color.White), IRelicsInfo
{
    public ResourceCategory GetBoostType() => boostType;

    public int GetAmount() => amount;

    public int GetCollectedForNextBoostAmount() => collected;

    public int GetNeededForNextBoostAmount() => needed;
}

public interface IRelicInfoDataProvider
{
    List<IRelicsInfo> GetRelicsInfo();
}

public sealed class RelicInfoDataProvider(
    IResourceModelDataProvider resources, IRelicsModelDataProvider relics, IResourceSpriteResolver sprites,
    IRelicBoostsProvider boosts)
    : IRelicInfoDataProvider
{
    public List<IRelicsInfo> GetRelicsInfo()
    {
        // Fetched once before the loop, so that all rows are matched against the same list.
        var all = boosts.GetBoosts();
        return
        [
            .. resources.GetResourceSet(ResourceSetId.RELICS)
                .Select(type => Describe(type, all.Find(boost => boost.Relic.RelicResourceType == type))),
        ];
    }

    /// <summary>
    /// The boost type is NONE unless the relic is boosting production now. Without a boost entry,
    /// the collected and needed counts are both 0, so check for 0 before dividing by the needed
    /// count.
    /// </summary>
    private RelicsInfo Describe(ResourceType type, RelicBoost? boost) => new(
        resources.GetResourceNameForResourceType(type),
        sprites.GetSpriteForResource(type),
        resources.GetResourceByType(type),
        relics.IsBoostingProduction(type) ? relics.GetBoostType(type) : ResourceCategory.NONE,
        boost?.RelicsCollected ?? 0,
        boost?.RelicsNeeded ?? 0);
}
