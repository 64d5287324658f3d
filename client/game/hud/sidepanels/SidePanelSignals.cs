namespace Tessary.Client.Game.Hud.SidePanels;

/// <summary>Escape closes that side panel.</summary>
public sealed class BackButtonPressedWithWithOpenSidePanelsSignal
    : Signal<BackButtonPressedWithWithOpenSidePanelsSignal, ISidePanelMediator>;
