namespace Tessary.Client.Game.Hud.FlyingIcons;

/// <summary>Icons of its kind fly to the middle of its node.</summary>
public sealed class FlyingBlimpTarget : Component
{
    [Wired] private readonly FlyingBlimpTargetEnum kind;

    private IFlyingBlimpManipulator manipulator = null!;

    /// <summary>Takes its place back from a target of the same kind that came later.</summary>
    public void ReInitialize() => manipulator.RegisterTarget(kind, this);

    [Inject]
    private void Initialize(IFlyingBlimpManipulator manipulator)
    {
        this.manipulator = manipulator;
        ReInitialize();
    }
}
