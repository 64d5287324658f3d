/*
 * Keeps the latest indicators and answers queries by id or by group. SetIndicators replaces
 * everything and then fires the signal that makes badges read again; Invalidate empties the store
 * without firing it. Zero counts are not stored, so a missing id and a count of 0 look the same to
 * callers.
 */
namespace Tessary.Client.Game.Hud.Indicators;

/// <summary>The numbers that badges show, such as the number of new messages. They come from the server.</summary>
public interface IIndicatorsModelGetters
{
    int GetIndicatorValue(IndicatorId id);

    int GetGroupTotalValue(IndicatorId group);

    /// <summary>Returns <see cref="IndicatorId.EMPTY"/> if the id is unknown or belongs to no group.</summary>
    IndicatorId GetIndicatorGroup(IndicatorId id);

    List<IndicatorId> GetIndicatorsForGroup(IndicatorId group);
}

public interface IIndicatorsModelSetters
{
    /// <summary>Replaces all indicators.</summary>
    void SetIndicators(IEnumerable<Indicator> list);
}

public sealed class IndicatorsModel(IndicatorsModelUpdatedSignal.Trigger updated)
    : InvalidatableModel, IIndicatorsModelGetters, IIndicatorsModelSetters
{
    /// <summary>
    /// Ordered, so that the ids of a group come out in the order in which they were set.
    /// </summary>
    private readonly OrderedDictionary<IndicatorId, Indicator> indicators = [];

    public int GetIndicatorValue(IndicatorId id) => indicators.GetValueOrDefault(id)?.Value ?? 0;

    public int GetGroupTotalValue(IndicatorId group) => GetIndicatorsForGroup(group).Sum(GetIndicatorValue);

    public IndicatorId GetIndicatorGroup(IndicatorId id) => indicators.GetValueOrDefault(id)?.Group ?? IndicatorId.EMPTY;

    public List<IndicatorId> GetIndicatorsForGroup(IndicatorId group) =>
        [.. indicators.Values.Where(indicator => indicator.Group == group).Select(indicator => indicator.Id)];

    public void SetIndicators(IEnumerable<Indicator> list)
    {
        // Cleared before the list is read, so the list must not be a lazy query on this model.
        indicators.Clear();
        foreach (var indicator in list)
        {
            // The last entry for an id wins: 3 followed by 0 leaves nothing.
            if (indicator.Value == 0)
                indicators.Remove(indicator.Id);
            else
                indicators[indicator.Id] = indicator;
        }

        // Fired once, after the loop, so subscribers see the complete new state.
        updated.Fire();
    }

    public override void Invalidate() => indicators.Clear();
}
