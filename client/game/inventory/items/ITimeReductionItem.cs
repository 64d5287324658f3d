namespace Tessary.Client.Game.Inventory.Items;

/// <summary>Shortens one running countdown.</summary>
public interface ITimeReductionItem : IInstantItem
{
    int Seconds { get; }
}
