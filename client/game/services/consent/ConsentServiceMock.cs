namespace Tessary.Client.Game.Services.Consent;

/// <summary>The outside service that asks for consent and keeps it. It answers on the main thread, at once or later.</summary>
public interface IConsentService
{
    /// <param name="onReady">Hears whether consent must still be collected.</param>
    void Initialize(ConsentServiceOptions options, Action<bool> onReady, Action<string> onError);

    /// <summary>Fetches a record that another device made. It answers as <see cref="Initialize"/> does.</summary>
    void RestoreUserSession(string controllerId, Action<bool> onReady, Action<string> onError);

    /// <param name="onDismissed">Hears the id of the player's record.</param>
    void ShowFirstLayer(Action<string> onDismissed);

    /// <param name="onData">Hears the TCF consent string.</param>
    void GetTcfData(Action<string> onData);

    void Reset();
}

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
