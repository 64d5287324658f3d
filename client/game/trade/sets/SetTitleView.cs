/*
 * Shows a given title in the text node wired to it.
 */
namespace Tessary.Client.Game.Trade.Sets;

public sealed class SetTitleView : Component
{
    [Wired] private readonly Text title = null!;

    public void SetTitle(string text) => title.Text = text;
}
