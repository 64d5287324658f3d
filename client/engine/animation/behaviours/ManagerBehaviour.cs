namespace Tessary.Client.Engine.Animation.Behaviours;

/// <summary>
/// When the animator enters the state, acts on the manager on the animator's node. Does nothing if there is no manager.
/// </summary>
public abstract class ManagerBehaviour<TManager> : StateBehaviour where TManager : Component
{
    public sealed override void OnEnter(Animator animator)
    {
        if (animator.Node.Get<TManager>() is { } manager)
            InternalOnStateEnter(manager);
    }

    protected abstract void InternalOnStateEnter(TManager manager);
}
