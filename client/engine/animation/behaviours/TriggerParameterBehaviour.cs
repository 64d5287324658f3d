namespace Tessary.Client.Engine.Animation.Behaviours;

/// <summary>Sets a trigger of its own animator when its state is entered.</summary>
public class TriggerParameterBehaviour : StateBehaviour
{
    public string SetTrigger { get; set; } = "";

    /// <summary>Take the trigger back when the state is left.</summary>
    public bool ResetTrigger { get; set; }

    public override void OnEnter(Animator animator) => animator.SetTrigger(SetTrigger);

    public override void OnExit(Animator animator)
    {
        if (ResetTrigger)
            animator.ResetTrigger(SetTrigger);
    }
}
