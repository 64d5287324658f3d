/*
 * Cancels the current city mode when the player goes back, but only in an editing mode. Without a
 * mode, or while visiting, it returns false and fires nothing.
 */
using Tessary.Client.Engine.Input;
using Tessary.Client.Game.Hud.SidePanels;

namespace Tessary.Client.Game.City.Modes;

[After(typeof(SidePanelBackHandler))]
public sealed class CityModeBackHandler(ICityActionStateDataProvider city, CancelCityModeSignal.Trigger cancel) : IBackHandler
{
    public bool GoBack()
    {
        if (city.CurrentState is not { IsEditing: true })
            return false;
        cancel.Fire();
        return true;
    }
}
