namespace Tessary.Client.Game.Hud.SidePanels;

/// <summary>Collapses the expanded side panel. If several side panels are expanded, collapses only the first one.</summary>
public sealed class CloseSidePanelCommand : Command;

public sealed class RegisterSidePanelMediatorCommand : Command<ISidePanelMediator>;
