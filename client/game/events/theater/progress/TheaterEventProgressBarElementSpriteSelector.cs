/*
 * Picks the filled and the empty picture once, at start, so a later change of the sibling index
 * does not alter them.
 */
using Tessary.Client.Core.Content.Assets;

namespace Tessary.Client.Game.Events.Theater.Progress;

/// <summary>Chooses an element's pictures by its index in the progress bar, so that neighbours look different.</summary>
public sealed class TheaterEventProgressBarElementSpriteSelector : Component
{
    [Wired] private readonly AssetBundleSpriteSoftReference[] filled = [], empty = [];
    [Wired] private readonly Image filledImage = null!, emptyImage = null!;

    [Inject] private readonly IAllAssetsProvider assets = null!;

    protected override void OnStart()
    {
        Show(filledImage, filled);
        Show(emptyImage, empty);
    }

    private void Show(Image image, AssetBundleSpriteSoftReference[] choice)
    {
        // The index wraps around: element 5 with 3 pictures gets picture 2. An empty list is
        // handled first, because the remainder of a division by 0 would throw.
        image.Sprite = choice.Length == 0
            ? null
            : assets.GetAssetFromSoftReference<Sprite>(choice[Node.SiblingIndex % choice.Length]);
        image.Enabled = image.Sprite is not null;
    }
}
