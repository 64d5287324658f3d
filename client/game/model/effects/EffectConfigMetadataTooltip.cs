/*
 * Holds the tooltip texts and title icon id that belong to one effect config.
 */
namespace Tessary.Client.Game.Model.Effects;

public sealed record EffectConfigMetadataTooltip(int EffectConfigId, string Title, string TitleIconId, string Description);
