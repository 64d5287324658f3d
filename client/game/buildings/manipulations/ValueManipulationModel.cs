/*
 * Stores the current changes by building name, together with the configuration copies computed
 * from them. The controller writes entries through the setter interface, while the data provider
 * reads them through the getter, adds finished copies and clears them when a time range begins or
 * ends.
 */
using Tessary.Client.Game.Buildings.Configs;

namespace Tessary.Client.Game.Buildings.Manipulations;

public interface IValueManipulationGetter
{
    IValueManipulationEntry? GetManipulationEntry(string target, ValueManipulationEntryType type);
    ICityEntityConfig? GetCachedManipulatedClone(ICityEntityConfig config);
}

public interface IValueManipulationSetter
{
    /// <summary>Replaces all entries. If several entries are for the same building, the last one is used.</summary>
    void SetManipulationEntries(IValueManipulationEntry[] entries);

    void ClearCloneCaches();
    void AddManipulatedClone(ICityEntityConfig original, ICityEntityConfig manipulated);
}

public sealed class ValueManipulationModel(ValueManipulationEntriesUpdatedSignal.Trigger updated)
    : InvalidatableModel, IValueManipulationSetter, IValueManipulationGetter
{
    private readonly Dictionary<string, IValueManipulationEntry> entriesByTarget = [];
    /// <summary>
    /// Keys are compared by reference, so two configuration objects with equal content each get
    /// their own copy.
    /// </summary>
    private readonly Dictionary<ICityEntityConfig, ICityEntityConfig> clones = new(ReferenceEqualityComparer.Instance);

    /// <summary>
    /// Only entries for building configurations are stored, so another type gives null even if the
    /// name is known.
    /// </summary>
    public IValueManipulationEntry? GetManipulationEntry(string target, ValueManipulationEntryType type) =>
        type == ValueManipulationEntryType.ENTITY_CONFIG ? entriesByTarget.GetOptional(target) : null;

    public ICityEntityConfig? GetCachedManipulatedClone(ICityEntityConfig config) => clones.GetValueOrDefault(config);

    public void SetManipulationEntries(IValueManipulationEntry[] entries)
    {
        // Old entries and copies go first, since a copy holds values from the entries being
        // replaced. The signal fires last, so its listeners already find the new entries.
        Invalidate();
        foreach (var entry in entries.Where(entry => entry.Type == ValueManipulationEntryType.ENTITY_CONFIG))
            entriesByTarget[entry.Target] = entry;
        updated.Fire();
    }

    public void ClearCloneCaches() => clones.Clear();

    public void AddManipulatedClone(ICityEntityConfig original, ICityEntityConfig manipulated) => clones[original] = manipulated;

    public override void Invalidate()
    {
        entriesByTarget.Clear();
        clones.Clear();
    }
}
