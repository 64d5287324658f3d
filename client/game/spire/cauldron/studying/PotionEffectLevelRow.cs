/*
 * Shows a level and, if an upgrade is possible, an arrow and the next level, so that level 4 leads
 * to 5.
 */
namespace Tessary.Client.Game.Spire.Cauldron.Studying;

public sealed class PotionEffectLevelRow : Component
{
    [Wired] private readonly Text currentLevel = null!, nextLevel = null!;
    [Wired] private readonly Node upgradeArrow = null!;

    public void ShowLevel(int level, bool showUpgrade)
    {
        currentLevel.Text = level.ToString();
        nextLevel.Text = (level + 1).ToString();
        upgradeArrow.SetActive(showUpgrade);
        nextLevel.Node.SetActive(showUpgrade);
    }
}
