/*
 * Declares a signal that hands one string to its subscribers.
 */
namespace Tessary.Client.Game.Social.Crm;

public sealed class CrmDisplayPointReachedSignal : Signal<CrmDisplayPointReachedSignal, string>;
