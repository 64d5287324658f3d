/*
 * Draws one page of a story: the figure, its speech bubble, the page count and the buttons.
 * ShowCharacter fills in all but the next and previous buttons, which SetupPaginationButtons wires
 * separately, so a caller needs both. Each call replaces the buttons' handlers, which lets one
 * view serve page after page.
 */
using Tessary.Client.Game.Quests.Characters;

namespace Tessary.Client.Game.Quests.KeyDialogs;

public sealed class KeyDialogTextBubbleView : Component
{
    [Wired] private readonly Text headline = null!, body = null!;

    public void Setup(string? headlineText, string? bodyText)
    {
        headline.Text = headlineText ?? "";
        body.Text = bodyText ?? "";
    }
}

/// <summary>A figure that tells a page of the event's story; see the template "Quests/KeyDialogs/Storyteller".</summary>
public sealed class KeyDialogCharacterView : CharacterViewBase
{
    [Wired] private readonly KeyDialogTextBubbleView leftBubble = null!, rightBubble = null!;
    [Wired]
    private readonly Button nextButton = null!, previousButton = null!, closeButton = null!,
        fullScreenCloseButton = null!;
    [Wired] private readonly Text pageCountText = null!;
    [Wired] private readonly Node paginationBackground = null!;

    public void ShowCharacter(
        string? questGiverId, string? headline, string? description, Action onClose, int number, int count)
    {
        ShowCharacterWithUISize(CharacterAlignment.Left, true, Sprites.GetQuestGiverBody(questGiverId));
        // Must follow ShowCharacterWithUISize, which sets SideShown; the bubble goes to that side.
        ShowBubble(headline, description);
        pageCountText.Node.SetActive(count > 1);
        // The number counts from 1, so the second of three pages reads "2/3"; for a single page
        // the text is hidden.
        pageCountText.Text = $"{number}/{count}";
        paginationBackground.SetActive(count > 1);
        SetAction(closeButton, onClose);
        SetAction(fullScreenCloseButton, onClose);
    }

    /// <summary>A button without an action is hidden.</summary>
    public void SetupPaginationButtons(Action? onNext, Action? onPrevious)
    {
        SetupPaginationButton(nextButton, onNext);
        SetupPaginationButton(previousButton, onPrevious);
    }

    private static void SetupPaginationButton(Button button, Action? action)
    {
        button.Node.SetActive(action is not null);
        SetAction(button, action);
    }

    private static void SetAction(Button button, Action? action)
    {
        // Drops the former handlers first, otherwise a click would also run the actions of earlier
        // calls. A null action then leaves the button without a handler.
        button.RemoveAllListeners();
        button.Clicked += action;
    }

    private void ShowBubble(string? headline, string? description)
    {
        var isLeft = SideShown == CharacterAlignment.Left;
        leftBubble.Node.SetActive(isLeft);
        rightBubble.Node.SetActive(!isLeft);
        (isLeft ? leftBubble : rightBubble).Setup(headline, description);
    }
}
