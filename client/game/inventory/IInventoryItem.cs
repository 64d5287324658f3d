namespace Tessary.Client.Game.Inventory;

/// <summary>A stack of equal items in the player's inventory.</summary>
public interface IInventoryItem
{
    /// <summary>
    /// The item's id. A spell can have the same id as another item, because the client numbers the spells itself.
    /// </summary>
    int Id { get; }

    /// <summary>Never negative.</summary>
    int Amount { get; set; }

    /// <summary>The id of the item's configuration, which all items of the same kind share. Empty for spells.</summary>
    string Subtype { get; }

    bool IsNew { get; }

    /// <summary>When the item last changed, in the server's time. 0 if the time is not known.</summary>
    int ChangedAt { get; }

    Rarity Rarity { get; }

    /// <summary>The spell fragments that the player gets for disenchanting one item of the stack, without any bonus.</summary>
    int SpellFragments { get; }

    void ApplyOn(IItemHandler handler);
}
