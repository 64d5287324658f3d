/*
 * Shows the population that a building provides, as the configured amount plus a boost. GuestsOf
 * calculates the boost and is static, so other code can get it without creating a row. The value,
 * the tooltip and the boost mark all use it through Additional.
 */
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Infos.Rows;

public sealed class PopulationInfoRow(IEffectsModelDataProvider effects) : BuildingInfoRow
{
    /// <summary>Returns the extra population that a residence gets from an ancient wonder.</summary>
    public static int GuestsOf(ICityEntityConfig config, IEffectsModelDataProvider effects) => (int)MathF.Floor(
        effects.GetFirstEffectAdditionalValue(
            EffectActionName.RESIDENTIAL_POPULATION_BOOST, Housed(config), config.BaseEntityName));

    public override string GetLabel() => this._("Population:");

    public override ResourceType? GetResourceType() => ResourceType.POPULATION;

    public override Sprite? GetResourceIcon() => Sprites.GetPopulationIcon();

    /// <summary>
    /// The extra line appears just for a positive boost; otherwise null leaves it out.
    /// </summary>
    public override ITooltipConfig GetInfoRowTooltipConfig() => RequirementContext(
        ResourceType.POPULATION,
        Additional(CurrentLevelEntityConfig) is > 0 and var added
            ? (this._("Ancient Wonder Boost:"), $"+{added.AsFormattedAmount()}")
            : null);

    /// <summary>
    /// The boost is already rounded down, so 100 residents with a boost of 12.7 give 112.
    /// </summary>
    protected override int GetInternalValue(ICityEntityConfig config) => Housed(config) + Additional(config);

    protected override bool IsBoosted() => Additional(CurrentLevelEntityConfig) > 0;

    /// <summary>
    /// The amount before boosts, which is also the base from which GuestsOf calculates.
    /// </summary>
    private static int Housed(ICityEntityConfig config) => config.Provisions.GetResource(ResourceType.POPULATION).Value;

    private int Additional(ICityEntityConfig config) => GuestsOf(config, effects);
}
