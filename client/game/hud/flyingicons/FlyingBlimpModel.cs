namespace Tessary.Client.Game.Hud.FlyingIcons;

public interface IFlyingBlimpManipulator
{
    /// <summary>It takes the place of the earlier target of that kind.</summary>
    void RegisterTarget(FlyingBlimpTargetEnum kind, FlyingBlimpTarget target);
}

public interface IFlyingBlimpViewProvider
{
    /// <summary>In screen pixels; none if there is no such target, or none any more.</summary>
    Vector2? GetTargetPosition(FlyingBlimpTargetEnum kind);
}

public sealed class FlyingBlimpModel : InvalidatableModel, IFlyingBlimpManipulator, IFlyingBlimpViewProvider
{
    private readonly Dictionary<FlyingBlimpTargetEnum, WeakReference<FlyingBlimpTarget>> targets = [];

    // Weakly, or a target would keep its whole closed window in memory.
    public void RegisterTarget(FlyingBlimpTargetEnum kind, FlyingBlimpTarget target) => targets[kind] = new(target);

    public Vector2? GetTargetPosition(FlyingBlimpTargetEnum kind) =>
        targets.TryGetValue(kind, out var known) && known.TryGetTarget(out var target) && target.IsAlive()
            ? target.Node.WorldRect.Center
            : null;

    public override void Invalidate() => targets.Clear();
}
