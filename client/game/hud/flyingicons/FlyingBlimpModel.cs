namespace Tessary.Client.Game.Hud.FlyingIcons;

public interface IFlyingBlimpManipulator
{
    /// <summary>Replaces an earlier target of the same kind.</summary>
    void RegisterTarget(FlyingBlimpTargetEnum kind, FlyingBlimpTarget target);
}

public interface IFlyingBlimpViewProvider
{
    /// <summary>In screen pixels. Null if there is no target of this kind.</summary>
    Vector2? GetTargetPosition(FlyingBlimpTargetEnum kind);
}

public sealed class FlyingBlimpModel : InvalidatableModel, IFlyingBlimpManipulator, IFlyingBlimpViewProvider
{
    private readonly Dictionary<FlyingBlimpTargetEnum, WeakReference<FlyingBlimpTarget>> targets = [];

    // Holds targets by weak references: a strong one would keep the target's closed window in memory.
    public void RegisterTarget(FlyingBlimpTargetEnum kind, FlyingBlimpTarget target) => targets[kind] = new(target);

    public Vector2? GetTargetPosition(FlyingBlimpTargetEnum kind) =>
        targets.TryGetValue(kind, out var known) && known.TryGetTarget(out var target) && target.IsAlive()
            ? target.Node.WorldRect.Center
            : null;

    public override void Invalidate() => targets.Clear();
}
