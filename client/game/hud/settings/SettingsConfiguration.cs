using Tessary.Client.Core.Frame.Settings;

namespace Tessary.Client.Game.Hud.Settings;

public sealed class SettingsConfiguration : QuorConfigurationMapping
{
    protected override void BindModels() => Model<ScriptableObjectSettings>().As<ISettings>();
}
