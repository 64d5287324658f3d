namespace Tessary.Platform.Injection;

/// <summary>
/// Makes a container and injects the components of its scene. When this context wakes, the <see cref="IInstaller"/> components on
/// its node and below add their bindings, the non-lazy instances are made, and the scene is injected. When it starts, the
/// <see cref="IInitializable"/> instances are called. The node and its container survive scene loads.
/// </summary>
public sealed class InjectionContext : Component
{
    private IReadOnlyList<ITickable> tickables = [];
    private bool installed;

    public Container Container { get; } = new();

    /// <summary>
    /// Lets a host or a test replace bindings. <see cref="Install"/> is called after all installers, before the scene is
    /// injected.
    /// </summary>
    public sealed class Overrides
    {
        public Action<Container>? Install { get; set; }
    }

    protected override void OnWake()
    {
        var roots = Node.Scene!.Roots.ToArray();
        Node.KeepAcrossScenes();
        foreach (var installer in Node.GetAllInChildren<IInstaller>())
            Container.Install(installer);
        Stage.Get<Overrides>().Install?.Invoke(Container);
        Container.CreateNonLazy();
        foreach (var root in roots)
            Container.InjectTree(root);
        installed = true;
    }

    protected override void OnStart()
    {
        if (!installed)
            return;
        foreach (var initializable in Container.ResolveAll<IInitializable>())
            Guarded(initializable, static target => target.Initialize());
        tickables = Container.ResolveAll<ITickable>();
    }

    protected override void OnUpdate()
    {
        for (var i = 0; i < tickables.Count; i++)
            Guarded(tickables[i], static target => target.Tick());
    }

    protected override void OnDestroy() => Container.Dispose();

    private static void Guarded<T>(T target, Action<T> call) where T : class
    {
        try
        {
            call(target);
        }
        catch (Exception exception)
        {
            Log.Exception(exception, target.GetType().Name);
        }
    }
}
