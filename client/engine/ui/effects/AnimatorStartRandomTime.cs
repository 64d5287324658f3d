namespace Tessary.Client.Engine.Ui.Effects;

/// <summary>Starts an animation at a random point, so that several copies of it do not move in step.</summary>
public sealed class AnimatorStartRandomTime : Component
{
    [Wired] private readonly Animator animator = null!;

    protected override void OnStart() => animator.Play(animator.StateName, Stage.Get<RandomSource>().Value());
}
