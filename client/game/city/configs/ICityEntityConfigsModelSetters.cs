using Tessary.Client.Core.Api.Records;
using Tessary.Client.Game.Model.Features;

namespace Tessary.Client.Game.City.Configs;

public interface ICityEntityConfigsModelSetters
{
    /// <summary>Only keeps the records: which of them count is not known before the feature flags are.</summary>
    void SetCityEntityConfigs(List<CityEntityVO> configs);

    void InitializeWithFeatureFlags(Func<FeatureFlag, bool> featureFlagEnabledChecker);
}
