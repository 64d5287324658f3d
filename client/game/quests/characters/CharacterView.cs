/*
 * Displays the one large character that windows share, with a speech bubble at its side. The
 * public methods accept a quest giver id, a quest or a ready sprite, and all end in Show, which
 * passes the picture to the base class and sets the drawing order of the canvas. The dialog
 * variants derive that order from the window's own. Mentor, general and worker are chosen by the
 * player's race and then shown by id.
 */
using Tessary.Client.Core.Accounts;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Quests.Givers;
using Tessary.Client.Game.Tutorial;

namespace Tessary.Client.Game.Quests.Characters;

/// <summary>
/// The large character beside a window. There is only one, so a window that shows the character must also hide it.
/// </summary>
public interface ICharacterView
{
    /// <summary>
    /// The sort order is used unchanged, so the caller decides what the character covers. The
    /// dialog variants work it out from the window instead.
    /// </summary>
    void ShowCharacter(string? questGiverId, CharacterAlignment alignment, bool showBlackBackground, int sortOrder);

    void ShowCharacter(IQuest quest, CharacterAlignment alignment, bool showBlackBackground, int sortOrder);

    /// <summary>Shows the character beside the given window. Where both overlap, the character is in front.</summary>
    void ShowCharacterInDialog(
        string? questGiverId, CharacterAlignment alignment, bool showBlackBackground, OpenedDialogData dialogData);

    /// <inheritdoc cref="ShowCharacterInDialog(string, CharacterAlignment, bool, OpenedDialogData)"/>
    void ShowCharacterInDialog(
        Sprite? questGiverSprite, CharacterAlignment alignment, bool showBlackBackground, OpenedDialogData dialogData);

    /// <inheritdoc cref="ShowCharacterInDialog(string, CharacterAlignment, bool, OpenedDialogData)"/>
    void ShowCharacterInDialog(IQuest quest, CharacterAlignment alignment, bool showBlackBackground, OpenedDialogData dialogData);

    /// <summary>Shows the mentor, who is human or elven like the player's people.</summary>
    void ShowMentorInDialog(CharacterAlignment alignment, bool showBlackBackground, OpenedDialogData dialogData);

    /// <summary>
    /// Shows the human general to a human player and the elven one to others.
    /// </summary>
    void ShowGeneralInDialog(CharacterAlignment alignment, bool showBlackBackground, OpenedDialogData dialogData);

    void ShowWorkerInDialog(CharacterAlignment alignment, bool showBlackBackground, OpenedDialogData dialogData);

    /// <summary>Shows a speech bubble beside the character.</summary>
    void ShowBubble(ISpeechBubbleParameters speechBubbleParameters);

    /// <summary>
    /// Also hides the speech bubble.
    /// </summary>
    void HideCharacter();
}

public sealed class CharacterView : CharacterViewBase, ICharacterView
{
    /// <summary>
    /// Added to the window's order to put the character in front: a window with order 20 gets its
    /// character at 25.
    /// </summary>
    private const int SORT_ORDER_INCREMENT = 5;

    [Wired] private readonly Canvas canvas = null!;
    [Wired] private readonly CharacterBubbleView leftBubble = null!, rightBubble = null!;

    /// <summary>
    /// Evaluated at each use, so it follows the side that the base class reports at that moment.
    /// Any side other than Right gives the left bubble.
    /// </summary>
    private CharacterBubbleView Bubble => SideShown == CharacterAlignment.Right ? rightBubble : leftBubble;

    /// <summary>
    /// The resolver replaces an empty or unknown id with the default quest giver, so a wrong id
    /// still shows a figure if that one has a picture.
    /// </summary>
    public void ShowCharacter(string? questGiverId, CharacterAlignment alignment, bool showBlackBackground, int sortOrder) =>
        Show(Sprites.GetQuestGiverBody(questGiverId), alignment, showBlackBackground, sortOrder);

    public void ShowCharacter(IQuest quest, CharacterAlignment alignment, bool showBlackBackground, int sortOrder) =>
        Show(Sprites.GetQuestGiverBody(quest), alignment, showBlackBackground, sortOrder);

    public void ShowCharacterInDialog(
        string? questGiverId, CharacterAlignment alignment, bool showBlackBackground, OpenedDialogData dialogData) =>
        ShowCharacter(questGiverId, alignment, showBlackBackground, dialogData.Order + SORT_ORDER_INCREMENT);

    /// <summary>
    /// Skips the resolver, so there is no default quest giver here: a null sprite goes to the base
    /// class as it is.
    /// </summary>
    public void ShowCharacterInDialog(
        Sprite? questGiverSprite, CharacterAlignment alignment, bool showBlackBackground, OpenedDialogData dialogData) =>
        Show(questGiverSprite, alignment, showBlackBackground, dialogData.Order + SORT_ORDER_INCREMENT);

    public void ShowCharacterInDialog(
        IQuest quest, CharacterAlignment alignment, bool showBlackBackground, OpenedDialogData dialogData) =>
        ShowCharacter(quest, alignment, showBlackBackground, dialogData.Order + SORT_ORDER_INCREMENT);

    /// <summary>
    /// Goes through the id rather than a sprite, and so gets the resolver's fallback to the default
    /// quest giver.
    /// </summary>
    public void ShowMentorInDialog(CharacterAlignment alignment, bool showBlackBackground, OpenedDialogData dialogData) =>
        ShowCharacterInDialog(
            ForRace(CommonQuestGiverIdConstants.MENTOR_HUMANS, CommonQuestGiverIdConstants.MENTOR_ELVES), alignment,
            showBlackBackground, dialogData);

    public void ShowGeneralInDialog(CharacterAlignment alignment, bool showBlackBackground, OpenedDialogData dialogData) =>
        ShowCharacterInDialog(
            ForRace(CommonQuestGiverIdConstants.GENERAL_HUMANS, CommonQuestGiverIdConstants.GENERAL_ELVES), alignment,
            showBlackBackground, dialogData);

    public void ShowWorkerInDialog(CharacterAlignment alignment, bool showBlackBackground, OpenedDialogData dialogData) =>
        ShowCharacterInDialog(
            ForRace(CommonQuestGiverIdConstants.QUESTGIVER_WORKER_HUMANS, CommonQuestGiverIdConstants.QUESTGIVER_WORKER_ELVES),
            alignment, showBlackBackground, dialogData);

    public void ShowBubble(ISpeechBubbleParameters speechBubbleParameters) => Bubble.ShowBubble(speechBubbleParameters);

    /// <summary>
    /// The bubbles are fields of this class, so it closes the bubble itself after the base class
    /// has hidden the figure.
    /// </summary>
    public override void HideCharacter()
    {
        base.HideCharacter();
        Bubble.HideBubble();
    }

    /// <summary>
    /// Only Race.Humans selects the first id; every other value gives the elven one.
    /// </summary>
    private string ForRace(string human, string elven) => OwnPlayer.Race == Race.Humans ? human : elven;

    /// <summary>
    /// All ways to show a character meet here, so a change to picture or order handling applies to
    /// each of them.
    /// </summary>
    private void Show(Sprite? sprite, CharacterAlignment alignment, bool showBlackBackground, int sortOrder)
    {
        ShowCharacterWithUISize(alignment, showBlackBackground, sprite);
        canvas.SortingOrder = sortOrder;
    }
}
