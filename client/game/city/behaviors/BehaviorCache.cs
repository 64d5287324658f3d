namespace Tessary.Client.Game.City.Behaviors;

/// <summary>Keeps one behaviour for each info, for as long as that info keeps applying.</summary>
public sealed class BehaviorCache<T>(Container container) where T : class, IEntityBehavior
{
    private readonly OrderedDictionary<IBehaviorInfo, T> infoMap = [];
    private readonly List<T> behaviors = [];

    /// <summary>In the order of the last <see cref="UpdateInfos"/>.</summary>
    public IReadOnlyList<T> Behaviors => behaviors;

    /// <summary>Destroys what no longer applies, then makes what is new and returns that.</summary>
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
