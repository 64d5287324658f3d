/*
 * Wires up the features: a server response reaches FeaturesController, which hands it to
 * FeaturesManipulator, which changes FeatureModel and then fires a signal. Readers get the model
 * as IFeatureModelDataProvider.
 */
using Tessary.Api.Services;

namespace Tessary.Client.Game.Research.Features;

public sealed class FeaturesController(IFeaturesManipulator features) : QuorController
{
    protected override void SubscribeToBus() =>
        Subscribe<ResponseFeaturesServiceGetFeatures>(response => features.SetFeatures(response.ResponseData));
}

public sealed class FeaturesConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals()
    {
        Signal<FeatureFlagsLoadedSignal>().FiredBy<FeaturesManipulator>();
        Signal<FeaturesUpdatedSignal>().FiredBy<FeaturesManipulator>();
    }

    protected override void BindModels()
    {
        // Only the manipulator gets the setters, so that a change cannot bypass the class that
        // fires the signals.
        Model<FeatureModel>().As<IFeatureModelDataProvider>().As<IFeatureModelSetters>(onlyFor: typeof(FeaturesManipulator));
        Model<FeaturesManipulator>().As<IFeaturesManipulator>();
    }

    protected override void BindControllers() => Controller<FeaturesController>();
}
