namespace Tessary.Client.Game.Tutorial;

[Unbuilt]
public sealed class StartTutorialCommand : Command;

[Unbuilt]
public sealed class CompleteTutorialCommand : Command;
