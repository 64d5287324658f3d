/*
 * Carries the player's test groups from a server response into the model. The controller receives
 * the response from the bus and passes its assignments to the model, which answers queries through
 * IABTestsDataProvider.
 */
using Tessary.Api.Services;

namespace Tessary.Client.Core.Frame.Experiments;

public sealed class ABTestController(IABTestsModelSetter model) : QuorController
{
    protected override void SubscribeToBus() => Subscribe<ResponseAmbrinServiceGetData>(HandleGetAmbrinData);

    private void HandleGetAmbrinData(ResponseAmbrinServiceGetData response)
    {
        if (response.ResponseData is { } assignments)
            model.SetAssignments(assignments);
    }
}

public sealed class ABTestConfiguration : QuorConfigurationMapping
{
    /// <summary>
    /// Only the controller is offered the setter, so other classes can read the groups but not
    /// replace them.
    /// </summary>
    protected override void BindModels() =>
        Model<ABTestsModel>().As<IABTestsDataProvider>().As<IABTestsModelSetter>(onlyFor: typeof(ABTestController));

    protected override void BindControllers() => Controller<ABTestController>();
}
