/*
 * Fills the mini map of the side panel with the name and the two map images of the spire level
 * passed to Setup.
 */
namespace Tessary.Client.Game.Spire.Progress;

public sealed class SpireSidePanelMiniMapMediator : Component
{
    [Wired] private readonly Text nameLabel = null!;
    [Wired] private readonly Text? secondNameLabel;
    [Wired] private readonly Image upperImage = null!, lowerImage = null!;

    [Inject] private readonly ISpireSpriteResolver sprites = null!;

    public void Setup(ISpireLevelConfig spireLevelConfig)
    {
        nameLabel.Text = spireLevelConfig.Name;
        secondNameLabel?.Text = spireLevelConfig.Name;
        // The sprites come lower first, then upper. With fewer than two, the pattern fails and
        // both images keep their earlier sprites.
        if (sprites.GetSpireMiniMap(spireLevelConfig.AssetId) is [var lower, var upper, ..])
            (lowerImage.Sprite, upperImage.Sprite) = (lower, upper);
    }
}
