namespace Tessary.Client.Game.Hud.SidePanels;

/// <summary>The player has pressed Escape while a side panel was open. The argument is the panel that must close.</summary>
public sealed class BackButtonPressedWithWithOpenSidePanelsSignal
    : Signal<BackButtonPressedWithWithOpenSidePanelsSignal, ISidePanelMediator>;
