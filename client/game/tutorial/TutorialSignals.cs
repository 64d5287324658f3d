/*
 * Signals without data that TutorialController fires around a tutorial run.
 */
namespace Tessary.Client.Game.Tutorial;

public sealed class TutorialFinishedSignal : Signal<TutorialFinishedSignal>;

public sealed class TutorialStartedSignal : Signal<TutorialStartedSignal>;
