/*
 * Pairs the metadata of a building effect with the config of its city entity.
 */
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Effects;

namespace Tessary.Client.Game.Hud.Tooltips;

public sealed record BuildingBonusRowTooltipParam(
    EffectConfigMetadataTooltip EffectConfigMetadataTooltip, ICityEntityConfig CityEntityConfig);
