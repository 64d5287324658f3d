namespace Tessary.Client.Game.Hud.FlyingIcons;

/// <summary>An icon has arrived, or could not fly and counts as arrived. Carries the target that its template names.</summary>
public sealed class FlyingBlimpAnimationCompletedSignal : Signal<FlyingBlimpAnimationCompletedSignal, FlyingBlimpTargetEnum>;
