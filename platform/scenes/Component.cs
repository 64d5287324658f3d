using System.Collections;

namespace Tessary.Platform.Scenes;

/// <summary>
/// A behaviour of a node. Its life runs wake → enable → injection → start → updates → disable → destroy. The code that creates a
/// component can still set it up before the start. An exception in a hook, such as <see cref="OnStart"/>, is logged and ends only
/// that call.
/// </summary>
public abstract class Component : SceneObject
{
    private bool enabled = true, woke, ending;

    /// <summary>The node this sits on; set before any template value or hook, but after the constructor.</summary>
    public Node Node { get; internal set; } = null!;

    /// <summary>A disabled component gets no start and no updates; its routines go on.</summary>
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
    /// Runs the first step now and the others as their waits end; see <see cref="Routine"/>. The routine ends when the node is
    /// deactivated or this component destroyed; on an inactive node it does not start.
    /// </summary>
    public Routine StartRoutine(IEnumerator steps) => Stage.Routines.Start(this, steps);

    /// <summary>Stops the routines that were started here with that enumerator.</summary>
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

    /// <summary>Removes this component; its node stays.</summary>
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

    /// <summary>Runs whichever of wake, enable and disable the node's state calls for.</summary>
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
        Stage.HierarchyVersion++;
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
    /// Once, when the node is first active, even if this is disabled. Wired fields are set, injected ones are not.
    /// </summary>
    protected virtual void OnWake() { }

    /// <summary>Whenever this becomes both enabled and active; the first time before injection.</summary>
    protected virtual void OnEnable() { }

    /// <summary>
    /// Once, before the first update. By then the component is injected, and the code that created it has set it up.
    /// </summary>
    protected virtual void OnStart() { }

    protected virtual void OnUpdate() { }

    /// <summary>After all updates, routines, animators and tweens of the frame.</summary>
    protected virtual void OnLateUpdate() { }

    /// <summary>Whenever this stops being enabled and active, also just before it is destroyed.</summary>
    protected virtual void OnDisable() { }

    /// <summary>Once, even for a component that never woke or was never injected.</summary>
    protected virtual void OnDestroy() { }

    /// <summary>The program went to the background (true) or came back (false).</summary>
    protected virtual void OnPause(bool paused) { }

    /// <summary>The program is about to end; everything is still alive.</summary>
    protected virtual void OnQuit() { }

    /// <summary>The node's <see cref="Node.Size"/> or pivot changed. Only while active and enabled.</summary>
    protected virtual void OnSizeChanged() { }

    /// <summary>The node or one of its ancestors got another parent. Only while active and enabled.</summary>
    protected virtual void OnParentChanged() { }

    /// <summary>A child came, went, moved in the order or was switched on or off. Only while active and enabled.</summary>
    protected virtual void OnChildrenChanged() { }
}
