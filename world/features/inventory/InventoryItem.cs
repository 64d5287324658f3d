using System.Text.Json.Serialization;

namespace Tessary.World.Features;

/// <param name="Type">One of the constants of <see cref="Inventory"/>.</param>
/// <param name="SubType">The id of the building's blueprint, of the item or of the kit.</param>
/// <param name="Chapter">The research chapter in which the player got a kit (a choice of rewards); 0 for anything else.</param>
/// <param name="Stage">The stage of an evolving building; 0 for anything else.</param>
internal sealed record InventoryItem(int Id, string Type, string SubType, int Amount, int Chapter = 0, int Stage = 0)
{
    /// <summary>When the player last got more of this item.</summary>
    public long ChangedAt { get; init; }

    /// <summary>False for a building that this version of the game does not know. It is kept, but not shown.</summary>
    [JsonIgnore]
    public bool IsKnown => Type != Inventory.Buildings || Blueprints.Find(SubType) is not null;
}
