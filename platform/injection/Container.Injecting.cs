using System.Runtime.CompilerServices;

namespace Tessary.Platform.Injection;

public sealed partial class Container
{
    private readonly Dictionary<Type, Plan> plans = [];
    private Plan? lastPlan;

    /// <summary>A new, injected instance of any class, bound or not.</summary>
    /// <param name="extras">Given to the constructor parameters they fit, in order, before the container is asked.</param>
    public T Create<T>(params object[] extras) where T : class => (T)Create(typeof(T), extras);

    /// <inheritdoc cref="Create{T}"/>
    public object Create(Type type, params object[] extras)
    {
        var instance = Construct(type, extras);
        Inject(instance);
        return instance;
    }

    /// <summary>Fills the marked fields and calls the marked methods of an object built elsewhere.</summary>
    public void Inject(object target)
    {
        if (target is Component component)
            component.WasInjected = true;
        var plan = PlanOf(target.GetType());
        var recipe = plan.Recipe;
        if (recipe.HasMembers)
            recipe.Inject(target, plan.MemberValues ?? Gather(recipe.MemberNeeds, recipe.Type, ref plan.MemberValues));
    }

    /// <summary>
    /// Injects every component on and below the node, inactive ones too, that has not been injected yet. One that fails is logged
    /// and the others are still served.
    /// </summary>
    public void InjectTree(Node root)
    {
        foreach (var component in root.GetAllInChildren<Component>(includeInactive: true))
        {
            try
            {
                if (!component.WasInjected && !component.IsDestroyed)
                    Inject(component);
            }
            catch (Exception exception)
            {
                Log.Exception(exception, $"Injecting {component}");
            }
        }
    }

    /// <summary>A woken and injected copy of the template.</summary>
    public Node Instantiate(Template template, Node? parent = null)
    {
        var node = template.Instantiate(parent);
        InjectTree(node);
        return node;
    }

    /// <summary>As <see cref="Instantiate"/>, answering with the copy's first component of that type.</summary>
    public T Instantiate<T>(Template template, Node? parent = null) where T : class =>
        template.ComponentOf<T>(Instantiate(template, parent));

    /// <summary>Adds a component to the node and injects it.</summary>
    public T AddComponent<T>(Node node) where T : Component, new()
    {
        var component = node.Add<T>();
        Inject(component);
        return component;
    }

    private object Construct(Type type, object[]? extras = null)
    {
        var plan = PlanOf(type);
        var needs = plan.Recipe.ConstructorNeeds;
        var values = extras is { Length: > 0 }
            ? Mix(needs, type, [.. extras])
            : plan.ConstructorValues ?? Gather(needs, type, ref plan.ConstructorValues);
        var instance = plan.Recipe.Construct(values);
        return instance is Component component
            ? new Node(type.Name, Stage.Current.Scenes.Persistent.Holder).Add(component)
            : instance;
    }

    private object?[] Mix(Need[] needs, Type receiver, List<object> extras) => Array.ConvertAll(needs, need =>
    {
        var index = extras.FindIndex(need.Type.IsInstanceOfType);
        if (index < 0)
            return Meet(need, receiver, out _);
        var extra = extras[index];
        extras.RemoveAt(index);
        return extra;
    });

    // Gathers the values for the needs. If all are shared instances, every instance of the class gets the same, so they are kept.
    private object?[] Gather(Need[] needs, Type receiver, ref object?[]? kept)
    {
        var values = new object?[needs.Length];
        var allShared = true;
        for (var i = 0; i < needs.Length; i++)
        {
            values[i] = Meet(needs[i], receiver, out var isShared);
            allShared &= isShared;
        }

        if (allShared)
            kept = values;
        return values;
    }

    private object? Meet(Need need, Type receiver, out bool isShared)
    {
        var provider = need.IsOptional ? Find(need.Type, need.Id, receiver) : Require(need, receiver);
        isShared = provider?.IsShared ?? true;
        return provider is null ? need.Default : provider.Get();
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private Plan PlanOf(Type type) =>
        lastPlan is { } last && ReferenceEquals(last.Recipe.Type, type) && last.Version == version
            ? last
            : lastPlan = LookUpPlan(type);

    private Plan LookUpPlan(Type type) =>
        plans.TryGetValue(type, out var plan) && plan.Version == version
            ? plan
            : plans[type] = new Plan(Recipe.Of(type), version);

    private sealed class Plan(Recipe recipe, int version)
    {
        public readonly Recipe Recipe = recipe;
        public readonly int Version = version;
        public object?[]? ConstructorValues, MemberValues;
    }
}
