namespace Tessary.Client.Core.Frame.Consent;

/// <summary>Talks to the consent service and writes its answers into the model before it calls back.</summary>
public interface IConsentManagementSdkFacade
{
    /// <param name="onInit">Not called if the service does not start.</param>
    void Initialize(Action onInit);

    /// <param name="onImportFinished">Called whether it worked or not.</param>
    void ImportControllerId(string id, Action onImportFinished);

    void OpenLayer(Action onLayerClose);

    /// <summary>Makes the service forget the player. Answers that are still due are dropped.</summary>
    void Reset();
}
