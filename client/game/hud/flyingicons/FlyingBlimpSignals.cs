namespace Tessary.Client.Game.Hud.FlyingIcons;

/// <summary>
/// An icon has reached its target, or its flight was skipped. Passes the target that is set in the icon's template, even if the
/// icon was sent to another target.
/// </summary>
public sealed class FlyingBlimpAnimationCompletedSignal : Signal<FlyingBlimpAnimationCompletedSignal, FlyingBlimpTargetEnum>;
