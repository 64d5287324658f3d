namespace Tessary.Client.Game.City.Behaviors;

/// <summary>
/// Holds the current behaviours of an entity, one for each <see cref="IBehaviorInfo"/>. An
/// <see cref="IBehaviorRuleConfiguration"/> decides which behaviours the entity has.
/// </summary>
public sealed class BehaviorCache<T>(Container container) where T : class, IEntityBehavior
{
    private readonly OrderedDictionary<IBehaviorInfo, T> infoMap = [];
    private readonly List<T> behaviors = [];

    /// <summary>Sorted like the list that was last passed to <see cref="UpdateInfos"/>.</summary>
    public IReadOnlyList<T> Behaviors => behaviors;

    /// <summary>
    /// Destroys the behaviours whose infos are not in the list. Creates a behaviour for each new info, and returns the created
    /// ones.
    /// </summary>
    public IReadOnlyList<T> UpdateInfos(IReadOnlyList<IBehaviorInfo> newInfos)
    {
        for (var i = 0; i < infoMap.Count; i++)
        {
            var (info, behavior) = infoMap.GetAt(i);
            if (newInfos.Contains(info))
                continue;
            infoMap.RemoveAt(i--);
            behavior.Destroy();
        }

        List<T>? created = null;
        behaviors.Clear();
        for (var i = 0; i < newInfos.Count; i++)
        {
            if (!infoMap.TryGetValue(newInfos[i], out var behavior))
                (created ??= []).Add(infoMap[newInfos[i]] = behavior = (T)newInfos[i].CreateBehavior(container));
            behaviors.Add(behavior);
        }

        return created ?? (IReadOnlyList<T>)[];
    }

    public void Destroy() => UpdateInfos([]);
}
