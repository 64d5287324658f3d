/*
 * Announces loaded flags and updated features as two separate signals without payload.
 */
namespace Tessary.Client.Game.Model.Features;

public sealed class FeatureFlagsLoadedSignal : Signal<FeatureFlagsLoadedSignal>;

public sealed class FeaturesUpdatedSignal : Signal<FeaturesUpdatedSignal>;
