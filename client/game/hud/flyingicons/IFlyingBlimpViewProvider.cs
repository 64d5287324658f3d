namespace Tessary.Client.Game.Hud.FlyingIcons;

public interface IFlyingBlimpViewProvider
{
    /// <summary>In screen pixels; none if there is no such target, or none any more.</summary>
    Vector2? GetTargetPosition(FlyingBlimpTargetEnum kind);
}
