namespace Tessary.Client.Engine.Animation.Behaviours;

/// <summary>Sets a trigger of the animator when the animator enters the state.</summary>
public class TriggerParameterBehaviour : StateBehaviour
{
    public string SetTrigger { get; set; } = "";

    /// <summary>Whether to reset the trigger when the animator leaves the state.</summary>
    public bool ResetTrigger { get; set; }

    public override void OnEnter(Animator animator) => animator.SetTrigger(SetTrigger);

    public override void OnExit(Animator animator)
    {
        if (ResetTrigger)
            animator.ResetTrigger(SetTrigger);
    }
}
