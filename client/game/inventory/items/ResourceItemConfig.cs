using Tessary.Client.Core.Api.Records;
using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Inventory.Items;

public sealed class ResourceItemConfig(ItemVO vo, IEffectConfig effect, IItemConfigDataProvider items)
    : ItemConfig(vo), IResourceItemConfig
{
    public ResourceType[] ResourceTypes => items.GetItemResourceTypes(effect);

    public float Factor { get; } = effect.GetOriginalValue(vo.level);

    public string ImageName { get; } = effect.Targets[0];

    public override string FormattedBenefit => Factor.AsCappedFormattedPercentage();
}
