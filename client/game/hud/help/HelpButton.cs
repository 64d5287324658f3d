/*
 * Wires a button to the generic help dialog: each click executes the open command with the wired
 * screen id as the dialog's parameter.
 */
using Tessary.Client.Engine.Ui.Dialogs;

namespace Tessary.Client.Game.Hud.Help;

/// <summary>Opens the help for a feature.</summary>
public sealed class HelpButton : Component
{
    [Wired] private readonly string helpScreenId = "";
    [Wired] private readonly Button button = null!;

    [Inject] private readonly OpenDialogCommand openDialog = null!;

    protected override void OnStart() => button.Clicked += () => openDialog.Execute(DialogConstants.HelpGeneric, helpScreenId);
}
