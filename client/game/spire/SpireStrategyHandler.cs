/*
 * Connects the spire's feature id with its bundle strategy, and is ordered after
 * EventStrategyHandler.
 */
using Tessary.Client.Core.Content.Manifests;
using Tessary.Client.Game.Events.Calendar;
using Tessary.Client.Game.Research.Features;

namespace Tessary.Client.Game.Spire;

[After(typeof(EventStrategyHandler))]
public sealed class SpireStrategyHandler() : AbstractFeatureStrategyHandler(FeatureId.SPIRE, BundleConfigStrategy.SPIRE);
