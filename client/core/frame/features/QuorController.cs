using Tessary.Api;
using Tessary.Client.Core.Communication;
using Tessary.Client.Core.Communication.Requests;

namespace Tessary.Client.Core.Frame.Features;

/// <summary>
/// The logic of a feature. It takes its dependencies in the constructor, subscribes to signals and responses in
/// <see cref="SubscribeToBus"/> and lives as long as the container; a logout only calls <see cref="Invalidate"/>.
/// </summary>
public abstract class QuorController : SignalSubscriber
{
    private readonly List<(Action<IQuorMessenger> Join, Action<IQuorMessenger> Leave)> busSubscriptions = [];

    /// <summary><see cref="MessageBus"/> and <see cref="CoroutineService"/> are still null in the constructor.</summary>
    protected IQuorMessenger MessageBus { get; private set; } = null!;

    protected ICoroutineService CoroutineService { get; private set; } = null!;

    /// <summary>
    /// Sends requests that need no callback. Waits for a second, so that several requests can be sent together.
    /// </summary>
    protected RequestBatcher RequestBatcher => field ??= new RequestBatcher(MessageBus);

    /// <summary>Whether to report an error if this class is instantiated more than once.</summary>
    protected virtual bool ShouldOnlyExistOnce => true;

    public override void Dispose()
    {
        try
        {
            UnsubscribeFromBus();
        }
        finally
        {
            foreach (var subscription in MessageBus is null ? [] : busSubscriptions)
                subscription.Leave(MessageBus!);
            busSubscriptions.Clear();
            base.Dispose();
        }
    }

    /// <summary>Called once, when the controller has received its dependencies.</summary>
    protected virtual void SubscribeToBus()
    {
    }

    /// <summary>Ends subscriptions that were made directly on <see cref="MessageBus"/>. All others end automatically.</summary>
    protected virtual void UnsubscribeFromBus()
    {
    }

    /// <summary>
    /// Called when the player logs out. Override this method to forget all data of the session, including references to
    /// coroutines and delayed calls, which end with the session.
    /// </summary>
    protected virtual void Invalidate()
    {
    }

    /// <summary>
    /// Calls the handler for every response whose class is exactly <typeparamref name="TResponse"/>, until the controller is
    /// disposed. May be called in the constructor.
    /// </summary>
    protected void Subscribe<TResponse>(Action<TResponse> handler) where TResponse : ServerResponse
    {
        busSubscriptions.Add((bus => bus.Subscribe(handler), bus => bus.Unsubscribe(handler)));
        MessageBus?.Subscribe(handler);
    }

    /// <summary>Sends a request and receives the answer to this request. Answers to other requests are ignored.</summary>
    /// <param name="answered">
    /// Called with the answer. Other responses that arrive together with the answer may be handled later.
    /// </param>
    /// <param name="failed">
    /// Called if there will be no answer: the server refused the request, a message was lost, or the session is over.
    /// </param>
    protected void Ask<TResponse>(
        ServerRequest<TResponse> request, Action<TResponse> answered, Action failed, IBackendRequestSettings? settings = null)
        where TResponse : ServerResponse
    {
        var isAnswered = false;
        Ask(request, Hear, new BaseRequestCallback(End, _ => End()), settings);

        void Hear(TResponse response)
        {
            isAnswered = true;
            answered(response);
        }

        void End()
        {
            if (!isAnswered)
                failed();
        }
    }

    /// <summary>
    /// Sends a request and receives its answer. If the server refuses the request, <paramref name="answered"/> is not called.
    /// </summary>
    /// <param name="callback">Told when the request has ended, whether the server answered or refused it.</param>
    protected void Ask<TResponse>(
        ServerRequest<TResponse> request, Action<TResponse> answered, IRequestCallback? callback = null,
        IBackendRequestSettings? settings = null)
        where TResponse : ServerResponse
    {
        var outer = new BaseRequestCallback(callback);
        MessageBus.Subscribe<TResponse>(Hear);
        MessageBus.SendBackendMessage(
            new BaseRequestCallback(() => End(outer.OnSuccess), error => End(() => outer.OnError(error))), settings, request);

        void Hear(TResponse response)
        {
            if (response.RequestId == request.RequestId)
                End(() => answered(response));
        }

        void End(Action tell)
        {
            MessageBus.Unsubscribe<TResponse>(Hear);
            tell();
        }
    }

    /// <summary>Sends the requests as one batch and tells whether the server granted all of them.</summary>
    /// <param name="onLost">
    /// Called instead of <paramref name="onVerdict"/> if the server's answer does not arrive, for example after a logout. The
    /// server may have granted the requests nevertheless.
    /// </param>
    protected void SendForVerdict(
        ServerRequest[] requests, Action<bool> onVerdict, Action? onLost = null, IBackendRequestSettings? settings = null)
    {
        var isGranted = true;
        var callback = new BaseRequestCallback(() => onVerdict(isGranted), _ => onLost?.Invoke());
        RequestOwners.Current.Attempt(() => MessageBus.SendBackendMessage(callback, settings, requests), () => isGranted = false);
    }

    /// <summary>
    /// Sends a request whose result is already shown. If the server refuses the request or its answer does not arrive, calls
    /// <paramref name="takeBack"/> to undo the result.
    /// </summary>
    protected void SendOrTakeBack(ServerRequest request, Action takeBack, IBackendRequestSettings? settings = null) =>
        SendForVerdict(
        [request],
        isGranted =>
        {
            if (!isGranted)
                takeBack();
        },
        takeBack,
        settings);

    /// <summary>Runs the action immediately or, if a scene is loading, after the scene has been loaded.</summary>
    protected void ExecuteAfterSceneLoad(Action action)
    {
        if (SceneLoadUtil.IsLoadingScene)
            CoroutineService.StartCoroutine(ExecuteAfterSceneLoadAsync(action));
        else
            action();
    }

    private static IEnumerator ExecuteAfterSceneLoadAsync(Action action)
    {
        while (SceneLoadUtil.IsLoadingScene)
            yield return null;
        action();
    }

    [Inject]
    private void Initialize(IQuorMessenger messageBus, LogoutSignal logoutSignal, ICoroutineService coroutineService)
    {
        MessageBus = messageBus;
        CoroutineService = coroutineService;
        foreach (var subscription in busSubscriptions)
            subscription.Join(messageBus);
        SubscribeToBus();
        Subscribe(logoutSignal, Invalidate);
        CheckControllerInstantiation();
    }

    private void CheckControllerInstantiation()
    {
        if (Stage.Current.Get<Instantiated>().Controllers.Add(GetType()) || !ShouldOnlyExistOnce)
            return;
        ErrorTracking.RecordException(
            "ControllerWithMultipleInstancesDetected",
            $"{GetType().Name} has been instantiated twice, there is probably something wrongly set up in the container");
    }

    private sealed class Instantiated
    {
        public HashSet<Type> Controllers { get; } = [];
    }
}
