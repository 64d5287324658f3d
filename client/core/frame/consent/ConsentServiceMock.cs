namespace Tessary.Client.Core.Frame.Consent;

/// <summary>Stands where there is no consent service. It never starts, so it gives no consent in the player's name.</summary>
public sealed class ConsentServiceMock : IConsentService
{
    private const string Missing = "This build has no consent service.";

    public void Initialize(ConsentServiceOptions options, Action<bool> onReady, Action<string> onError) => onError(Missing);

    public void RestoreUserSession(string controllerId, Action<bool> onReady, Action<string> onError) => onError(Missing);

    public void ShowFirstLayer(Action<string> onDismissed)
    {
    }

    public void GetTcfData(Action<string> onData)
    {
    }

    public void Reset()
    {
    }
}
