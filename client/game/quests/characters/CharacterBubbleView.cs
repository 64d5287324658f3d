/*
 * Shows and hides one speech bubble, with text and position taken from the parameters of each
 * call.
 */
using Tessary.Client.Game.Tutorial;

namespace Tessary.Client.Game.Quests.Characters;

public sealed class CharacterBubbleView : Component
{
    [Wired] private readonly Text bubbleText = null!;

    public void ShowBubble(ISpeechBubbleParameters parameters)
    {
        // Without a new offset the bubble stays where it was last placed.
        if (parameters.ShouldUpdateOffset)
            Node.AnchoredPosition = parameters.GetOffset;
        Node.SetActive(true);
        bubbleText.Text = parameters.GetText;
    }

    public void HideBubble() => Node.SetActive(false);
}
