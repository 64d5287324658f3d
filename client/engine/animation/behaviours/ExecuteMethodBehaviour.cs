/*
 * Runs a named set of methods when the animator enters the state that has this behaviour.
 */
namespace Tessary.Client.Engine.Animation.Behaviours;

public sealed class ExecuteMethodBehaviour : ManagerBehaviour<AnimatorMethodCallManager>
{
    public string MethodSetName { get; set; } = "";

    protected override void InternalOnStateEnter(AnimatorMethodCallManager manager) => manager.ExecuteMethodSet(MethodSetName);
}
