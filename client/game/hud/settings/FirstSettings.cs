using Tessary.Client.Core.Frame.GameStates.Startup;
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Game.City.Views.Flat;
using Tessary.Client.Game.Inventory;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Hud.Settings;

/// <summary>
/// Loads some settings while the loading screen is still visible, because the first screens of the game need them.
/// </summary>
public sealed class FirstSettings(ISettings settings) : ISessionStart
{
    public void Begin()
    {
        settings.GetCustomResourcesNames();
        settings.GetRarityDefinition(Rarity.Common);
        settings.GetFlatViewSettings();
    }
}
