namespace Tessary.Platform.Scenes;

/// <summary>
/// One running instance of the program, with its scenes, time and services. The stage runs the frames. Other threads may use only
/// the members whose comments allow this. The program has one stage. Tests run many stages at the same time, and the code of a
/// test sees only its own stage.
/// </summary>
public sealed class Stage : IDisposable
{
    private static readonly Lock Gate = new();
    private static readonly AsyncLocal<Stage?> Flowing = new();
    private static Stage? sole;
    private static volatile bool areSeveral;
    private static int serviceSlots;

    private readonly List<Action>[] phases = [.. Enum.GetValues<FramePhase>().Select(_ => new List<Action>())];
    private readonly List<object> servicesByAge = [];
    private object?[] services = new object?[64];
    private bool disposed;

    /// <summary>Makes a stage and makes it <see cref="Current"/>.</summary>
    public Stage(StageOptions options)
    {
        LogOutput = options.Log;
        DataFolder = options.DataFolder;
        ScreenSize = options.ScreenSize;
        Time = new FrameTime(options.Clock);
        Assets = new AssetLibrary(options.Content);
        Routines = new RoutineRunner(Time);
        Scenes = new SceneSet(this);
        DecodesAhead = options.DecodesAhead;
        lock (Gate)
        {
            areSeveral |= sole is not null;
            sole = this;
        }

        Flowing.Value = this;
    }

    /// <summary>Raised when <see cref="ScreenSize"/> has changed.</summary>
    public event Action? ScreenSizeChanged;

    /// <summary>The running stage. If there is none, creates one with default options and a temporary data folder.</summary>
    public static Stage Current => (areSeveral ? Flowing.Value : sole) ?? MakeBare();

    public FrameTime Time { get; }

    public SceneSet Scenes { get; }

    /// <summary>The templates, sprites, sounds and settings that ship with the program.</summary>
    public AssetLibrary Assets { get; }

    /// <inheritdoc cref="StageOptions.DataFolder"/>
    public string DataFolder { get; }

    /// <summary>The size of the screen in pixels, set by the host.</summary>
    public Vector2 ScreenSize
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            foreach (var listener in Delegate.EnumerateInvocationList(ScreenSizeChanged))
                Guarded(listener, "A listener of the screen's size");
        }
    }

    /// <inheritdoc cref="StageOptions.DecodesAhead"/>
    public bool DecodesAhead { get; set; }

    /// <summary>Whether the program is in the background.</summary>
    public bool IsPaused { get; private set; }

    /// <summary>Whether <see cref="RequestQuit"/> was called. If so, the host ends the program after this frame.</summary>
    public bool QuitRequested { get; private set; }

    internal ILogOutput LogOutput { get; set; }

    internal RoutineRunner Routines { get; }

    internal HookSchedule Hooks { get; } = new();

    /// <summary>
    /// Gets the stage's only instance of a service, and creates it on first use. Any thread may call this. Services replace
    /// static variables, so that a new stage starts as clean as a new process. Disposing the stage disposes its services,
    /// youngest first.
    /// </summary>
    public T Get<T>() where T : class, new()
    {
        var slot = Slot<T>.Index;
        var known = services;
        if (slot < known.Length && known[slot] is T service)
            return service;
        lock (servicesByAge)
            return slot < services.Length && services[slot] is T made ? made : Provide(new T());
    }

    /// <summary>Sets the instance that <see cref="Get{T}"/> returns from now on.</summary>
    public T Provide<T>(T service) where T : class
    {
        var slot = Slot<T>.Index;
        lock (servicesByAge)
        {
            if (slot >= services.Length)
                Array.Resize(ref services, slot * 2);
            services[slot] = service;
            servicesByAge.Add(service);
        }

        return service;
    }

    /// <summary>
    /// Makes this the <see cref="Current"/> stage for the calling code and the tasks that it starts. Each frame calls this first.
    /// </summary>
    public void Enter()
    {
        if (areSeveral && Flowing.Value != this)
            Flowing.Value = this;
    }

    /// <summary>Runs the work in every frame from now on, during the given phase.</summary>
    public void On(FramePhase phase, Action work) => phases[(int)phase].Add(work);

    /// <summary>Runs one frame. An exception is logged and ends only the step in which it was thrown.</summary>
    /// <param name="draw">Draws the finished frame. Null if the frame is not shown.</param>
    public void RunFrame(Action? draw = null)
    {
        Enter();
        Time.BeginFrame();
        Run(FramePhase.Input);
        Run(FramePhase.Events);
        if (Scenes.FinishOperations())
            Routines.ResumeAfterOperations();
        Hooks.RunStarts();
        Hooks.RunUpdates();
        Routines.Resume();
        Run(FramePhase.Animators);
        Run(FramePhase.Tweens);
        Run(FramePhase.Effects);
        Hooks.RunStarts();
        Hooks.RunLateUpdates();
        Hooks.RunDestroys(Time.Elapsed);
        Run(FramePhase.Layout);
        Run(FramePhase.PreRender);
        if (draw is not null)
            Guarded(draw, "Drawing");
        Routines.ResumeAtEndOfFrame();
    }

    /// <summary>Tells every active component that the program went to the background or came back.</summary>
    public void SetPaused(bool paused)
    {
        if (IsPaused == paused)
            return;
        IsPaused = paused;
        Broadcast(paused ? Hook.Pause : Hook.Resume);
    }

    public void RequestQuit() => QuitRequested = true;

    /// <summary>Runs the quit hooks, destroys all nodes and disposes the services.</summary>
    public void Dispose()
    {
        if (disposed)
            return;
        disposed = true;
        Enter();
        Broadcast(Hook.Quit);
        Scenes.DestroyAll();
        for (var i = servicesByAge.Count - 1; i >= 0; i--)
        {
            if (servicesByAge[i] is IDisposable service)
                Guarded(service.Dispose, "Ending a service");
        }

        Assets.Dispose();
        Interlocked.CompareExchange(ref sole, null, this);
        if (Flowing.Value == this)
            Flowing.Value = null;
    }

    private static Stage MakeBare()
    {
        lock (Gate)
            return (areSeveral ? null : sole) ?? new Stage(new StageOptions());
    }

    private static void Guarded(Action work, string what)
    {
        try
        {
            work();
        }
        catch (Exception exception)
        {
            Log.Exception(exception, what);
        }
    }

    private void Broadcast(Hook hook)
    {
        foreach (var component in Scenes.FindAll<Component>())
        {
            if (component.IsActiveAndEnabled)
                component.Run(hook);
        }
    }

    private void Run(FramePhase phase)
    {
        var work = phases[(int)phase];
        for (var i = 0; i < work.Count; i++)
            Guarded(work[i], "A frame service");
    }

    private static class Slot<T>
    {
        public static readonly int Index = Interlocked.Increment(ref serviceSlots);
    }
}
