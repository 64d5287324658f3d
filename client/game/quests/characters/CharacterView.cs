using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Quests.Givers;
using Tessary.Client.Game.Social.Players;
using Tessary.Client.Game.Tutorial;

namespace Tessary.Client.Game.Quests.Characters;

public sealed class CharacterView : CharacterViewBase, ICharacterView
{
    private const int SORT_ORDER_INCREMENT = 5;

    [Wired] private readonly Canvas canvas = null!;
    [Wired] private readonly CharacterBubbleView leftBubble = null!, rightBubble = null!;

    private CharacterBubbleView Bubble => SideShown == CharacterAlignment.Right ? rightBubble : leftBubble;

    public void ShowCharacter(string? questGiverId, CharacterAlignment alignment, bool showBlackBackground, int sortOrder) =>
        Show(Sprites.GetQuestGiverBody(questGiverId), alignment, showBlackBackground, sortOrder);

    public void ShowCharacter(IQuest quest, CharacterAlignment alignment, bool showBlackBackground, int sortOrder) =>
        Show(Sprites.GetQuestGiverBody(quest), alignment, showBlackBackground, sortOrder);

    public void ShowCharacterInDialog(
        string? questGiverId, CharacterAlignment alignment, bool showBlackBackground, OpenedDialogData dialogData) =>
        ShowCharacter(questGiverId, alignment, showBlackBackground, dialogData.Order + SORT_ORDER_INCREMENT);

    public void ShowCharacterInDialog(
        Sprite? questGiverSprite, CharacterAlignment alignment, bool showBlackBackground, OpenedDialogData dialogData) =>
        Show(questGiverSprite, alignment, showBlackBackground, dialogData.Order + SORT_ORDER_INCREMENT);

    public void ShowCharacterInDialog(
        IQuest quest, CharacterAlignment alignment, bool showBlackBackground, OpenedDialogData dialogData) =>
        ShowCharacter(quest, alignment, showBlackBackground, dialogData.Order + SORT_ORDER_INCREMENT);

    public void ShowMentorInDialog(CharacterAlignment alignment, bool showBlackBackground, OpenedDialogData dialogData) =>
        ShowCharacterInDialog(
            Either(CommonQuestGiverIdConstants.MENTOR_HUMANS, CommonQuestGiverIdConstants.MENTOR_ELVES), alignment,
            showBlackBackground, dialogData);

    public void ShowGeneralInDialog(CharacterAlignment alignment, bool showBlackBackground, OpenedDialogData dialogData) =>
        ShowCharacterInDialog(
            Either(CommonQuestGiverIdConstants.GENERAL_HUMANS, CommonQuestGiverIdConstants.GENERAL_ELVES), alignment,
            showBlackBackground, dialogData);

    public void ShowWorkerInDialog(CharacterAlignment alignment, bool showBlackBackground, OpenedDialogData dialogData) =>
        ShowCharacterInDialog(
            Either(CommonQuestGiverIdConstants.QUESTGIVER_WORKER_HUMANS, CommonQuestGiverIdConstants.QUESTGIVER_WORKER_ELVES),
            alignment, showBlackBackground, dialogData);

    public void ShowBubble(ISpeechBubbleParameters speechBubbleParameters) => Bubble.ShowBubble(speechBubbleParameters);

    public override void HideCharacter()
    {
        base.HideCharacter();
        Bubble.HideBubble();
    }

    private string Either(string human, string elven) => OwnPlayer.Race == Race.Humans ? human : elven;

    private void Show(Sprite? sprite, CharacterAlignment alignment, bool showBlackBackground, int sortOrder)
    {
        ShowCharacterWithUISize(alignment, showBlackBackground, sprite);
        canvas.SortingOrder = sortOrder;
    }
}
