using Tessary.Client.Game.Hud.SidePanels;

namespace Tessary.Client.Game.Hud;

/// <summary>Works like <see cref="IHUDModel"/>, but reports an error if a side panel is missing.</summary>
public interface IHUDModelDataProvider : IHUDModel;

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
