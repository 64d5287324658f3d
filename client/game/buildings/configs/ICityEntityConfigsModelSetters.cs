using Tessary.Client.Core.Api.Records;
using Tessary.Client.Game.Research.Features;

namespace Tessary.Client.Game.Buildings.Configs;

public interface ICityEntityConfigsModelSetters
{
    /// <summary>Only keeps the records: which of them count is not known before the feature flags are.</summary>
    void SetCityEntityConfigs(List<CityEntityVO> configs);

    void InitializeWithFeatureFlags(Func<FeatureFlag, bool> featureFlagEnabledChecker);
}
