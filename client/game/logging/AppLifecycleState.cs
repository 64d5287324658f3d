/*
 * Names lifecycle steps in lower snake case; renaming a member changes its ToString text.
 */
namespace Tessary.Client.Game.Logging;

public enum AppLifecycleState
{
    to_background,
    to_foreground,
    exit,
    terminate,
    start,
}
