/*
 * Passes each features response to the manipulator, which updates the model and then fires
 * FeaturesUpdatedSignal.
 */
using Tessary.Client.Core.Api.Services;

namespace Tessary.Client.Game.Research.Features;

public sealed class FeaturesController(IFeaturesManipulator features) : QuorController
{
    protected override void SubscribeToBus() =>
        Subscribe<ResponseFeaturesServiceGetFeatures>(response => features.SetFeatures(response.ResponseData));
}
