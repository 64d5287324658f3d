namespace Tessary.Client.Game.Hud.FlyingIcons;

/// <summary>A flying icon has arrived. The parameter is the icon's usual target, even if the icon flew elsewhere.</summary>
public sealed class FlyingBlimpAnimationCompletedSignal : Signal<FlyingBlimpAnimationCompletedSignal, FlyingBlimpTargetEnum>;
