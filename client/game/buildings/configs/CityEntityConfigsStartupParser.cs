/*
 * Creates the building configurations at startup; it must run after the features parser, because
 * the flag of each stored record is checked during this call.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Frame.Startup;
using Tessary.Client.Game.Research.Features;

namespace Tessary.Client.Game.Buildings.Configs;

[After(typeof(FeaturesStartupParser))]
public sealed class CityEntityConfigsStartupParser(ICityEntityConfigsModelSetters entityConfigs,
    IFeatureModelDataProvider features) : IStartupParser
{
    public void Parse(StartupVO startup) => entityConfigs.InitializeWithFeatureFlags(features.IsFeatureFlagEnabled);
}
