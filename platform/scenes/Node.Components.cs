namespace Tessary.Platform.Scenes;

public sealed partial class Node
{
    // Replaced, never changed, so that hooks may add and remove components while it is walked.
    private Component[] components = [];

    /// <summary>In the order they were added.</summary>
    public ReadOnlySpan<Component> Components => components;

    /// <summary>Adds a component; on an active node it wakes before this returns.</summary>
    public T Add<T>() where T : Component, new() => Add(new T());

    /// <summary>Adds a component that was just constructed and perhaps given its first values.</summary>
    public T Add<T>(T component) where T : Component
    {
        ObjectDisposedException.ThrowIf(IsDestroyed, this);
        component.Node = this;
        component.Stage = Stage;
        components = [.. components, component];
        Stage.HierarchyVersion++;
        component.Refresh();
        return component;
    }

    /// <summary>The first component of that class or interface on this node.</summary>
    public T? Get<T>() where T : class
    {
        foreach (var component in components)
        {
            if (component is T found)
                return found;
        }

        return null;
    }

    /// <summary>As <see cref="Get{T}"/>, for a component that must be there.</summary>
    public T Require<T>() where T : class => Get<T>() ?? throw new InvalidOperationException($"{this} has no {typeof(T).Name}.");

    public T GetOrAdd<T>() where T : Component, new() => Get<T>() ?? Add<T>();

    /// <summary>The nearest such component on this node or an ancestor, active or not.</summary>
    public T? GetInParents<T>() where T : class => Get<T>() ?? above?.GetInParents<T>();

    /// <summary>
    /// The first such component on this node or below, depth first. Children that are switched off count on request.
    /// </summary>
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

    /// <summary>All such components on this node and below, depth first.</summary>
    public List<T> GetAllInChildren<T>(bool includeInactive = false) where T : class
    {
        var found = new List<T>();
        CollectComponents(found, includeInactive);
        return found;
    }

    /// <summary>As <see cref="GetAllInChildren{T}"/>, appending to a list of the caller's.</summary>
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

    internal void Remove(Component component)
    {
        components = components.Length == 1 ? [] : Array.FindAll(components, other => other != component);
        Stage.HierarchyVersion++;
    }

    private void Notify(Hook hook)
    {
        foreach (var component in components)
        {
            if (component.IsActiveAndEnabled)
                component.Run(hook);
        }
    }
}
