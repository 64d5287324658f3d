using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Buildings.Effects;

public interface IEffectCounterModelManipulator
{
    /// <summary>Replaces all counters; no list changes nothing.</summary>
    void SetEffectCounter(List<EffectCounterVO>? records);
}
