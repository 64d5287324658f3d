/*
 * Commands that launch a flying icon, from a map position or from a node.
 */
namespace Tessary.Client.Game.Hud.FlyingIcons;

public sealed class FlyingBlimpCommand : Command<FlyingBlimpParameter>;

public sealed class UIFlyingBlimpCommand : Command<UIFlyingBlimpParameter>;
