namespace Tessary.Client.Game.Hud.SidePanels;

/// <summary>Collapses one of the expanded side panels.</summary>
public sealed class CloseSidePanelCommand : Command;

public sealed class RegisterSidePanelMediatorCommand : Command<ISidePanelMediator>;
