using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Buildings.Effects;

public interface IEffectConfigModelSetters
{
    void SetEffectConfigs(List<EffectConfigVO>? records);

    /// <summary>Changes these sources and keeps the others.</summary>
    void SetEffectSources(List<EffectSource> sources);

    /// <summary>Takes these as all the sources there are.</summary>
    void AddEffectSources(List<EffectSource> sources);
}
