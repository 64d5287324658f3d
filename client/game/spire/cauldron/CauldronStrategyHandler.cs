/*
 * Ties the cauldron feature to its bundle strategy, ordered after the spire's handler; the base
 * class does the work.
 */
using Tessary.Client.Core.Content.Manifests;
using Tessary.Client.Game.Research.Features;

namespace Tessary.Client.Game.Spire.Cauldron;

[After(typeof(SpireStrategyHandler))]
public sealed class CauldronStrategyHandler() : AbstractFeatureStrategyHandler(FeatureId.CAULDRON, BundleConfigStrategy.CAULDRON);
