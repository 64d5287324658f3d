namespace Tessary.Client.Engine.Animation.Behaviours;

/// <summary>
/// When the animator enters the state, calls the <typeparamref name="TManager"/> on the animator's node, if there is one.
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
