using Tessary.Client.Game.Hud.SidePanels;
using static Tessary.Client.Game.Hud.HUDConstants;

namespace Tessary.Client.Game.Hud;

public interface IHUDModel
{
    /// <summary>The node of the spire on the city map. Null while no city map is loaded.</summary>
    Node? SpireOnCityMap { get; }

    ISidePanelMediator? GetSidePanel(HUDConstants.SidePanelPosition position);
}

public interface IHUDModelSetter
{
    Node? SpireOnCityMap { get; set; }

    /// <summary>Registers a side panel for its edge of the screen. Replaces an earlier panel at the same edge.</summary>
    void RegisterSidePanel(ISidePanelMediator sidePanelMediator);
}

public sealed class HUDModel : InvalidatableModel, IHUDModel, IHUDModelSetter
{
    private readonly Dictionary<SidePanelPosition, ISidePanelMediator> sidePanels = [];

    public Node? SpireOnCityMap { get => field.OrNull(); set; }

    public ISidePanelMediator? GetSidePanel(SidePanelPosition position) => sidePanels.GetValueOrDefault(position);

    public void RegisterSidePanel(ISidePanelMediator sidePanelMediator)
    {
        var direction = sidePanelMediator.ExpandTo;
        SidePanelPosition? position = direction switch
        {
            SidePanelExpandDirection.Left => SidePanelPosition.RIGHT,
            SidePanelExpandDirection.Right => SidePanelPosition.LEFT,
            SidePanelExpandDirection.Bottom => SidePanelPosition.TOP,
            _ => null,
        };
        if (position is { } edge)
            sidePanels[edge] = sidePanelMediator;
        else
            ErrorTracking.RecordException(
                "UnsupportedPanelDirection", $"Attempted to register unexpected panel direction: {direction}");
    }

    public override void Invalidate()
    {
        sidePanels.Clear();
        SpireOnCityMap = null;
    }
}
