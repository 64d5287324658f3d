using Tessary.Api.Records;
using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Inventory.Items;

/// <summary>Fills a share of the storage.</summary>
public interface IResourceItemConfig : IItemConfig
{
    /// <summary>Follows the player's progress; empty while the item pays out nothing yet.</summary>
    ResourceType[] ResourceTypes { get; }

    float Factor { get; }

    string ImageName { get; }
}

public sealed class ResourceItemConfig(ItemVO vo, IEffectConfig effect, IItemConfigDataProvider items)
    : ItemConfig(vo), IResourceItemConfig
{
    public ResourceType[] ResourceTypes => items.GetItemResourceTypes(effect);

    public float Factor { get; } = effect.GetOriginalValue(vo.level);

    public string ImageName { get; } = effect.Targets[0];

    public override string FormattedBenefit => Factor.AsCappedFormattedPercentage();
}
