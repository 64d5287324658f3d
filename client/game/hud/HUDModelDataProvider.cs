using Tessary.Client.Game.Hud.SidePanels;

namespace Tessary.Client.Game.Hud;

public sealed class HUDModelDataProvider(IHUDModel model) : IHUDModelDataProvider
{
    public Node? SpireOnCityMap => model.SpireOnCityMap;

    public ISidePanelMediator? GetSidePanel(HUDConstants.SidePanelPosition position)
    {
        var panel = model.GetSidePanel(position);
        if (panel is null)
            ErrorTracking.RecordException("SidePanelNotFound", $"SidePanel for position not found: {position}");
        return panel;
    }
}
