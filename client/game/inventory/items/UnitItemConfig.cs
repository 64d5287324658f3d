using Tessary.Api.Records;

namespace Tessary.Client.Game.Inventory.Items;

public interface IUnitItemConfig : IItemConfig
{
    /// <summary>Base names.</summary>
    IReadOnlyList<string> UnitConfigIds { get; }

    int Squads { get; }
}

public sealed class UnitItemConfig(ItemVO vo, int squads, IReadOnlyList<string> unitConfigIds) : ItemConfig(vo), IUnitItemConfig
{
    public int Squads => squads;

    public IReadOnlyList<string> UnitConfigIds => unitConfigIds;

    public override string FormattedBenefit => Squads.ToString();
}
