namespace Tessary.Platform.Animation;

/// <summary>
/// Code that runs when an <see cref="Animator"/> enters a state, stays in it or leaves it. In the animation's XML file, the state
/// contains an element with the name of the subclass, and the element's attributes set the members. Each animator has its own
/// instances. No container injects them.
/// </summary>
public abstract class StateBehaviour
{
    /// <summary>Called when the animator enters the state, even if it was in the same state before.</summary>
    public virtual void OnEnter(Animator animator) { }

    /// <summary>Called once per frame, beginning with the frame after the animator has entered the state.</summary>
    public virtual void OnUpdate(Animator animator) { }

    /// <summary>Called when the animator leaves the state, just before it enters the next one.</summary>
    public virtual void OnExit(Animator animator) { }
}
