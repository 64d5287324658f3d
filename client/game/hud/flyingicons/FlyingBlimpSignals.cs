namespace Tessary.Client.Game.Hud.FlyingIcons;

/// <summary>
/// An icon has reached its target, or its flight was skipped. The argument is the target from the icon's template.
/// </summary>
public sealed class FlyingBlimpAnimationCompletedSignal : Signal<FlyingBlimpAnimationCompletedSignal, FlyingBlimpTargetEnum>;
