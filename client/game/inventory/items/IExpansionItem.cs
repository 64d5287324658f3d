namespace Tessary.Client.Game.Inventory.Items;

/// <summary>Grants a piece of land.</summary>
public interface IExpansionItem : IInstantItem;
