using Tessary.Client.Core.Frame.GameStates.Startup;
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Game.City.Views.Flat;
using Tessary.Client.Game.Inventory;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Hud.Settings;

/// <summary>
/// Reads what the first screens need of the designers' records, behind the loading screen instead of at their first use.
/// </summary>
public sealed class FirstSettings(ISettings settings) : IFirstRequest
{
    public void Send()
    {
        settings.GetCustomResourcesNames();
        settings.GetRarityDefinition(Rarity.Common);
        settings.GetFlatViewSettings();
    }
}
