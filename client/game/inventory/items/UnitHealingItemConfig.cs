/*
 * Adds a healing rate to the common item values and shows it as a percentage.
 */
using Tessary.Api.Records;

namespace Tessary.Client.Game.Inventory.Items;

public interface IUnitHealingItemConfig : IItemConfig
{
    /// <summary>The number of revived units, as a share of the full squad.</summary>
    float HealingRate { get; }
}

public sealed class UnitHealingItemConfig : ItemConfig, IUnitHealingItemConfig
{
    public UnitHealingItemConfig(ItemVO vo, float healingRate) : base(vo) => HealingRate = healingRate;

    /// <summary>
    /// Builds a config from separate values, for a caller that has no item record.
    /// </summary>
    public UnitHealingItemConfig(
        string id, string name, string description, int effectConfigId, int level, int spellFragments, Rarity rarity,
        float healingRate) : base(id, name, description, effectConfigId, level, spellFragments, rarity) =>
        HealingRate = healingRate;

    /// <summary>
    /// A share, not a count: 0.25 stands for a quarter of the full squad.
    /// </summary>
    public float HealingRate { get; }

    public override string FormattedBenefit => HealingRate.AsFormattedPercentage();
}
