/*
 * Passes the test assignments in a server response on to the model.
 */
using Tessary.Client.Core.Api.Services;

namespace Tessary.Client.Core.Frame.Experiments;

public sealed class ABTestController(IABTestsModelSetter model) : QuorController
{
    protected override void SubscribeToBus() => Subscribe<ResponseAmbrinServiceGetData>(HandleGetAmbrinData);

    private void HandleGetAmbrinData(ResponseAmbrinServiceGetData response)
    {
        // Null data keeps the earlier groups, while an empty list clears them.
        if (response.ResponseData is { } assignments)
            model.SetAssignments(assignments);
    }
}
