/*
 * Carries out the settings commands. Device settings go to the setters, while the two server
 * settings are first written to the model and then sent by SendSettings. The page addresses take
 * two steps: a request method sends a message without returning an address, and the handlers in
 * SubscribeToBus later pass the response on through a signal.
 */
using Tessary.Api.Services;
using Tessary.Client.Core.Communication;
using Tessary.Client.Game.City.Weather;

namespace Tessary.Client.Game.Hud.Settings;

/// <summary>
/// Changes the settings that the player chooses. Two of them are stored on the server, the others on the device.
/// </summary>
public sealed class SettingsController(
    ISettingsModelDataProvider model, ISettingsModelSetters setters, InGameWeatherEffectActiveCommand switchWeather,
    SupportUrlReceivedSignal.Trigger supportUrlReceived, PrivacyUrlReceivedSignal.Trigger privacyUrlReceived) : QuorController
{
    public void UpdateShowPremiumConfirmationSetting(bool show)
    {
        // The model must change first, because SendSettings reads the new value back from it.
        setters.SetShowDiamondConfirmation(show);
        SendSettings();
    }

    public void UpdateShowPopupOnDiplomacyLeaveAppearSetting(bool show)
    {
        setters.SetShouldPopupOnDiplomacyLeaveAppear(show);
        SendSettings();
    }

    public void SetSoundEffectsSetting(bool play) => setters.SetShouldPlaySoundEffects(play);

    public void SetMusicSetting(bool play) => setters.SetShouldPlayMusic(play);

    public void SetGraphicsFxSetting(bool show)
    {
        setters.SetShouldShowGraphicsFx(show);
        // The setter has already stored the choice and fired WeatherSettingChangedSignal; the
        // weather command is executed as well, with the same value.
        switchWeather.Execute(show);
    }

    public void SetShowSetBuildingConfirmationSetting(bool show) => setters.SetShowSetBuildingConfirmation(show);

    public void SetEnableAutomaticUnifyWorkshopProductionSetting(bool enable) =>
        setters.SetShouldEnableAutomaticUnifyWorkshopProduction(enable);

    public void SetEnableAutomaticUnifyManufactoryProductionSetting(bool enable) =>
        setters.SetShouldEnableAutomaticUnifyManufactoryProduction(enable);

    public void RequestSupportUrl(string device) =>
        MessageBus.SendBackendMessage(
            null, BaseBackendRequestSettings.LOADING_BLOCKER_REQUEST_SETTINGS,
            new RequestSupportServiceGetSupportUrlForClientData(device));

    public void RequestPrivacyUrl() => MessageBus.SendBackendMessage(
        null, BaseBackendRequestSettings.LOADING_BLOCKER_REQUEST_SETTINGS, new RequestMobileServiceGetPrivacyUrl());

    protected override void SubscribeToBus()
    {
        Subscribe<ResponseSupportServiceGetSupportUrlForClientData>(response => supportUrlReceived.Fire(response.ResponseData));
        Subscribe<ResponseMobileServiceGetPrivacyUrl>(response => privacyUrlReceived.Fire(response.ResponseData));
    }

    /// <summary>
    /// Sends the whole settings object and not just the changed field. Switching the diplomacy
    /// popup off, for example, also sends the current showPremiumConfirmDialog value.
    /// </summary>
    private void SendSettings() =>
        MessageBus.SendBackendMessage(new RequestSettingsServiceUpdateSettings(model.GetCurrentSettingsAsVO()));
}
