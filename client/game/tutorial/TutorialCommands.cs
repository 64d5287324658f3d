/*
 * Declares two commands without data, which TutorialConfiguration maps to TutorialController.
 */
namespace Tessary.Client.Game.Tutorial;

public sealed class StartTutorialCommand : Command;

public sealed class CompleteTutorialCommand : Command;
