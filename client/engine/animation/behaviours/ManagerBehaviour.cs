namespace Tessary.Client.Engine.Animation.Behaviours;

/// <summary>
/// When the animator enters this behaviour's state, passes the <typeparamref name="TManager"/> on the animator's node to
/// <see cref="InternalOnStateEnter"/>. If the node has no such component, nothing happens.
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
