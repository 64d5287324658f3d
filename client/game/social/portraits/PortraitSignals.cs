/*
 * Declares a signal that carries a list of portrait configs to its subscribers.
 */
namespace Tessary.Client.Game.Social.Portraits;

public sealed class NewPortraitsUnlockedSignal : Signal<NewPortraitsUnlockedSignal, List<IPortraitConfig>>;
