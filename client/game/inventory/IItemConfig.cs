namespace Tessary.Client.Game.Inventory;

public interface IItemConfig
{
    string Id { get; }

    Rarity Rarity { get; }

    string Name { get; }

    string Description { get; }

    int EffectConfigId { get; }

    int Level { get; }
}
