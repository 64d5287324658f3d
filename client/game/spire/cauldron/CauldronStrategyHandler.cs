using Tessary.Client.Core.Content.Manifests;
using Tessary.Client.Core.Content.Strategies;
using Tessary.Client.Game.Research.Features;

namespace Tessary.Client.Game.Spire.Cauldron;

[After(typeof(CityEntityDownloadStrategyHandler))]
public sealed class CauldronStrategyHandler() : AbstractFeatureStrategyHandler(FeatureId.CAULDRON, BundleConfigStrategy.CAULDRON);
