namespace Tessary.Platform.Scenes;

public sealed partial class Node
{
    // Each change makes a new array. So hooks can add and remove components while a loop goes through the old array.
    private Component[] components = [];

    /// <summary>The components, in the order in which they were added.</summary>
    public ReadOnlySpan<Component> Components => components;

    /// <summary>Adds a component. If the node is active, the component wakes before this method returns.</summary>
    public T Add<T>() where T : Component, new() => Add(new T());

    /// <summary>Adds a component that the caller has just constructed.</summary>
    public T Add<T>(T component) where T : Component
    {
        ObjectDisposedException.ThrowIf(IsDestroyed, this);
        component.Node = this;
        component.Stage = Stage;
        components = [.. components, component];
        component.Refresh();
        return component;
    }

    /// <summary>Gets the first component of this class or interface on the node. Null if there is none.</summary>
    public T? Get<T>() where T : class
    {
        foreach (var component in components)
        {
            if (component is T found)
                return found;
        }

        return null;
    }

    /// <summary>Does the same as <see cref="Get{T}"/>, but throws an exception if there is no such component.</summary>
    public T Require<T>() where T : class => Get<T>() ?? throw new InvalidOperationException($"{this} has no {typeof(T).Name}.");

    public T GetOrAdd<T>() where T : Component, new() => Get<T>() ?? Add<T>();

    /// <summary>Gets the nearest component of this type on the node or its ancestors, whether they are active or not.</summary>
    public T? GetInParents<T>() where T : class => Get<T>() ?? above?.GetInParents<T>();

    /// <summary>Gets the first component of this type on the node or its descendants, depth first.</summary>
    public T? GetInChildren<T>(bool includeInactive = false) where T : class
    {
        if (Get<T>() is { } own)
            return own;
        foreach (var child in children)
        {
            if ((includeInactive || child.activeSelf) && child.GetInChildren<T>(includeInactive) is { } found)
                return found;
        }

        return null;
    }

    /// <summary>Gets all components of this type on the node and its descendants, depth first.</summary>
    public List<T> GetAllInChildren<T>(bool includeInactive = false) where T : class
    {
        var found = new List<T>();
        CollectComponents(found, includeInactive);
        return found;
    }

    /// <summary>Does the same as <see cref="GetAllInChildren{T}"/>, but appends the components to the given list.</summary>
    public void CollectComponents<T>(List<T> into, bool includeInactive = false) where T : class
    {
        foreach (var component in components)
        {
            if (component is T found)
                into.Add(found);
        }

        foreach (var child in children)
        {
            if (includeInactive || child.activeSelf)
                child.CollectComponents(into, includeInactive);
        }
    }

    internal void Remove(Component component) =>
        components = components.Length == 1 ? [] : Array.FindAll(components, other => other != component);

    private void Notify(Hook hook)
    {
        foreach (var component in components)
        {
            if (component.IsActiveAndEnabled)
                component.Run(hook);
        }
    }
}
