/*
 * Shows the wonder's level, or both the old and the new level with an arrow between them during
 * construction or an upgrade.
 */
namespace Tessary.Client.Game.Buildings.Wonders.Cards;

public sealed class AncientWonderCardLevelMediator : AncientWonderCardSubMediator
{
    [Wired] private readonly Text currentLevel = null!, nextLevel = null!;
    [Wired] private readonly Node levelContainer = null!, arrow = null!, maxLevelText = null!;

    protected override void SetupView()
    {
        levelContainer.SetActive(Phase is not null);
        // During construction Config already holds the target level: with Config.Level 5 the card
        // reads 4, arrow, 5, and afterwards only 5.
        currentLevel.Text = $"{(IsInConstruction ? Config.Level - 1 : Config.Level)}";
        nextLevel.Text = $"{Config.Level}";
        arrow.SetActive(IsInConstruction);
        nextLevel.Node.SetActive(IsInConstruction);
        maxLevelText.SetActive(IsAtMaximumLevel && Phase is not null);
    }
}
