/*
 * Stores the mergeables by event subtype and looks them up for whichever event is active at the
 * time of the call. Data for several events can therefore be stored side by side.
 */
using Tessary.Api.Records;

namespace Tessary.Client.Game.Events.Merge;

public sealed record MergeableConfig(string Id, string Name);

public interface IMergeablesConfigDataManipulator
{
    /// <summary>Does nothing if the event's mergeables are already stored.</summary>
    void AddConfig(MergeablesComponentVO vo);
}

public interface IMergeablesConfigDataProvider
{
    /// <summary>Searches the mergeables of the running event. Null without a running event.</summary>
    MergeableConfig? GetMergeableConfigById(string id);
}

public sealed class MergeablesConfigModel(ICurrencyEventDataProvider currencyEvent)
    : InvalidatableModel, IMergeablesConfigDataManipulator, IMergeablesConfigDataProvider
{
    private readonly Dictionary<string, MergeableConfig[]> mergeables = [];

    /// <summary>
    /// The first component for a subtype wins; a later one changes nothing until Invalidate has
    /// cleared the store. A missing list is stored as an empty array.
    /// </summary>
    public void AddConfig(MergeablesComponentVO vo) =>
        mergeables.TryAdd(vo.subtype ?? "", [.. (vo.mergeables ?? []).Select(row => new MergeableConfig(row.id, row.name))]);

    /// <summary>
    /// Ids are compared exactly, including case. An unknown subtype or id gives null.
    /// </summary>
    public MergeableConfig? GetMergeableConfigById(string id) => currencyEvent.GetActiveEvent() is { } active
        ? mergeables.GetValueOrDefault(active.SubType)?.FirstOrDefault(mergeable => mergeable.Id == id)
        : null;

    public override void Invalidate() => mergeables.Clear();
}
