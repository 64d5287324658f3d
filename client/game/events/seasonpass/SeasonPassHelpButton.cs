/*
 * Opens the general help dialog for the active season's subtype, which is read at the click;
 * without an active season the click does nothing.
 */
using Tessary.Client.Engine.Ui.Dialogs;

namespace Tessary.Client.Game.Events.SeasonPass;

public sealed class SeasonPassHelpButton : Component
{
    [Wired] private readonly Button helpButton = null!;

    [Inject] private readonly ISeasonPassDataProvider seasonPass = null!;
    [Inject] private readonly OpenDialogCommand openDialog = null!;

    protected override void OnStart() => helpButton.Clicked += () =>
    {
        if (seasonPass.GetActiveSeason() is { } season)
            openDialog.Execute(DialogConstants.HelpGeneric, season.SubType);
    };
}
