/*
 * Passes the settings in the startup data to the model, which keeps them as its copy of the server
 * settings.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Frame.Startup;

namespace Tessary.Client.Game.Hud.Settings;

public sealed class SettingsStartupParser(ISettingsModelSetters settings) : IStartupParser
{
    public void Parse(StartupVO startup) => settings.SetSharedSettings(startup.settings);
}
