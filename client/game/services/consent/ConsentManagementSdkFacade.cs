using Tessary.Client.Core.Frame.Settings;

namespace Tessary.Client.Game.Services.Consent;

/// <summary>Calls the consent service and writes its answers into the model.</summary>
public interface IConsentManagementSdkFacade
{
    /// <param name="onInit">Not called if the service does not start.</param>
    void Initialize(Action onInit);

    /// <param name="onImportFinished">Called after the import, even if the import has failed.</param>
    void ImportControllerId(string id, Action onImportFinished);

    void OpenLayer(Action onLayerClose);

    /// <summary>Makes the service forget the player. Answers that arrive later are ignored.</summary>
    void Reset();
}

/// <summary>
/// Calls the consent service. Never writes the id of a player's consent record to the log, because the id identifies the player.
/// </summary>
public sealed class ConsentManagementSdkFacade(IConsentService service, ISettings settings, IConsentManagementModelSetters model)
    : IConsentManagementSdkFacade
{
    private int resets;

    public void Initialize(Action onInit)
    {
        if (settings.GetConsentManagementConfig() is not { } config)
        {
            ErrorTracking.RecordException("ConsentManagementConfigNull", "The ConsentManagementConfig object is null.");
            return;
        }

        Note("Initializing the CMP Consent Management SDK");
        var options = new ConsentServiceOptions(config.GetRulesetId(), BuildDefines.IsDevelopment, ConsentMediation: true);
        service.Initialize(options, UntilReset<bool>(OnReady), UntilReset<string>(OnError));

        void OnReady(bool shouldCollectConsent)
        {
            Note("Successfully initialized the CMP consent management");
            Track(ConsentManagementTrackingEventType.InitSuccess);
            OnCmpReadyStatus(shouldCollectConsent);
            model.SetIsConsentManagementInitialized(true);
            onInit();
        }

        void OnError(string error)
        {
            Track(ConsentManagementTrackingEventType.InitFailure, error);
            model.SetIsConsentManagementInitialized(false);
            ErrorTracking.RecordException(
                "ConsentManagementNotInitializedException",
                $"There was an error during CMP initialization. Error message: {error}");
        }
    }

    public void ImportControllerId(string id, Action onImportFinished)
    {
        service.RestoreUserSession(id, UntilReset<bool>(OnReady), UntilReset<string>(OnError));

        void OnReady(bool shouldCollectConsent)
        {
            Note("Successfully restored consent management session");
            Track(ConsentManagementTrackingEventType.ImportSuccess);
            OnCmpReadyStatus(shouldCollectConsent);
            onImportFinished();
        }

        void OnError(string error)
        {
            model.SetHasConsent(false);
            Track(ConsentManagementTrackingEventType.ImportFailure, error);
            ErrorTracking.RecordException(
                "ConsentManagementImportException", $"There was an error during the CMP import. Error message: {error}");
            onImportFinished();
        }
    }

    public void OpenLayer(Action onLayerClose)
    {
        Note("Opening the Consent Management Layer");
        service.ShowFirstLayer(UntilReset<string>(OnDismissed));

        void OnDismissed(string controllerId)
        {
            Note("Consent Management Layer closed");
            model.SetUserControllerId(controllerId);
            model.SetHasConsent(true);
            service.GetTcfData(UntilReset<string>(OnTcfData));
        }

        void OnTcfData(string token)
        {
            model.SetCmpToken(token);
            onLayerClose();
        }
    }

    public void Reset()
    {
        resets++;
        service.Reset();
    }

    private static void Note(string message) => TagLog.Log<Tags.ConsentManagement>(message);

    private static void Track(ConsentManagementTrackingEventType type, string? error = null) =>
        EventTracking.LogCustomEvent(new ConsentManagementTrackingEvent(type, error));

    private void OnCmpReadyStatus(bool shouldCollectConsent)
    {
        Note($"Has player already provided consent? - {!shouldCollectConsent}");
        model.SetHasConsent(!shouldCollectConsent);
    }

    /// <summary>
    /// Makes the handler ignore answers after a reset, because an answer for one account must not reach the next account.
    /// </summary>
    private Action<T> UntilReset<T>(Action<T> handler)
    {
        var resetsBefore = resets;
        return answer =>
        {
            if (resets == resetsBefore)
                handler(answer);
        };
    }
}
