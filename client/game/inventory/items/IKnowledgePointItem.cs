namespace Tessary.Client.Game.Inventory.Items;

/// <summary>Is invested into an ancient wonder.</summary>
public interface IKnowledgePointItem : IInstantItem
{
    int KnowledgePoints { get; }
}
