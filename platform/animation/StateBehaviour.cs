namespace Tessary.Platform.Animation;

/// <summary>
/// Code that belongs to a state, written inside it as an element named after the subclass, whose attributes set its members.
/// Every animator has instances of its own. They are not injected.
/// </summary>
public abstract class StateBehaviour
{
    /// <summary>The state was entered, also from itself.</summary>
    public virtual void OnEnter(Animator animator) { }

    /// <summary>Once per step of the animator after the one that entered the state.</summary>
    public virtual void OnUpdate(Animator animator) { }

    /// <summary>The state was left for another, just before that one is entered.</summary>
    public virtual void OnExit(Animator animator) { }
}
