/*
 * Announces, without data, that the indicator counts have been replaced.
 */
namespace Tessary.Client.Game.Hud.Indicators;

public sealed class IndicatorsModelUpdatedSignal : Signal<IndicatorsModelUpdatedSignal>;
