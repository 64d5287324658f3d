using System.Collections;

namespace Tessary.Platform.Scenes;

/// <summary>
/// A behaviour of a node. On an active node, its life runs wake → enable → injection → start → updates → disable → destroy. On a
/// node that is inactive at first, injection comes before the wake. An exception in a hook, such as <see cref="OnStart"/>, is
/// logged and ends only that call.
/// </summary>
public abstract class Component : SceneObject
{
    private bool enabled = true, woke, ending;

    /// <summary>The node that holds this component. Not available in the constructor yet.</summary>
    public Node Node { get; internal set; } = null!;

    /// <summary>
    /// Whether the component is switched on. A disabled component is neither started nor updated, but its routines go on.
    /// </summary>
    public bool Enabled
    {
        get => enabled;
        set
        {
            enabled = value;
            Refresh();
        }
    }

    /// <summary>True from <see cref="OnEnable"/> until <see cref="OnDisable"/>.</summary>
    public bool IsActiveAndEnabled { get; private set; }

    internal bool IsEnding => ending;

    internal bool CanRunRoutines => !ending && Node is { IsActiveInHierarchy: true };

    internal bool WasInjected { get; set; }

    internal bool HasStarted { get; set; }

    internal int ListedHooks { get; set; }

    internal List<Routine>? RunningRoutines { get; set; }

    /// <summary>
    /// Whether the component is being destroyed. In <see cref="OnDisable"/>, false means that it is only being switched off.
    /// </summary>
    protected bool IsBeingDestroyed => ending || Node.IsBeingDestroyed;

    protected FrameTime Time => Stage.Time;

    /// <summary>
    /// Starts a <see cref="Routine"/> and runs its first step immediately. The routine ends when the node is deactivated or this
    /// component is destroyed. On an inactive node, no routine can start.
    /// </summary>
    public Routine StartRoutine(IEnumerator steps) => Stage.Routines.Start(this, steps);

    /// <summary>Stops the routines that this component has started with the given enumerator.</summary>
    public void StopRoutine(IEnumerator steps)
    {
        while (RunningRoutines?.Find(routine => routine.Steps == steps) is { } found)
            found.Stop();
    }

    public void StopAllRoutines()
    {
        if (RunningRoutines is not { Count: > 0 })
            return;
        foreach (var routine in RunningRoutines.ToArray())
            routine.Stop();
    }

    /// <summary>Destroys this component immediately. Its node stays.</summary>
    public sealed override void DestroyNow()
    {
        if (ending)
            return;
        ending = true;
        Refresh();
        Run(Hook.Destroy);
        IsDestroyed = true;
        Node.Remove(this);
    }

    public override string ToString() => $"{GetType().Name} on {Node}";

    /// <summary>Wakes, enables or disables the component if its own state or that of its node has changed.</summary>
    internal void Refresh()
    {
        if (!woke && CanRunRoutines)
        {
            woke = true;
            Run(Hook.Wake);
        }

        if (!CanRunRoutines)
            StopAllRoutines();
        var on = enabled && CanRunRoutines;
        if (on == IsActiveAndEnabled)
            return;
        IsActiveAndEnabled = on;
        if (on)
            Stage.Hooks.Add(this);
        Run(on ? Hook.Enable : Hook.Disable);
    }

    internal void Run(Hook hook)
    {
        try
        {
            switch (hook)
            {
                case Hook.Update: OnUpdate(); break;
                case Hook.LateUpdate: OnLateUpdate(); break;
                case Hook.Wake: OnWake(); break;
                case Hook.Enable: OnEnable(); break;
                case Hook.Start: OnStart(); break;
                case Hook.Disable: OnDisable(); break;
                case Hook.Destroy: OnDestroy(); break;
                case Hook.Pause or Hook.Resume: OnPause(hook == Hook.Pause); break;
                case Hook.Quit: OnQuit(); break;
                case Hook.SizeChanged: OnSizeChanged(); break;
                case Hook.ParentChanged: OnParentChanged(); break;
                case Hook.ChildrenChanged: OnChildrenChanged(); break;
            }
        }
        catch (Exception exception)
        {
            Log.Exception(exception, $"{hook} hook of {this}");
        }
    }

    /// <summary>
    /// Called once, when the node is active for the first time, even if the component is disabled. Values from the template are
    /// already set, but injected members may still be empty.
    /// </summary>
    protected virtual void OnWake() { }

    /// <summary>
    /// Called whenever the component becomes enabled on an active node. The first call can come before injection.
    /// </summary>
    protected virtual void OnEnable() { }

    /// <summary>
    /// Called once, before the first update. By then the component is injected, and the code that created it has set it up.
    /// </summary>
    protected virtual void OnStart() { }

    protected virtual void OnUpdate() { }

    /// <summary>Called in every frame, after all updates, routines, animators and tweens.</summary>
    protected virtual void OnLateUpdate() { }

    /// <summary>
    /// Called whenever an active component is disabled or destroyed, or its node is deactivated.
    /// </summary>
    protected virtual void OnDisable() { }

    /// <summary>Called once, when the component is destroyed, even if it never woke.</summary>
    protected virtual void OnDestroy() { }

    /// <summary>Called when the program goes to the background (true) or comes back (false).</summary>
    protected virtual void OnPause(bool paused) { }

    /// <summary>Called when the program is about to end. Nothing has been destroyed yet.</summary>
    protected virtual void OnQuit() { }

    /// <summary>
    /// Called when the node's <see cref="Node.Size"/> or pivot has changed, while the component is active and enabled.
    /// </summary>
    protected virtual void OnSizeChanged() { }

    /// <summary>
    /// Called when the node or one of its ancestors has got another parent, while the component is active and enabled.
    /// </summary>
    protected virtual void OnParentChanged() { }

    /// <summary>
    /// Called when a child was added, removed, reordered or switched on or off, while the component is active and enabled.
    /// </summary>
    protected virtual void OnChildrenChanged() { }
}
