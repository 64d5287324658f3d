/*
 * Shows a count and an icon, and skips the text and the animation if the count is the same as last
 * time.
 */
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Wonders.Panel;

/// <summary>How many rune shards of one kind the player holds.</summary>
public sealed class AncientWonderAvailableRunesView : Component
{
    /// <summary>
    /// Differs from a stock of 0, so a first call with 0 still writes the text.
    /// </summary>
    private const int INVALID_RUNES_AMOUNT = -1;

    [Wired] private readonly Text counterText = null!;
    [Wired] private readonly Image runeImage = null!;
    [Wired] private readonly Animator? shineAnimator;

    [Inject] private readonly IResourceSpriteResolver sprites = null!;

    private int previousRuneAmount = INVALID_RUNES_AMOUNT;

    public void SetRuneAmount(int amount)
    {
        if (amount == previousRuneAmount)
            return;
        previousRuneAmount = amount;
        counterText.Text = amount.AsTimesAmount();
        // The animator may be missing or inactive. The shine is on from 1 shard upwards and off at
        // 0.
        if (shineAnimator is { IsActiveAndEnabled: true })
            shineAnimator.SetBool("shine", amount > 0);
    }

    public void SetRunesIcon(ResourceType? type) => runeImage.Sprite = type is null ? null : sprites.GetSpriteForResource(type);
}
