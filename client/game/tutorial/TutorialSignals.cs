namespace Tessary.Client.Game.Tutorial;

public sealed class TutorialFinishedSignal : Signal<TutorialFinishedSignal>;
