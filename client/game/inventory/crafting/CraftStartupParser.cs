/*
 * Passes the crafting settings from the startup data to the model, which stays unchanged if there
 * are none.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Frame.Startup;

namespace Tessary.Client.Game.Inventory.Crafting;

public sealed class CraftStartupParser(ICraftingSettingsModelSetter model) : IStartupParser
{
    public void Parse(StartupVO startup)
    {
        if (startup.craftingSettings is { } settings)
            model.SetCraftingSettingsData(settings);
    }
}
