/*
 * Fills one row with an icon, a name and a score, each set on its own.
 */
namespace Tessary.Client.Engine.Ui.Tooltips.Info;

public sealed class RankingOverviewRowMediator : Component
{
    [Wired] private readonly Image iconImage = null!;
    [Wired] private readonly Text nameText = null!, valueText = null!;

    /// <summary>
    /// A null sprite also disables the image, and a later sprite enables it again.
    /// </summary>
    public void SetIcon(Sprite? sprite) => (iconImage.Sprite, iconImage.Enabled) = (sprite, sprite is not null);

    public void SetName(string text) => nameText.Text = text;

    public void SetScore(int score) => valueText.Text = score.ToString();
}
