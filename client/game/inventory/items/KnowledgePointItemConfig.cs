/*
 * Adds a number of points to the record's values and shows that number as the benefit.
 */
using Tessary.Api.Records;

namespace Tessary.Client.Game.Inventory.Items;

public interface IKnowledgePointItemConfig : IItemConfig
{
    int KnowledgePoints { get; }
}

public sealed class KnowledgePointItemConfig : ItemConfig, IKnowledgePointItemConfig
{
    public KnowledgePointItemConfig(ItemVO vo, int knowledgePoints) : base(vo)
    {
        KnowledgePoints = knowledgePoints;
        // Runs after the base constructor, so this text replaces the description from the record.
        Description = this._("MOBILE_164|Use this spell in the research tab of your Ancient Wonders.");
    }

    public int KnowledgePoints { get; }

    public override string FormattedBenefit => KnowledgePoints.ToString();
}
