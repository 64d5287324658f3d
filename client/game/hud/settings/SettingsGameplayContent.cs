/*
 * Shows toggles for six settings and hands each change to a command. Initialize reads the current
 * values from the model once, when the content is injected, and Bind sets each toggle and connects
 * it to its command. After that, changes flow from toggle to command; the content does not listen
 * to the settings signals.
 */
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.City.Weather;

namespace Tessary.Client.Game.Hud.Settings;

public sealed class SettingsGameplayContent : AbstractContent
{
    [Wired] private readonly Toggle music = null!, soundEffects = null!, diamondConfirmation = null!, graphicsEffects = null!;
    [Wired] private readonly Toggle unifyWorkshops = null!, unifyManufactories = null!;
    [Wired] private readonly Node graphicsSettingsGroup = null!;

    protected override void SetupUI() => SetWindowTitle(this._("Gameplay Settings"));

    private static void Bind(Toggle toggle, bool isOn, Command<bool> change)
    {
        // The value is set silently and before the handler is added. Otherwise, opening the window
        // would execute the commands, and the confirmation toggle would send a request to the
        // server.
        toggle.SetWithoutNotify(isOn);
        toggle.ValueChanged += change.Execute;
    }

    [Inject]
    private void Initialize(
        ISettingsModelDataProvider settings,
        IWeatherDataProvider weather,
        SetMusicSettingCommand setMusic,
        SetSoundEffectsSettingCommand setSoundEffects,
        SettingsUpdateShowPremiumConfirmationSettingCommand setConfirmation,
        SetGraphicsFxSettingCommand setGraphicsEffects,
        SetEnableAutomaticUnifyWorkshopProductionCommand setUnifyWorkshops,
        SetEnableAutomaticUnifyManufactoryProductionSettingCommand setUnifyManufactories)
    {
        Bind(music, settings.ShouldPlayMusic(), setMusic);
        Bind(soundEffects, settings.ShouldPlaySfx(), setSoundEffects);
        Bind(diamondConfirmation, settings.ShouldShowDiamondConfirmation(), setConfirmation);
        Bind(graphicsEffects, settings.ShouldShowGraphicsFx(), setGraphicsEffects);
        Bind(unifyWorkshops, settings.ShouldEnableAutomaticUnifyWorkshopProduction(), setUnifyWorkshops);
        Bind(unifyManufactories, settings.ShouldEnableAutomaticUnifyManufactoryProduction(), setUnifyManufactories);
        // The graphics toggle is bound above even when its group is hidden here.
        graphicsSettingsGroup.SetActive(weather.CanActivateWeatherEffects());
    }
}
