/*
 * Adapts the common intro window to tournaments: it adds the picture of the tournament's good and
 * a hint for players without a guild. The main button leads to the world map instead of a dialog,
 * and the help button opens the tournament help before the window closes.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Events.Calendar;
using Tessary.Client.Game.Fellowships;
using Tessary.Client.Game.Hud.Help;
using Tessary.Client.Game.Quests;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Events.Intros;

public sealed class TournamentEventIntroDialogContent : AbstractEventIntroDialogContent
{
    [Wired] private readonly Image tournamentGoodImage = null!;
    [Wired] private readonly Node? fellowshipHint;

    [Inject] private readonly IResourceSpriteResolver resourceSprites = null!;
    [Inject] private readonly IQuestSpriteResolver questSprites = null!;
    [Inject] private readonly IOwnGuildDataProvider ownGuild = null!;
    [Inject] private readonly OpenGameStateCommand openGameState = null!;
    [Inject] private readonly OpenDialogCommand openDialog = null!;

    protected override void UpdateUIWithData(ISeasonalEvent data)
    {
        // The base call sets the headline and the character and starts the event, so it must stay.
        base.UpdateUIWithData(data);
        // A tournament's SubType names its good. If it is no existing resource type, the picture
        // stays as it is.
        if (ResourceType.GetExistingResourceType(data.SubType) is { } good)
            tournamentGoodImage.Sprite = resourceSprites.GetRelicSprite(good);
        fellowshipHint?.SetActive(!ownGuild.IsInGuild);
    }

    protected override Sprite? GetQuestGiver() => questSprites.GetGeneralQuestGiverBody();

    protected override string GetSeasonalEventType() => SeasonalEventType.TOURNAMENT;

    protected override void OpenEvent() => openGameState.Execute(GameStateId.WorldMap);

    /// <summary>
    /// Replaces the base behaviour, which only closes the window, so Close has to be called here
    /// too.
    /// </summary>
    protected override void OnOpenEventHelp()
    {
        openDialog.Execute(DialogConstants.HelpGeneric, HelpScreenDataType.TOURNAMENT);
        Close();
    }
}
