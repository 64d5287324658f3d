using Tessary.Client.Core.Communication.Requests;

namespace Tessary.Client.Core.Communication.Http;

/// <summary>Sees to the requests that are unfinished when the player logs out or the program ends.</summary>
internal sealed class SessionEndWatcher : SceneObjectWithSignalSubscriber
{
    [Inject]
    private void Initialize(LogoutSignal logout, Lazy<IBackendConnectionInitializer> connection) => Subscribe(logout, () =>
    {
        // In this order, or what the callbacks of abandoned batches send would still go out.
        connection.Value.EndSession();
        UnfinishedTraffic.Current.AbandonAll();
    });

    protected override void OnQuit() => UnfinishedTraffic.Current.SendBeforeQuitting();
}
