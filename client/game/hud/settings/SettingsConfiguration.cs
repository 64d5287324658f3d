using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Core.Frame.Startup;
using Tessary.Client.Game.Model.Settings;

namespace Tessary.Client.Game.Hud.Settings;

public sealed class SettingsConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals()
    {
        Signal<SettingsShowPremiumConfirmationSettingChangedSignal>();
        Signal<PlayMusicSettingChangedSignal>().FiredBy<SettingsModel>();
        Signal<WeatherSettingChangedSignal>();
    }

    protected override void BindModels()
    {
        Model<ScriptableObjectSettings>().As<ISettings>();
        Model<SettingsModel>().As<ISettingsModelDataProvider>()
            .As<ISettingsModelSetters>(onlyFor: [typeof(QuorController), typeof(CoreModelsStartupParser)]);
    }
}
