using Tessary.Api.Records;

namespace Tessary.Client.Game.Inventory.Items;

public interface IUnitItemConfig : IItemConfig
{
    /// <summary>The base names of the units that the item gives. A base name is the same for all levels of a unit.</summary>
    IReadOnlyList<string> UnitConfigIds { get; }

    int Squads { get; }
}

public sealed class UnitItemConfig(ItemVO vo, int squads, IReadOnlyList<string> unitConfigIds) : ItemConfig(vo), IUnitItemConfig
{
    public int Squads => squads;

    public IReadOnlyList<string> UnitConfigIds => unitConfigIds;

    public override string FormattedBenefit => Squads.ToString();
}
