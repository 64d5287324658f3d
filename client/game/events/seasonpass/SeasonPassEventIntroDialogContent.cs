/*
 * Fills the intro dialog for a season pass event on top of what the base class does, by writing
 * the instructions configured for the event's type and subtype into the text fields.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Events.Calendar;
using Tessary.Client.Game.Events.Intros;

namespace Tessary.Client.Game.Events.SeasonPass;

/// <summary>Announces a new season. The button opens the season's quests.</summary>
public sealed class SeasonPassEventIntroDialogContent : AbstractEventIntroDialogContent
{
    [Wired] private readonly Text[] instructionTexts = [];

    [Inject] private readonly IEventIntroModelDataProvider intros = null!;
    [Inject] private readonly OpenDialogCommand openDialog = null!;

    protected override string GetSeasonalEventType() => SeasonalEventType.SEASON_PASS;

    protected override Sprite? GetQuestGiver() => null;

    protected override void OpenEvent() => openDialog.Execute(DialogConstants.SeasonPassQuestsOverview);

    protected override void UpdateUIWithData(ISeasonalEvent data)
    {
        base.UpdateUIWithData(data);
        if (intros.GetEventIntroData(data.Type, data.SubType) is not { } intro)
        {
            ErrorTracking.RecordException("NoEventIntroDataFound", $"For event: {data}");
            return;
        }

        // Zip stops at the shorter list: with 3 text fields and 2 instructions, the third field
        // keeps its text, and surplus instructions are not shown.
        foreach (var (text, line) in instructionTexts.Zip(intro.Instructions))
            text.Text = line;
    }
}
