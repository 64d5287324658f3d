/*
 * Sets up the bus, the transport and the retry handling in a container, with played neighbours in
 * place of the rest of the client. A test sends through Send and follows the Outcome, or hands in
 * a response with Receive as if the server had sent it. With InterceptTries it takes the place of
 * the HTTP backend and decides how each try ends. Time passes only when the test runs the Host.
 */
using Tessary.Api;
using Tessary.Client.Core.Accounts;
using Tessary.Client.Core.Communication;
using Tessary.Client.Core.Communication.Http;
using Tessary.Client.Core.Communication.Retry;
using Tessary.Client.Core.Communication.Socket;
using Tessary.Client.Core.Content;
using Tessary.Client.Core.Frame.Installers;
using Tessary.Client.Core.Frame.Network;
using Tessary.Client.Engine.Ui;
using Tessary.Client.Engine.Ui.Dialogs.Errors;

namespace Tessary.Client.Tests.Core.Communication;

/// <summary>The real communication layer on a headless stage.</summary>
public abstract class CommunicationFixture : IDisposable
{
    /// <summary>
    /// Initializers run before this body, so Host, Container and Around exist already. The
    /// neighbours are bound around the three configurations, and CreateNonLazy comes after all
    /// bindings, because the objects it creates may ask for any of them.
    /// </summary>
    protected CommunicationFixture()
    {
        Tracker = new RecordingTracker();
        MainThreadQueueService.Initialize();
        Container.Bind<ICoroutineService>().To<CoroutineService>();
        Container.Bind<IPerformanceTrackerService>().To<DummyPerformanceTracker>();
        Container.Bind<IBackgroundThreadQueueService>()
            .ToInstance(new BackgroundThreadQueueService(new SingleThreadBackgroundExecutor()));
        Around.Play<IMarketModelDataProvider>(Container);
        Around.Play<IStartupModelDataProvider>(Container);
        Around.Play<INetworkConnection>(Container);
        // The answers are lambdas, so a test can change the flags on Around later and the next
        // call sees the new value.
        Actor.Bind<IScriptedPlay>(Container).Answer("IsActive", _ => Around.IsScriptActive)
            .Answer("IsFinished", _ => Around.IsScriptFinished);
        Around.Play<IFakeBackendService>(Container);
        Around.Play<ILoadingBlocker>(Container);
        Around.Play<IErrorPopupController>(Container);
        new ServerExceptionConfiguration().Install(Container);
        new CommunicationConfiguration().Install(Container);
        new SocketConnectionConfiguration().Install(Container);
        Around.Play<IRetryPopup>(Container);
        Container.CreateNonLazy();
        Bus = Container.Resolve<IQuorMessenger>();
    }

    protected HeadlessHost Host { get; } = new();

    protected Container Container { get; } = new() { MakeStandIn = StandIns.Of };

    protected Neighbours Around { get; } = new();

    protected RecordingTracker Tracker { get; }

    protected IQuorMessenger Bus { get; }

    /// <summary>
    /// Resolved on each use and not in the constructor, so a test can also look at the bus before
    /// anything has asked for the transport.
    /// </summary>
    protected IBackendConnectionInitializer Transport => Container.Resolve<IBackendConnectionInitializer>();

    /// <summary>Every try since <see cref="InterceptTries"/>; the test reports their ends.</summary>
    protected List<(ServerRequest[] Requests, IRequestCallback Report)> Tries { get; } = [];

    /// <summary>
    /// The container goes first, so that what it disposes can still use the host.
    /// </summary>
    public void Dispose()
    {
        Container.Dispose();
        Host.Dispose();
    }

    protected void InterceptTries()
    {
        // Must come before any Initialize. Reading Transport also has the container supply it, so
        // it is there before the test takes over the HTTP connection.
        Assert.False(Transport.IsInitialized());
        ((MessageBackendSubscriber)Bus).SubscribeBackend(
            (requests, report, _) => Tries.Add((requests, report)), ConnectionProviderType.HTTP);
    }

    /// <summary>
    /// Returns at once, usually before the requests have ended; the outcome fills in as the host
    /// runs or the test reports. Settings may be null.
    /// </summary>
    protected Outcome Send(IBackendRequestSettings? settings, params ServerRequest[] requests)
    {
        var outcome = new Outcome();
        Bus.SendBackendMessage(outcome, settings, requests);
        return outcome;
    }

    /// <summary>
    /// Goes straight to the receiving side of the bus, without a transport or a request before it.
    /// </summary>
    protected void Receive(ServerResponse response) => ((BackendMessageReceiver)Bus).ReceiveBackendMessage(response);

    /// <summary>
    /// Call it before the response is due: the list starts empty and grows with each later response
    /// of the class.
    /// </summary>
    protected List<T> Collect<T>() where T : ServerResponse
    {
        var responses = new List<T>();
        Bus.Subscribe<T>(responses.Add);
        return responses;
    }

    protected void PressRetry()
    {
        // The popup is closed before the command runs, so that a new failure can open one again.
        Around.Close();
        Container.Resolve<RetryAllPendingRequestsCommand>().Execute();
    }

    /// <summary>In the order of a world logout.</summary>
    protected void LogOut()
    {
        // RemoveAllCalls comes last, so that calls which listeners put on the clock while the
        // signal fires are removed as well.
        Transport.EndSession();
        Container.Resolve<ICoroutineService>().StopAllCoroutines();
        Container.Resolve<LogoutSignal.Trigger>().Fire();
        GameClock.RemoveAllCalls();
    }
}
