/*
 * Names units and squads; the item tooltip multiplies squads by squad size.
 */
namespace Tessary.Client.Game.Inventory.Items;

public interface IUnitItemConfig : IItemConfig
{
    /// <summary>Base names.</summary>
    IReadOnlyList<string> UnitConfigIds { get; }

    int Squads { get; }
}
