/*
 * Answers server requests locally while the tutorial backend is active. IsEnabled tells which
 * requests belong here, and FakeRequest offers a request to the three controllers in turn.
 * Activate prepares the controllers' state, so it has to run before requests are faked.
 */
using Tessary.Api;
using Tessary.Api.Services;
using Tessary.Client.Core.Communication;

namespace Tessary.Client.Game.Tutorial.Backend;

/// <inheritdoc/>
public sealed class FakeBackendService(
    Container container, BackendMessageReceiver receiver, FakeResourcesController fakeResourcesController) : IFakeBackendService
{
    private readonly FakeBackendController[] controllers =
    [
        container.Create<FakeWorldMapController>(), container.Create<FakeCityMapController>(),
        container.Create<FakeTechTreeController>(),
    ];

    public bool IsActive { get; private set; }

    public bool IsEnabled(ServerRequest request) =>
        IsActive && request.GetServiceName() is not ("LogService" or "TutorialService");

    /// <summary>Delivers a faked response, followed by the player's resources as they are after the request.</summary>
    public void FakeRequest(ServerRequest request)
    {
        foreach (var controller in controllers)
        {
            // A null response means that this controller has nothing to deliver. The loop goes on
            // after a hit, so a request that two controllers answered would deliver two responses.
            if (controller.FakeRequest(request) is not { } response)
                continue;
            // The handler has already changed the resources by now, so the update that follows
            // reports the new amounts.
            receiver.ReceiveBackendMessage(response);
            UpdateResources();
        }
    }

    public void Activate()
    {
        IsActive = true;
        Array.ForEach(controllers, controller => controller.Setup());
    }

    public void Deactivate() => IsActive = false;

    private void UpdateResources() => receiver.ReceiveBackendMessage(
        new ResponseCityResourcesServiceGetResources { RequestId = 1, ResponseData = fakeResourcesController.CreateFakeVO() });
}
