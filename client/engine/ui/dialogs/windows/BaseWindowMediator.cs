namespace Tessary.Client.Engine.Ui.Dialogs.Windows;

/// <summary>A window that needs no code.</summary>
public class BaseWindowMediator : AbstractWindowMediator;
