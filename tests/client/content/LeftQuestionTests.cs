using Tessary.Client.Engine.Ui;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Resources;
using Tessary.Client.Tests.Game;

namespace Tessary.Client.Tests.Content;

/// <summary>Asks every question that the windows' buttons can ask, and takes no for an answer.</summary>
public sealed class LeftQuestionTests
{
    // Requests may wait a second for others, and their answers change what can be clicked.
    private const double SecondsToSettle = 1.2;

    private static readonly string[] Cancels = ["cancel", "cancelButton", "noButton"];

    /// <param name="isRich">With many diamonds but no room for more coins, or with neither diamonds nor full stores.</param>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Whoever_leaves_a_question_finds_all_buttons_alive(bool isRich)
    {
        var (asked, faults) = (0, new List<string>());
        using var buttons = new EveryButton(frameSeconds: 0.12, mayor =>
        {
            mayor.Grant(ResourceType.PREMIUM, isRich ? 100_000 : -mayor.Has(ResourceType.PREMIUM));
            if (isRich)
                FillStores(mayor);
        });

        buttons.Try(EveryWindow.Names().OrderBy(EveryWindow.BoardOf), (window, button, what) =>
        {
            var (mayor, place) = (buttons.Mayor, button.WorldRect.Center);
            foreach (var way in (string[])["Cancel", "Escape", "X"])
            {
                var before = Alive(mayor, window.Dialog);
                mayor.Client.Host.Move(Vector2.Zero);
                mayor.Client.Host.Tap(place);
                Settle(mayor);

                // Some windows are done once they have asked.
                if (mayor.Player.Window is not { } question || question == window
                    || !mayor.Get<IDialogModelDataProvider>().HasOpenDialog(window) || !Leave(mayor, question, way))
                    return;
                Settle(mayor);
                asked++;
                if (before.Except(Alive(mayor, window.Dialog)).ToList() is { Count: > 0 } dead)
                    faults.Add($"{what}, {question.DialogName}, {way}: {string.Join(", ", dead)}");
                if (button.IsDestroyed || mayor.Player.Window != window || place != button.WorldRect.Center)
                    return;
            }
        });

        Assert.True(faults.Count == 0, string.Join('\n', faults));
        Assert.True(asked > 60, $"Only {asked} questions were asked.");
    }

    private static void Settle(Mayor mayor)
    {
        mayor.Client.Host.RunFor(SecondsToSettle);

        // On a busy machine, an answer may take longer, and the loading blocker lies over all buttons until it has come.
        mayor.Client.RunUntil(() => !mayor.Get<ILoadingBlocker>().IsShown());
    }

    private static void FillStores(Mayor mayor)
    {
        foreach (var type in (ResourceType[])[ResourceType.MONEY, ResourceType.SUPPLIES])
            mayor.Grant(type, mayor.Get<IResourceModelDataProvider>().GetCapForResource(type)!.Value - mayor.Has(type));
    }

    /// <summary>False if it is no question, or cannot be left in that way.</summary>
    private static bool Leave(Mayor mayor, OpenedDialogData question, string way)
    {
        var view = mayor.Get<IDialogSystemDataProvider>().GetMediatorForOpenDialogData(question);
        var cancel = view?.Node.GetAllInChildren<Button>().Find(
            button => Cancels.Contains(button.Node.Name) && button is { IsActiveAndEnabled: true, IsInteractable: true });
        if (cancel is null)
            return false;
        if (way == "Escape")
            mayor.Player.Press(Key.Escape);
        else if (way == "Cancel")
            mayor.Client.Host.Click(cancel.Node);
        else if (view!.CloseButton is { IsActiveAndEnabled: true } x)
            mayor.Client.Host.Click(x.Node);
        else
            return false;
        return true;
    }

    /// <summary>The usable buttons of the open window, by name and place.</summary>
    private static List<string> Alive(Mayor mayor, DialogBase dialog)
    {
        var window = mayor.Get<IDialogModelDataProvider>().GetOpenedDialogData(dialog);
        var view = window is null ? null : mayor.Get<IDialogSystemDataProvider>().GetMediatorForOpenDialogData(window)?.Node;
        return view is null ? [] :
        [
            .. view.GetAllInChildren<Button>().Where(button => button is { IsActiveAndEnabled: true, IsInteractable: true })
                .Select(button => $"{button.Node.Parent?.Name}/{button.Node.Name}").Distinct(),
        ];
    }
}
