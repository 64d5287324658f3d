/*
 * Ties the bundles of the cauldron strategy to the cauldron feature through its base class.
 */
using Tessary.Client.Core.Content.Manifests;
using Tessary.Client.Game.Research.Features;

namespace Tessary.Client.Core.Content.Strategies;

public sealed class CauldronStrategyHandler() : AbstractFeatureStrategyHandler(FeatureId.CAULDRON, BundleConfigStrategy.CAULDRON);
