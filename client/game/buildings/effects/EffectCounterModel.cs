using Tessary.Api.Records;

namespace Tessary.Client.Game.Buildings.Effects;

public interface IEffectCounterDataProvider
{
    /// <summary>How much the effect has brought the player so far. 0 if the server does not count the effect.</summary>
    int GetCounterForEffect(int effectConfigId);
}

public interface IEffectCounterModelManipulator
{
    /// <summary>Replaces all counters. Null changes nothing.</summary>
    void SetEffectCounter(List<EffectCounterVO>? records);
}

public sealed class EffectCounterModel : InvalidatableModel, IEffectCounterDataProvider, IEffectCounterModelManipulator
{
    private readonly Dictionary<int, int> effectCountersById = [];

    public int GetCounterForEffect(int effectConfigId) => effectCountersById.GetValueOrDefault(effectConfigId);

    public void SetEffectCounter(List<EffectCounterVO>? records)
    {
        if (records is null)
            return;

        effectCountersById.Clear();
        foreach (var record in records)
            effectCountersById[record.effectId] = record.counter;
    }

    public override void Invalidate() => effectCountersById.Clear();
}
