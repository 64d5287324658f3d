/*
 * Holds the count for one id and its optional group.
 */
namespace Tessary.Client.Game.Hud.Indicators;

public sealed record Indicator(IndicatorId Id, int Value, IndicatorId? Group);
