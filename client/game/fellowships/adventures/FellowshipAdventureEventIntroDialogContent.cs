using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Events.Calendar;
using Tessary.Client.Game.Events.Intros;
using Tessary.Client.Game.Hud.Help;
using Tessary.Client.Game.Quests;

namespace Tessary.Client.Game.Fellowships.Adventures;

public sealed class FellowshipAdventureEventIntroDialogContent : AbstractEventIntroDialogContent
{
    [Inject] private readonly IQuestSpriteResolver questSprites = null!;
    [Inject] private readonly OpenGameStateCommand openGameState = null!;
    [Inject] private readonly OpenDialogCommand openDialog = null!;

    protected override Sprite? GetQuestGiver() => questSprites.GetTraderQuestGiverBody();

    protected override string GetSeasonalEventType() => SeasonalEventType.FELLOWSHIP_ADVENTURE;

    protected override void OpenEvent() => openGameState.Execute(GameStateId.FellowshipAdventure);

    protected override void OnOpenEventHelp()
    {
        openDialog.Execute(DialogConstants.HelpGeneric, HelpScreenDataType.FELLOWSHIP_ADVENTURES);
        Close();
    }
}
