using Tessary.Client.Core.Frame.Network;

namespace Tessary.Client.Core.Communication;

/// <summary>
/// The symbol for a bad connection. It appears when requests are slow or fail, or when the device has no network.
/// </summary>
public sealed class DisconnectedItemMediator : SceneObjectWithSignalSubscriber
{
    [Wired] private Node disconnectedImage = null!;

    [Inject]
    public void Initialize(
        RequestSucceededSignal succeeded,
        RequestRetriedSignal retried,
        LongRequestRunningSignal longRunning,
        NetworkConnectionInterruptedSignal interrupted,
        NetworkConnectionEstablishedSignal established)
    {
        Subscribe(succeeded, _ => Hide());
        Subscribe(retried, _ => Show());
        Subscribe(longRunning, _ => Show());
        Subscribe(interrupted, _ => Show());
        Subscribe(established, _ => Hide());
    }

    public void Show() => disconnectedImage.SetActive(true);

    public void Hide() => disconnectedImage.SetActive(false);

    protected override void OnStart() => Hide();
}
