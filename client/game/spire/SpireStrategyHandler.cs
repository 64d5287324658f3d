using Tessary.Client.Core.Content.Manifests;
using Tessary.Client.Core.Content.Strategies;
using Tessary.Client.Game.Research.Features;

namespace Tessary.Client.Game.Spire;

[After(typeof(CityEntityDownloadStrategyHandler))]
public sealed class SpireStrategyHandler() : AbstractFeatureStrategyHandler(FeatureId.SPIRE, BundleConfigStrategy.SPIRE);
