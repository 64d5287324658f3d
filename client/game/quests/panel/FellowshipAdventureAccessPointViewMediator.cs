/*
 * Derives the button's visibility and background from the current adventure and quest data.
 * SetupView computes both afresh, first in OnStart and then whenever an event starts or finishes
 * or quests are updated. The signals' contents are ignored, because the data providers are asked
 * again each time.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Events;
using Tessary.Client.Game.Fellowships.Adventures;

namespace Tessary.Client.Game.Quests.Panel;

/// <summary>
/// A button that opens the fellowship adventure's quests. Its background shows whether one of these quests is finished.
/// </summary>
public sealed class FellowshipAdventureAccessPointViewMediator : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly Button accessPointButton = null!;
    [Wired] private readonly Image backgroundImage = null!;
    [Wired] private readonly Sprite defaultBackgroundSprite = null!, updatesAvailableBackgroundSprite = null!;

    [Inject] private readonly OpenDialogCommand openDialog = null!;
    [Inject] private readonly IQuestModelDataProvider quests = null!;
    [Inject] private readonly IFellowshipAdventureDataProvider adventures = null!;

    protected override void OnStart()
    {
        accessPointButton.Clicked += () => openDialog.Execute(DialogConstants.FellowshipAdventureQuestBoard);
        SetupView();
    }

    [Inject]
    private void Listen(SeasonalEventStartedSignal started, SeasonalEventFinishedSignal finished, QuestsUpdatedSignal updated)
    {
        Subscribe(started, _ => SetupView());
        Subscribe(finished, _ => SetupView());
        Subscribe(updated, _ => SetupView());
    }

    /// <summary>
    /// Keeps no state between calls, so it can run in any order and also brings a hidden button
    /// back once an adventure is active.
    /// </summary>
    private void SetupView()
    {
        Node.SetActive(adventures.IsActive());
        // A finished quest outside the adventure does not change the background; both conditions
        // must hold for the same quest.
        backgroundImage.Sprite =
            quests.GetQuests().Exists(quest => quest.IsAccomplished && adventures.IsFellowshipAdventureQuest(quest))
                ? updatesAvailableBackgroundSprite
                : defaultBackgroundSprite;
    }
}
