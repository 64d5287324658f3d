namespace Tessary.Client.Game.Hud.FlyingIcons;

public interface IFlyingBlimpManipulator
{
    /// <summary>It takes the place of the earlier target of that kind.</summary>
    void RegisterTarget(FlyingBlimpTargetEnum kind, FlyingBlimpTarget target);
}
