/*
 * Writes a configured value to a bool parameter of the animator that enters the state.
 */
namespace Tessary.Client.Engine.Animation.Behaviours;

public sealed class SetBoolOnEnterBehaviour : StateBehaviour
{
    public string BoolName { get; set; } = "";

    public bool BoolState { get; set; } = true;

    public override void OnEnter(Animator animator) => animator.SetBool(BoolName, BoolState);
}
