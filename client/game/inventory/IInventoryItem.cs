namespace Tessary.Client.Game.Inventory;

/// <summary>A stack of what the player owns and has not used yet.</summary>
public interface IInventoryItem
{
    /// <summary>
    /// Identifies the entry in requests. The ids of spells are numbered separately, so another item may have the same one.
    /// </summary>
    int Id { get; }

    /// <summary>Never negative.</summary>
    int Amount { get; set; }

    /// <summary>The id of the item's configuration, which all items of the same kind share.</summary>
    string Subtype { get; }

    bool IsNew { get; }

    /// <summary>The server's time; 0 if it is not known.</summary>
    int ChangedAt { get; }

    Rarity Rarity { get; }

    /// <summary>What disenchanting one piece yields.</summary>
    int SpellFragments { get; }

    void ApplyOn(IItemHandler handler);
}
