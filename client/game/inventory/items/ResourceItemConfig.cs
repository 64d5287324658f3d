using Tessary.Api.Records;
using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Inventory.Items;

/// <summary>An item that gives the player resources. The amount is a share of the storage's capacity.</summary>
public interface IResourceItemConfig : IItemConfig
{
    /// <summary>
    /// The types of resources that the item gives. They may depend on the player's chapter. In some chapters, there are none.
    /// </summary>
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
