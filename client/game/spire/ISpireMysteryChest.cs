namespace Tessary.Client.Game.Spire;

public interface ISpireMysteryChest
{
    /// <summary>One of the fixed places on the map, from 1.</summary>
    int ChestLocationId { get; }

    string RewardId { get; }

    MysteryChestRarity Rarity { get; }

    MysteryChestState ChestState { get; }
}
