/*
 * Connects the parts of the settings feature. Each command mapped here leads to one
 * SettingsController method, which receives the command's argument and may write through
 * ISettingsModelSetters; SettingsModel then fires signals for some of the changes. Both settings
 * interfaces are bound to SettingsModel, so readers see what the controller wrote. The condition
 * and the tab provider decide whether the additional settings tab can be displayed.
 */
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Engine.Ui.Dialogs.Conditions;
using Tessary.Client.Game.Shop.Marketing;

namespace Tessary.Client.Game.Hud.Settings;

public sealed class SettingsTabDataProvider : TabDataProvider<AbstractCondition>
{
    public override void Init() => AddData("Settings/can-display-more-setting", new ShouldShowMoreSettingsCondition());
}

public sealed class ShouldShowMoreSettingsCondition : AbstractCondition
{
    /// <summary>
    /// Filled by injection and not by the constructor, so IsValid works only once the condition has
    /// been injected.
    /// </summary>
    [Inject] private readonly ICrmModelDataProvider crm = null!;

    public override bool IsValid() => crm.CanDisplayCrossSelling();
}

public sealed class SettingsConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals()
    {
        Signal<SettingsShowPremiumConfirmationSettingChangedSignal>();
        Signal<PlayMusicSettingChangedSignal>().FiredBy<SettingsModel>();
        Signal<WeatherSettingChangedSignal>();
    }

    protected override void BindCommands()
    {
        Command<SettingsUpdateShowPremiumConfirmationSettingCommand>()
            .To((SettingsController c) => c.UpdateShowPremiumConfirmationSetting);
        Command<SettingsUpdateShouldPopupOnDiplomacyLeaveAppearCommand>()
            .To((SettingsController c) => c.UpdateShowPopupOnDiplomacyLeaveAppearSetting);
        Command<SetSoundEffectsSettingCommand>().To((SettingsController c) => c.SetSoundEffectsSetting);
        Command<SetMusicSettingCommand>().To((SettingsController c) => c.SetMusicSetting);
        Command<SetGraphicsFxSettingCommand>().To((SettingsController c) => c.SetGraphicsFxSetting);
        Command<SetSetBuildingMovementWarningSettingCommand>()
            .To((SettingsController c) => c.SetShowSetBuildingConfirmationSetting);
        Command<RequestSupportUrlCommand>().To((SettingsController c) => c.RequestSupportUrl);
        Command<OpenPrivacyWebPageCommand>().To((SettingsController c) => c.RequestPrivacyUrl);
        Command<SetEnableAutomaticUnifyWorkshopProductionCommand>()
            .To((SettingsController c) => c.SetEnableAutomaticUnifyWorkshopProductionSetting);
        Command<SetEnableAutomaticUnifyManufactoryProductionSettingCommand>()
            .To((SettingsController c) => c.SetEnableAutomaticUnifyManufactoryProductionSetting);
    }

    protected override void BindModels()
    {
        Model<ScriptableObjectSettings>().As<ISettings>();
        Model<SettingsTabDataProvider>().As<ITabDataProvider>();
        // Reading carries no restriction, but the setters are limited to controllers and the
        // startup parser. Another class that must change a setting should execute a command
        // instead of asking for ISettingsModelSetters.
        Model<SettingsModel>().As<ISettingsModelDataProvider>()
            .As<ISettingsModelSetters>(onlyFor: [typeof(QuorController), typeof(SettingsStartupParser)]);
    }
}
