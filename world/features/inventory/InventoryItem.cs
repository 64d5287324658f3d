using System.Text.Json.Serialization;

namespace Tessary.World.Features;

/// <param name="Type">One of the constants of <see cref="Satchel"/>.</param>
/// <param name="SubType">A blueprint's id, an item's or a kit's.</param>
/// <param name="Chapter">For kits, the chapter in which it was gained.</param>
/// <param name="Stage">For evolving buildings.</param>
internal sealed record InventoryItem(int Id, string Type, string SubType, int Amount, int Chapter = 0, int Stage = 0)
{
    /// <summary>When some were last added.</summary>
    public long ChangedAt { get; init; }

    /// <summary>False for a building that this version of the game does not know. It is kept, but not shown.</summary>
    [JsonIgnore]
    public bool IsKnown => Type != Satchel.Buildings || Blueprints.Find(SubType) is not null;
}
