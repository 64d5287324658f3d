using System.Runtime.CompilerServices;

namespace Tessary.Platform.Injection;

public sealed partial class Container
{
    private readonly Dictionary<Type, Plan> plans = [];
    private Plan? lastPlan;

    /// <summary>Creates and injects an instance of any class, even if the class is not bound.</summary>
    /// <param name="extras">
    /// Values for constructor parameters of a matching type. The container supplies all other parameters.
    /// </param>
    public T Create<T>(params object[] extras) where T : class => (T)Create(typeof(T), extras);

    /// <inheritdoc cref="Create{T}"/>
    public object Create(Type type, params object[] extras)
    {
        var instance = Construct(type, extras);
        Inject(instance);
        return instance;
    }

    /// <summary>
    /// Injects an existing object: fills its fields and calls its methods that are marked with <see cref="InjectAttribute"/>.
    /// </summary>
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
    /// Injects all components on and below the node that have not been injected yet, including inactive ones. If one component
    /// fails, the exception is logged and the others are still injected.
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

    /// <summary>Creates a copy of the template and injects its components.</summary>
    public Node Instantiate(Template template, Node? parent = null)
    {
        var node = template.Instantiate(parent);
        InjectTree(node);
        return node;
    }

    /// <summary>Creates a copy like <see cref="Instantiate"/>, and returns the copy's first component of that type.</summary>
    public T Instantiate<T>(Template template, Node? parent = null) where T : class =>
        template.ComponentOf<T>(Instantiate(template, parent));

    /// <summary>Adds a component to the node, and gives the component the objects that it needs.</summary>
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

    // Finds the values for the fields or parameters of the receiving class. If all values are shared instances, every object of
    // this class gets the same ones. So the values are stored in `kept` and used again.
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
