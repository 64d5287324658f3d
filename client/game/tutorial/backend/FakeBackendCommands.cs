/*
 * Commands without data that TutorialController executes to switch the faked server answers on and
 * off.
 */
namespace Tessary.Client.Game.Tutorial.Backend;

public sealed class ActivateFakeBackendCommand : Command;

public sealed class DeactivateFakeBackendCommand : Command;
