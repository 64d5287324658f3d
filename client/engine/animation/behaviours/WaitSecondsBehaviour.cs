namespace Tessary.Client.Engine.Animation.Behaviours;

/// <summary>
/// Sets a trigger of the animator when the animator has been in this behaviour's state for <see cref="WaitForSeconds"/>.
/// </summary>
public sealed class WaitSecondsBehaviour : TriggerParameterBehaviour
{
    private float remainingTime;

    public float WaitForSeconds { get; set; }

    public override void OnEnter(Animator animator) => remainingTime = WaitForSeconds;

    public override void OnUpdate(Animator animator)
    {
        remainingTime -= animator.Stage.Time.Delta;
        if (remainingTime <= 0)
            animator.SetTrigger(SetTrigger);
    }
}
