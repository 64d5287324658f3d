namespace Tessary.Client.Engine.Ui.Effects;

/// <summary>Starts an animator somewhere in its state, so that copies run out of step.</summary>
public sealed class AnimatorStartRandomTime : Component
{
    [Wired] private readonly Animator animator = null!;

    protected override void OnStart() => animator.Play(animator.StateName, Stage.Get<RandomSource>().Value());
}
