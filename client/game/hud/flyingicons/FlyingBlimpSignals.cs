namespace Tessary.Client.Game.Hud.FlyingIcons;

/// <summary>A flying icon has arrived. The parameter is the target set in the icon's template.</summary>
public sealed class FlyingBlimpAnimationCompletedSignal : Signal<FlyingBlimpAnimationCompletedSignal, FlyingBlimpTargetEnum>;
