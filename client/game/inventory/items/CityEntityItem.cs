using Tessary.Api.Records;
using Tessary.Client.Game.Buildings.Configs;

namespace Tessary.Client.Game.Inventory.Items;

/// <summary>A building in the inventory. The player can place it in the city.</summary>
public interface ICityEntityItem : IInventoryItem
{
    ICityEntityConfig CityEntityConfig { get; }

    /// <summary>Returns null if the building is the same in every chapter.</summary>
    int? ChapterIndex { get; }
}

public sealed class CityEntityItem(InventoryItemVO vo, ICityEntityConfig config) : InventoryItem(vo), ICityEntityItem
{
    public ICityEntityConfig CityEntityConfig => config;

    public int? ChapterIndex { get; } = config.IsChapterBased ? config.Level : null;

    public override Rarity Rarity => config.Rarity;

    public override int SpellFragments => config.SpellFragments;

    public override void ApplyOn(IItemHandler handler) => handler.HandleBuildingItem(this);
}
