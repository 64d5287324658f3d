/*
 * Declares a signal that carries a display point as text.
 */
namespace Tessary.Client.Game.Shop.Marketing;

public sealed class CrmDisplayPointReachedSignal : Signal<CrmDisplayPointReachedSignal, string>;
