namespace Tessary.Client.Engine.Animation.Behaviours;

/// <summary>
/// Calls <see cref="InternalOnStateEnter"/> when the animator enters this behaviour's state. Nothing happens if the animator's
/// node has no <typeparamref name="TManager"/>.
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
