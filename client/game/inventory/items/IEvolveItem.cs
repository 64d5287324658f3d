namespace Tessary.Client.Game.Inventory.Items;

/// <summary>Raises an evolving building by a stage.</summary>
public interface IEvolveItem : IInstantItem;
