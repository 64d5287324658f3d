/*
 * Fills a bubble's headline and body, writing an empty string where a text is null.
 */
namespace Tessary.Client.Game.Quests.KeyDialogs;

public sealed class KeyDialogTextBubbleView : Component
{
    [Wired] private readonly Text headline = null!, body = null!;

    public void Setup(string? headlineText, string? bodyText) => (headline.Text, body.Text) = (headlineText ?? "", bodyText ?? "");
}
