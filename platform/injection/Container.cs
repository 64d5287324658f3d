using Tessary.Platform.Signals;

namespace Tessary.Platform.Injection;

/// <summary>
/// Creates objects and gives them the other objects that they need. Signals, their triggers and commands need no binding. Asking
/// for any other type without a binding is an error. Use the container only on the main thread.
/// </summary>
public sealed partial class Container : IDisposable
{
    private readonly Dictionary<Type, List<Binding>> bindings = [];
    private readonly Dictionary<(Type Type, string? Instance), Provider> shared = [];
    private readonly Dictionary<Template, Provider> copies = [];
    private readonly List<Provider> nonLazy = [];
    private readonly List<IDisposable> owned = [];
    private int version;

    public Container() => Bind<Container>().ToInstance(this);

    /// <summary>
    /// For tests of a single class: makes a stand-in for each interface that has no binding. While this is set, a command without
    /// a controller does nothing when it is executed. Otherwise, it throws an exception.
    /// </summary>
    public Func<Type, object>? MakeStandIn { get; set; }

    /// <summary>
    /// Starts a binding for a class or interface. If several bindings fit a request equally well, the latest one is used.
    /// </summary>
    public Binder<TContract> Bind<TContract>() where TContract : class => new(this);

    /// <summary>Does the same as <see cref="Binder{TContract}.To{T}"/>, for types that are only known at run time.</summary>
    public Binding Bind(Type contract, Type type, string? instance = null) => type.IsAssignableTo(contract)
        ? Add(contract, Shared(type, instance))
        : throw new InjectionException($"{type.Name} cannot be bound as {contract.Name}: it is none.");

    /// <summary>
    /// Declares a signal. <see cref="SignalBinding.FiredBy{TOwner}"/> of the result limits which classes may fire it.
    /// </summary>
    public SignalBinding BindSignal<TSignal>() where TSignal : SignalBase => BindSignal(typeof(TSignal));

    /// <inheritdoc cref="BindSignal{TSignal}"/>
    public SignalBinding BindSignal(Type signal)
    {
        var family = signal.BaseType!;
        var trigger = family.GetNestedType("Trigger")!.MakeGenericType(family.GenericTypeArguments);
        return new SignalBinding(Add(trigger, Shared(trigger)));
    }

    /// <summary>
    /// Begins to bind a command to a controller's method. Continue with <c>To</c> from <see cref="CommandBinding"/>.
    /// </summary>
    public TCommand BindCommand<TCommand>() where TCommand : CommandBase => Resolve<TCommand>();

    /// <summary>Whether the type has any binding, even if only certain classes can get the bound object.</summary>
    public bool HasBinding<TContract>() => HasBinding(typeof(TContract));

    /// <inheritdoc cref="HasBinding{TContract}"/>
    public bool HasBinding(Type contract) => bindings.ContainsKey(contract);

    /// <summary>Lets the installer add its bindings. Injects the installer first, unless it is a component.</summary>
    public void Install(IInstaller installer)
    {
        if (installer is not Component)
            Inject(installer);
        installer.InstallBindings(this);
    }

    /// <summary>Creates the instances that were marked with <see cref="Binding.NonLazy"/>, in the order of marking.</summary>
    public void CreateNonLazy()
    {
        for (var i = 0; i < nonLazy.Count; i++)
            nonLazy[i].Get();
        nonLazy.Clear();
    }

    /// <summary>
    /// Gets the instance that is bound to the type. Ignores bindings that are only for certain classes. But the trigger of a
    /// signal is always returned, even if only certain classes may fire the signal.
    /// </summary>
    public T Resolve<T>(string? id = null) where T : class => (T)Resolve(typeof(T), id);

    /// <inheritdoc cref="Resolve{T}"/>
    public object Resolve(Type contract, string? id = null) =>
        (contract.IsAssignableTo(typeof(ITrigger)) ? Shared(contract) : Require(new Need(contract, id), receiver: null)).Get();

    /// <summary>
    /// Gets the instance that is bound to the type, or null if there is none. Ignores bindings that are only for certain classes,
    /// and does not use <see cref="MakeStandIn"/>.
    /// </summary>
    public T? TryResolve<T>(string? id = null) where T : class => (T?)Find(typeof(T), id, receiver: null)?.Get();

    /// <summary>
    /// Gets all instances that are bound to the type, in binding order. Ignores bindings that are only for certain classes.
    /// </summary>
    public IReadOnlyList<T> ResolveAll<T>() where T : class => bindings.TryGetValue(typeof(T), out var all)
        ? [.. all.ToArray().Where(binding => binding.Receivers.Length == 0).Select(binding => (T)binding.Provider.Get())]
        : [];

    /// <summary>Disposes the shared instances that the container has constructed, youngest first.</summary>
    public void Dispose()
    {
        for (var i = owned.Count - 1; i >= 0; i--)
        {
            try
            {
                owned[i].Dispose();
            }
            catch (Exception exception)
            {
                Log.Exception(exception, $"Disposing {owned[i].GetType().Name}");
            }
        }

        owned.Clear();
    }

    internal Binding Add(Type contract, Provider provider)
    {
        var binding = new Binding(this, provider);
        if (!bindings.TryGetValue(contract, out var list))
            bindings[contract] = list = [];
        list.Add(binding);
        BindingsChanged();
        return binding;
    }

    internal void BindingsChanged() => version++;

    internal void CreateAtStart(Provider provider) => nonLazy.Add(provider);

    internal T ResolveController<T>() where T : class => typeof(T).IsAbstract ? Resolve<T>()
        : TryResolve<T>() ?? (T)Shared(typeof(T)).Get();

    internal Provider Fresh(Type type) => new(type, () => Construct(type), Inject, shared: false);

    internal Provider Shared(Type type, string? instance = null)
    {
        if (!shared.TryGetValue((type, instance), out var provider))
            shared[(type, instance)] = provider = new Provider(type, () => Own(Construct(type)), Inject);
        return provider;
    }

    internal Provider SharedCopy(Template template)
    {
        if (!copies.TryGetValue(template, out var provider))
        {
            copies[template] = provider = new Provider(
                typeof(Template), () => template.Instantiate(Stage.Current.Scenes.Persistent.Holder),
                node => InjectTree((Node)node));
        }

        return provider;
    }

    internal void RefuseUnbound(Type command)
    {
        if (MakeStandIn is null)
            throw new InjectionException($"{command.Name} is executed, but no installer binds it to a controller.");
    }

    private object Own(object instance)
    {
        if (instance is CommandBase command)
            command.Container = this;
        if (instance is IDisposable disposable and not Component)
            owned.Add(disposable);
        return instance;
    }

    private Provider? Find(Type contract, string? id, Type? receiver)
    {
        if (!bindings.TryGetValue(contract, out var candidates))
            return NeedsNoBinding(contract) ? Shared(contract) : null;
        Binding? general = null;
        for (var i = candidates.Count - 1; i >= 0; i--)
        {
            var binding = candidates[i];
            if (binding.Id != id)
                continue;
            if (binding.Receivers.Length == 0)
                general ??= binding;
            else if (receiver is not null && Array.Exists(binding.Receivers, receiver.IsAssignableTo))
                return binding.Provider;
        }

        return general?.Provider;
    }

    private Provider Require(Need need, Type? receiver)
    {
        if (Find(need.Type, need.Id, receiver) is { } provider)
            return provider;
        if (need.Type.IsGenericType && need.Type.GetGenericTypeDefinition() == typeof(Lazy<>))
        {
            var later = need with { Type = need.Type.GenericTypeArguments[0] };
            var make = typeof(Container).GetMethod(nameof(MakeLazy), Recipe.AnyMember)!.MakeGenericMethod(later.Type);
            return Provider.Of(make.Invoke(this, [later, receiver])!);
        }

        var asker = receiver is null ? "" : $" for {receiver.Name}";
        var name = need.Type.IsAssignableTo(typeof(ITrigger))
            ? $"The trigger of {need.Type.GenericTypeArguments[0].Name}"
            : need.Type.Name;
        if (bindings.ContainsKey(need.Type))
            throw new InjectionException(
                $"{name} is bound, but not{asker} with the id \"{need.Id}\": see its OnlyFor, FiredBy and WithId.");
        if (MakeStandIn is null || !need.Type.IsInterface)
            throw new InjectionException($"Nothing is bound to {name}{asker}: bind it in an installer.");
        if (!shared.TryGetValue((need.Type, null), out var standIn))
            shared[(need.Type, null)] = standIn = Provider.Of(MakeStandIn(need.Type));
        return standIn;
    }

    private Lazy<T> MakeLazy<T>(Need need, Type? receiver) =>
        new(() => (T)Require(need, receiver).Get(), LazyThreadSafetyMode.PublicationOnly);

    private static bool NeedsNoBinding(Type type) => !type.IsAbstract
        && (type.IsAssignableTo(typeof(SignalBase)) || type.IsAssignableTo(typeof(CommandBase))
        || type.IsAssignableTo(typeof(ITrigger)));
}
