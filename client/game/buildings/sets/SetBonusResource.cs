/*
 * Fills one bonus slot from a resource info and marks it as locked or unlocked. SetUnlocked also
 * works alone on a slot that is already filled, because it replaces just the alpha and keeps the
 * other colour channels.
 */
using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Game.Buildings.Sets;

/// <summary>Shows one bonus of a building set, half transparent while the bonus is locked.</summary>
public sealed class SetBonusResource : Component
{
    [Wired] private readonly Image resourceImage = null!, backgroundImage = null!;
    [Wired] private readonly Text resourceInfoText = null!;
    [Wired] private readonly Text? spriteText;
    [Wired] private readonly float lockedTransparency = 0.5f, unlockedTransparency = 1;

    public void Setup(IResourceInfo info, bool isUnlocked)
    {
        resourceImage.Sprite = info.Sprite;
        resourceInfoText.Text = info.InfoText;
        resourceInfoText.Color = info.TextColor;
        spriteText?.ShowSpriteText(info);
        // Must follow the assignment of the text colour, which would otherwise overwrite the
        // alpha. With the default values a locked bonus ends at 0.5.
        SetUnlocked(isUnlocked);
    }

    public void SetUnlocked(bool isUnlocked)
    {
        var alpha = isUnlocked ? unlockedTransparency : lockedTransparency;
        resourceInfoText.Color = resourceInfoText.Color with { A = alpha };
        resourceImage.Color = resourceImage.Color with { A = alpha };
        backgroundImage.Node.SetActive(isUnlocked);
    }
}
