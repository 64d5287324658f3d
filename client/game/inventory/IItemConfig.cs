namespace Tessary.Client.Game.Inventory;

public interface IItemConfig
{
    string Id { get; }

    Rarity Rarity { get; }
}
