namespace Tessary.Client.Game.Hud.FlyingIcons;

/// <summary>
/// An icon has reached its target, or was left out to save memory. The argument is the target that the icon's template names.
/// </summary>
public sealed class FlyingBlimpAnimationCompletedSignal : Signal<FlyingBlimpAnimationCompletedSignal, FlyingBlimpTargetEnum>;
