/*
 * Announces a culture update without payload, so listeners must read the values themselves.
 */
namespace Tessary.Client.Game.Model.Culture;

public sealed class CultureUpdatedSignal : Signal<CultureUpdatedSignal>;
