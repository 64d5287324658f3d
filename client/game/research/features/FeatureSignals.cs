/*
 * Declares two signals without data, which FeaturesManipulator fires after it has changed the
 * model.
 */
namespace Tessary.Client.Game.Research.Features;

public sealed class FeatureFlagsLoadedSignal : Signal<FeatureFlagsLoadedSignal>;

public sealed class FeaturesUpdatedSignal : Signal<FeaturesUpdatedSignal>;
