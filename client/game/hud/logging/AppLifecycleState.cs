/*
 * Lists app lifecycle states, numbered from 0 in declaration order.
 */
namespace Tessary.Client.Game.Hud.Logging;

public enum AppLifecycleState
{
    to_background,
    to_foreground,
    exit,
    terminate,
    start,
}
