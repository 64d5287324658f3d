namespace Tessary.World.Features;

/// <summary>
/// The player's buildings, items and kits (which offer a choice of rewards). Spells are in the city's <see cref="City.Stock"/>.
/// </summary>
internal static class Inventory
{
    public const string Buildings = "city_entity", Items = "item", Kits = "reward_selection_kit";

    /// <summary>Adds something to the inventory. Equal items share one entry.</summary>
    public static void Add(City city, string type, string subType, int amount = 1, int stage = 0)
    {
        if (amount < 1)
            return;
        var chapter = type == Kits ? Research.ChapterOf(city) : 0;
        var place = city.Inventory.FindIndex(
            item => (item.Type, item.SubType, item.Chapter, item.Stage) == (type, subType, chapter, stage));
        if (place < 0)
            city.Inventory.Add(
                new InventoryItem(++city.LastInventoryItemId, type, subType, amount, chapter, stage) { ChangedAt = city.Now });
        else
            city.Inventory[place] = city.Inventory[place] with
            {
                Amount = city.Inventory[place].Amount + amount,
                ChangedAt = city.Now,
            };
    }

    public static InventoryItem Get(City city, int id) => city.Inventory.Find(item => item.Id == id)
        ?? throw new RefusalException("Item not found", "That item is no longer in your inventory.");

    /// <summary>Takes one or more items from a stack in the inventory.</summary>
    public static InventoryItem Take(City city, int id, int amount = 1)
    {
        var item = Get(city, id);
        if (amount < 1 || amount > item.Amount)
            throw new RefusalException("Not enough items", "You do not have that many of them.");
        var place = city.Inventory.IndexOf(item);
        if (amount == item.Amount)
            city.Inventory.RemoveAt(place);
        else
            city.Inventory[place] = item with { Amount = item.Amount - amount };
        return item;
    }

    public static int Count(City city, string subType) =>
        city.Inventory.Where(item => item.SubType == subType).Sum(item => item.Amount);

    /// <summary>Uses up that many items of one kind, whichever inventory entries hold them.</summary>
    public static void TakeAny(City city, string subType, int amount)
    {
        if (Count(city, subType) < amount)
            throw new RefusalException("Not enough items", "You do not have that many of them.");
        while (amount > 0)
        {
            var item = city.Inventory.First(item => item.SubType == subType);
            var part = Math.Min(amount, item.Amount);
            Take(city, item.Id, part);
            amount -= part;
        }
    }

    /// <summary>Takes one item out of the inventory to use it, and returns what it does. Refuses buildings and kits.</summary>
    public static InstantItem TakeInstant(City city, int id) => Take(city, id) is { Type: Items } item
        ? InstantItem.Find(item.SubType)!
        : throw new RefusalException("Not possible", "That cannot be used this way.");
}
