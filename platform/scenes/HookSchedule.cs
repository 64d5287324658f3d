using System.Collections.Concurrent;
using System.Reflection;

namespace Tessary.Platform.Scenes;

/// <summary>Lists the components that override a hook such as <c>OnUpdate</c>, so that a frame visits only these.</summary>
internal sealed class HookSchedule
{
    private const int Starts = 1 << (int)Hook.Start, Updates = 1 << (int)Hook.Update, LateUpdates = 1 << (int)Hook.LateUpdate;

    private static readonly ConcurrentDictionary<Type, int> OverriddenByType = new();

    private readonly List<Component> starting = [], updating = [], lateUpdating = [];
    private readonly List<(SceneObject Target, double Due)> doomed = [];

    /// <summary>
    /// The components to refresh because their node was just activated or deactivated. All nodes share this list, so that no
    /// memory is allocated each time.
    /// </summary>
    public List<Component> PendingRefresh { get; } = [];

    /// <summary>
    /// Adds an enabled component to the list of each hook that the component overrides. Disabled components are removed when the
    /// hook runs.
    /// </summary>
    public void Add(Component component)
    {
        var hooks = OverriddenByType.GetOrAdd(component.GetType(), FindOverridden);
        if ((hooks & Starts) == 0)
            component.HasStarted = true;
        var missing = hooks & ~component.ListedHooks & (component.HasStarted ? ~Starts : ~0);
        component.ListedHooks |= missing;
        if ((missing & Starts) != 0)
            starting.Add(component);
        if ((missing & Updates) != 0)
            updating.Add(component);
        if ((missing & LateUpdates) != 0)
            lateUpdating.Add(component);
    }

    public void DestroyAt(SceneObject target, double due) => doomed.Add((target, due));

    public void RunStarts()
    {
        for (var i = 0; i < starting.Count; i++)
        {
            var component = starting[i];
            component.ListedHooks &= ~Starts;
            if (!component.IsActiveAndEnabled || component.HasStarted)
                continue;
            component.HasStarted = true;
            component.Run(Hook.Start);
        }

        starting.Clear();
    }

    public void RunUpdates() => Walk(updating, Hook.Update);

    public void RunLateUpdates() => Walk(lateUpdating, Hook.LateUpdate);

    public void RunDestroys(double now)
    {
        var kept = 0;
        for (var i = 0; i < doomed.Count; i++)
        {
            var entry = doomed[i];
            if (entry.Due <= now)
                entry.Target.DestroyNow();
            else if (!entry.Target.IsDestroyed)
                doomed[kept++] = entry;
        }

        doomed.RemoveRange(kept, doomed.Count - kept);
    }

    private static void Walk(List<Component> list, Hook hook)
    {
        var kept = 0;
        var due = list.Count;
        for (var i = 0; i < due; i++)
        {
            var component = list[i];
            if (!component.IsActiveAndEnabled)
            {
                component.ListedHooks &= ~(1 << (int)hook);
                continue;
            }

            list[kept++] = component;
            if (component.HasStarted)
                component.Run(hook);
        }

        list.RemoveRange(kept, due - kept);
    }

    private static int FindOverridden(Type type)
    {
        int Bit(string method, int bit) =>
            type.GetMethod(method, BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.Public, Type.EmptyTypes)!
                .DeclaringType == typeof(Component) ? 0 : bit;

        return Bit("OnStart", Starts) | Bit("OnUpdate", Updates) | Bit("OnLateUpdate", LateUpdates);
    }
}
