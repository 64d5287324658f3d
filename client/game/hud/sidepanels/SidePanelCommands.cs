namespace Tessary.Client.Game.Hud.SidePanels;

/// <summary>Collapses the first expanded side panel.</summary>
public sealed class CloseSidePanelCommand : Command;

public sealed class RegisterSidePanelMediatorCommand : Command<ISidePanelMediator>;
