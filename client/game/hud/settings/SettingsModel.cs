/*
 * Holds the player's settings in two places. The server settings live in vo, which
 * SetSharedSettings fills from the startup data and Invalidate clears; the device settings are
 * read from and written to PlayerPrefsHelper on each call, so they need no login. Readers use
 * ISettingsModelDataProvider, while SettingsController and SettingsStartupParser write through
 * ISettingsModelSetters. Changes to the music, the graphics effects and the premium confirmation
 * fire a signal, the others are silent.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Frame.Devices;

namespace Tessary.Client.Game.Hud.Settings;

public interface ISettingsModelDataProvider
{
    /// <summary>
    /// The settings that are stored on the server. Requests must always contain all of them. Null while the player is not logged
    /// in.
    /// </summary>
    SettingsVO? GetCurrentSettingsAsVO();

    bool ShouldShowDiamondConfirmation();

    bool ShouldShowSetBuildingConfirmation();

    bool ShouldPlayMusic();

    bool ShouldPlaySfx();

    bool ShouldShowPopupOnDiplomacyLeaveAppear();

    string GetFacebookUrl();

    string GetYoutubeUrl();

    string GetInstagramUrl();

    bool ShouldShowGraphicsFx();

    bool ShouldEnableAutomaticUnifyWorkshopProduction();

    bool ShouldEnableAutomaticUnifyManufactoryProduction();
}

/// <summary>
/// Changes settings without telling the server. Callers must send changed server settings to the server themselves.
/// </summary>
public interface ISettingsModelSetters
{
    void SetSharedSettings(SettingsVO settings);

    /// <summary>
    /// Changes this setting in the client's copy of the server settings. Does nothing while the player is not logged in.
    /// </summary>
    void SetShowDiamondConfirmation(bool show);

    /// <inheritdoc cref="SetShowDiamondConfirmation"/>
    void SetShouldPopupOnDiplomacyLeaveAppear(bool show);

    void SetShouldPlaySoundEffects(bool play);

    void SetShouldPlayMusic(bool play);

    void SetShowSetBuildingConfirmation(bool show);

    void SetShouldShowGraphicsFx(bool show);

    void SetShouldEnableAutomaticUnifyWorkshopProduction(bool enable);

    void SetShouldEnableAutomaticUnifyManufactoryProduction(bool enable);
}

/// <summary>The player's settings. Some are stored on the server, the others on the device.</summary>
public sealed class SettingsModel(
    PlayMusicSettingChangedSignal.Trigger musicChanged,
    WeatherSettingChangedSignal.Trigger weatherChanged,
    SettingsShowPremiumConfirmationSettingChangedSignal.Trigger premiumConfirmationChanged,
    ISystemMemoryInfoDataProvider memory) : InvalidatableModel, ISettingsModelDataProvider, ISettingsModelSetters
{
    private const string FACEBOOK_DEFAULT_URL = "https://tessary.example/community/facebook";
    private const string YOUTUBE_URL = "https://tessary.example/community/youtube";
    private const string INSTAGRAM_URL = "https://tessary.example/community/instagram";

    /// <summary>
    /// These keys name the values stored on the device. Changing one makes the game lose the
    /// player's earlier choice and fall back to the default.
    /// </summary>
    private const string MusicKey = "SHOULD_PLAY_MUSIC_KEY";
    private const string SoundEffectsKey = "SHOULD_PLAY_SOUND_EFFECTS_KEY";
    private const string SetBuildingConfirmationKey = "SHOULD_SHOW_SETBUILDING_CONFIRMATION_KEY";
    private const string GraphicsFxKey = "SHOULD_SHOW_GRAPHICS_FX";
    private const string UnifyWorkshopsKey = "SHOULD_ENABLE_AUTOMATIC_UNIFY_WORKSHOP_PRODUCTION";
    private const string UnifyManufactoriesKey = "SHOULD_ENABLE_AUTOMATIC_UNIFY_MANUFACTORY_COST_PRODUCTION";

    /// <summary>
    /// Null before the startup data arrives and after Invalidate. The getters then answer with
    /// defaults, and the setters of server settings do nothing.
    /// </summary>
    private SettingsVO? vo;

    /// <summary>
    /// Returns the object itself and not a copy, so changes made by a caller would bypass the
    /// signal.
    /// </summary>
    public SettingsVO? GetCurrentSettingsAsVO() => vo;

    /// <summary>
    /// Without server settings the answer is true, so the confirmation is shown rather than
    /// skipped.
    /// </summary>
    public bool ShouldShowDiamondConfirmation() => vo?.showPremiumConfirmDialog ?? true;

    public bool ShouldShowPopupOnDiplomacyLeaveAppear() => vo?.leaveSpireDiplomacyPopup ?? true;

    public bool ShouldShowSetBuildingConfirmation() => PlayerPrefsHelper.GetBool(SetBuildingConfirmationKey, true);

    public bool ShouldPlayMusic() => PlayerPrefsHelper.GetBool(MusicKey, true);

    public bool ShouldPlaySfx() => PlayerPrefsHelper.GetBool(SoundEffectsKey, true);

    /// <summary>
    /// The device's memory only decides until a choice is stored. A low-memory device starts with
    /// false, but once the player switches the effects on, the stored true wins.
    /// </summary>
    public bool ShouldShowGraphicsFx() => PlayerPrefsHelper.GetBool(GraphicsFxKey, !memory.IsLowMemoryDevice());

    public bool ShouldEnableAutomaticUnifyWorkshopProduction() => PlayerPrefsHelper.GetBool(UnifyWorkshopsKey);

    public bool ShouldEnableAutomaticUnifyManufactoryProduction() => PlayerPrefsHelper.GetBool(UnifyManufactoriesKey);

    public string GetFacebookUrl() => FACEBOOK_DEFAULT_URL;

    public string GetYoutubeUrl() => YOUTUBE_URL;

    public string GetInstagramUrl() => INSTAGRAM_URL;

    public void SetSharedSettings(SettingsVO settings)
    {
        vo = settings;
        // Writes back the value just received. This leaves vo unchanged but fires the signal, so
        // that listeners learn the server's value: if settings holds false, false is written again
        // and fired.
        SetShowDiamondConfirmation(ShouldShowDiamondConfirmation());
    }

    public void SetShowDiamondConfirmation(bool show)
    {
        if (vo is null)
            return;
        vo.showPremiumConfirmDialog = show;
        premiumConfirmationChanged.Fire(show);
    }

    /// <summary>
    /// Fires no signal, so readers must ask for the value when they need it.
    /// </summary>
    public void SetShouldPopupOnDiplomacyLeaveAppear(bool show) => vo?.leaveSpireDiplomacyPopup = show;

    public void SetShouldPlaySoundEffects(bool play) => PlayerPrefsHelper.SetBool(SoundEffectsKey, play);

    public void SetShouldPlayMusic(bool play)
    {
        // Stored before the signal fires, so that a listener that calls ShouldPlayMusic gets the
        // new value.
        PlayerPrefsHelper.SetBool(MusicKey, play);
        musicChanged.Fire(play);
    }

    public void SetShowSetBuildingConfirmation(bool show) => PlayerPrefsHelper.SetBool(SetBuildingConfirmationKey, show);

    public void SetShouldShowGraphicsFx(bool show)
    {
        PlayerPrefsHelper.SetBool(GraphicsFxKey, show);
        weatherChanged.Fire(show);
    }

    public void SetShouldEnableAutomaticUnifyWorkshopProduction(bool enable) =>
        PlayerPrefsHelper.SetBool(UnifyWorkshopsKey, enable);

    public void SetShouldEnableAutomaticUnifyManufactoryProduction(bool enable) =>
        PlayerPrefsHelper.SetBool(UnifyManufactoriesKey, enable);

    /// <summary>
    /// Forgets only the server settings; the device settings stay. Until the next
    /// SetSharedSettings, both getters of server settings return true.
    /// </summary>
    public override void Invalidate() => vo = null;
}
