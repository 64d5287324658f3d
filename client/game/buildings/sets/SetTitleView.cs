/*
 * Writes a set's name into the wired text element.
 */
namespace Tessary.Client.Game.Buildings.Sets;

public sealed class SetTitleView : Component
{
    [Wired] private readonly Text title = null!;

    public void SetTitle(string text) => title.Text = text;
}
