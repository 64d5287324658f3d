using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Inventory.Items;

public sealed class CityEntityItem(InventoryItemVO vo, ICityEntityConfig config) : InventoryItem(vo), ICityEntityItem
{
    public ICityEntityConfig CityEntityConfig => config;

    public int? ChapterIndex { get; } = config.IsChapterBased ? config.Level : null;

    public override Rarity Rarity => config.Rarity;

    public override int SpellFragments => config.SpellFragments;

    public override void ApplyOn(IItemHandler handler) => handler.HandleBuildingItem(this);
}
