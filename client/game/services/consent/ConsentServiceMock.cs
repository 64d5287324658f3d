namespace Tessary.Client.Game.Services.Consent;

/// <summary>An external service that asks the player for consent. All callbacks run on the main thread.</summary>
public interface IConsentService
{
    /// <param name="onReady">Receives whether the player must still be asked for consent.</param>
    void Initialize(ConsentServiceOptions options, Action<bool> onReady, Action<string> onError);

    /// <summary>Fetches the answer that the player gave on another device. Calls back like <see cref="Initialize"/>.</summary>
    void RestoreUserSession(string controllerId, Action<bool> onReady, Action<string> onError);

    /// <param name="onDismissed">Receives the id under which the service has stored the player's answer.</param>
    void ShowFirstLayer(Action<string> onDismissed);

    /// <param name="onData">Receives the player's answer as a TCF consent string.</param>
    void GetTcfData(Action<string> onData);

    void Reset();
}

/// <summary>Takes the place of the consent service in builds that have none. It always reports that it could not start.</summary>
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
