namespace Tessary.Client.Engine.Animation.Behaviours;

/// <summary>When its state is entered, acts on the manager beside the animator; without one it does nothing.</summary>
public abstract class ManagerBehaviour<TManager> : StateBehaviour where TManager : Component
{
    public sealed override void OnEnter(Animator animator)
    {
        if (animator.Node.Get<TManager>() is { } manager)
            InternalOnStateEnter(manager);
    }

    protected abstract void InternalOnStateEnter(TManager manager);
}
