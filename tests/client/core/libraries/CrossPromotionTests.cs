/*
 * Checks that the cross-sell command asks the native side for the vendor id, sends it to the
 * server in one request and leaves it out of the breadcrumbs. The test class itself plays both the
 * messenger and the native service, so the real configuration is installed around it and whatever
 * the command sends lands in the sent list.
 */
using Tessary.Api;
using Tessary.Api.Services;
using Tessary.Client.Core.Communication;
using Tessary.Client.Core.Phones.CrossPromotion;

namespace Tessary.Client.Tests.Core.Libraries;

public sealed class CrossPromotionTests : StageTest, IQuorMessenger, INativeCrossPromotionService
{
    private readonly List<ServerRequest> sent = [];

    [Fact]
    public void The_vendor_id_goes_to_the_server_and_never_to_the_log()
    {
        using var container = new Container { MakeStandIn = StandIns.Of };
        container.Bind<IQuorMessenger>().ToInstance(this);
        container.Bind<INativeCrossPromotionService>().ToInstance(this);
        new CrossPromotionConfiguration().Install(container);
        container.CreateNonLazy();

        container.Resolve<TrackCrossSellCommand>().Execute();

        // The cast throws on any other request type, so this also proves that nothing else was
        // sent.
        Assert.Equal(["v-17"], sent.Cast<RequestLogServiceTrackCrossSell>().Select(request => request.deviceId));
        Assert.DoesNotContain(Tracker.Breadcrumbs, line => line.Contains("v-17"));
        Assert.Empty(Host.Log.Errors);
    }

    /// <summary>
    /// Answers before returning, so the request is already in sent when Execute comes back and no
    /// frames have to be run.
    /// </summary>
    void INativeCrossPromotionService.RequestVendorID(Action<string> answer) => answer("v-17");

    void IQuorMessenger.SendBackendMessage(
        IRetryableRequestCallback? callback, IBackendRequestSettings? settings, params ServerRequest[] requests) =>
        sent.AddRange(requests);

    /// <summary>
    /// Throws so that an unexpected subscription fails the test instead of passing unnoticed.
    /// </summary>
    void IQuorMessenger.Subscribe<T>(Action<T> handler) => throw new NotSupportedException();

    void IQuorMessenger.Unsubscribe<T>(Action<T> handler) => throw new NotSupportedException();

    public int GetSubscriptionCount(Type modelType) => 0;
}
