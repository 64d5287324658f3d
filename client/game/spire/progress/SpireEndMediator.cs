using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Spire.Chests;

namespace Tessary.Client.Game.Spire.Progress;

/// <summary>The window that appears when the player has completed the last encounter of the spire.</summary>
public sealed class SpireEndMediator : AbstractContent
{
    [Wired] private readonly Button backToCityButton = null!;

    [Inject] private readonly IMysteryChestReminderHandler reminder = null!;
    [Inject] private readonly OpenGameStateCommand openGameState = null!;

    protected override void SetupUI() => backToCityButton.Clicked += () =>
    {
        reminder.Remind(() => openGameState.Execute(GameStateId.City));
        Close();
    };
}
