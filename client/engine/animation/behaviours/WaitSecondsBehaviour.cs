namespace Tessary.Client.Engine.Animation.Behaviours;

/// <summary>Sets the trigger only after the animator has been in the state for <see cref="WaitForSeconds"/>.</summary>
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
