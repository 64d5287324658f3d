/*
 * Fills in the intro window of AbstractEventIntroDialogContent for the challenge event: the trader
 * stands beside it, and the main button leads to the challenge overview. The help button keeps the
 * base behaviour and just closes the window.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Events.Calendar;
using Tessary.Client.Game.Quests;

namespace Tessary.Client.Game.Events.Intros;

public sealed class ChallengeEventIntroDialogContent : AbstractEventIntroDialogContent
{
    [Inject] private readonly IQuestSpriteResolver questSprites = null!;
    [Inject] private readonly OpenDialogCommand openDialog = null!;

    protected override Sprite? GetQuestGiver() => questSprites.GetTraderQuestGiverBody();

    protected override string GetSeasonalEventType() => SeasonalEventType.CHALLENGE_EVENT;

    protected override void OpenEvent() =>
        openDialog.Execute(DialogConstants.ChallengeEventOverview, DialogConstants.ChallengeEventOverviewContent);
}
