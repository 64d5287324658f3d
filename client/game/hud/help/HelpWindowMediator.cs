/*
 * Looks up the help screen when the window opens, then sets its title and tab titles and shows as
 * many tab buttons as it has tabs.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Events;

namespace Tessary.Client.Game.Hud.Help;

/// <summary>Explains a feature in one or more tabs. The window's parameter is the key of the help screen.</summary>
public sealed class HelpWindowMediator : AbstractWindowMediator
{
    [Inject] private readonly IHelpScreenStaticDataProvider helpScreens = null!;

    private HelpScreenData? helpScreenData;

    public override void Init(OpenedDialogData dialogData)
    {
        // Looked up before base.Init, so the screen is there if the base sets up the tab buttons.
        // The parameter must be a string or null; another type throws.
        helpScreenData = helpScreens.GetHelpScreenData((string)dialogData.DialogParams!);
        base.Init(dialogData);
        if (helpScreenData is null)
            return;
        SetWindowTitle(helpScreenData.Title);
        SetTabTitles([.. helpScreenData.Tabs.Select(tab => tab.Title)]);
    }

    protected override void InitTabButtons()
    {
        base.InitTabButtons();
        // Runs until there is no button left. Without a screen the count is 0, which hides them
        // all.
        for (var index = 0; GetTabObject(index) is { } button; index++)
            button.SetActive(index < (helpScreenData?.Tabs.Count ?? 0));
    }

    [Inject]
    private void Listen(CurrencyEventFinishedSignal eventFinished) => Subscribe(eventFinished, Close);
}
