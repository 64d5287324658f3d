namespace Tessary.Client.Game.Hud.FlyingIcons;

/// <summary>A target for flying icons. The icons fly to the middle of the node that holds this component.</summary>
public sealed class FlyingBlimpTarget : Component
{
    [Wired] private readonly FlyingBlimpTargetEnum kind;

    private IFlyingBlimpManipulator manipulator = null!;

    /// <summary>Makes flying icons land here again, after another target has taken over.</summary>
    public void ReInitialize() => manipulator.RegisterTarget(kind, this);

    [Inject]
    private void Initialize(IFlyingBlimpManipulator manipulator)
    {
        this.manipulator = manipulator;
        ReInitialize();
    }
}
