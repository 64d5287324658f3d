/*
 * Takes its points from the config and uses them as Strength, so among knowledge items of equal
 * rarity the one with more points is listed first.
 */
using Tessary.Api.Records;

namespace Tessary.Client.Game.Inventory.Items;

/// <summary>An item with knowledge points for an ancient wonder.</summary>
public interface IKnowledgePointItem : IInstantItem
{
    int KnowledgePoints { get; }
}

public sealed class KnowledgePointItem(InventoryItemVO vo, IKnowledgePointItemConfig config)
    : InstantItem(vo, config), IKnowledgePointItem
{
    public override InstantItemType InstantItemType => InstantItemType.KNOWLEDGE_POINTS;

    public int KnowledgePoints => config.KnowledgePoints;

    protected override double Strength => KnowledgePoints;
}
