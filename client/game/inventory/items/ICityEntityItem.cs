namespace Tessary.Client.Game.Inventory.Items;

/// <summary>A building that waits for its place in the city.</summary>
public interface ICityEntityItem : IInventoryItem
{
    ICityEntityConfig CityEntityConfig { get; }

    /// <summary>Only for a building that grows with the player's chapter.</summary>
    int? ChapterIndex { get; }
}
