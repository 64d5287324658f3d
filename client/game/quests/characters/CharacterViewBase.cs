/*
 * Puts a sprite on the left or right image and can switch on the background behind it. Subclasses
 * pick the sprite, for instance through the injected resolver, and call ShowCharacterWithUISize,
 * which records the side in SideShown. HideCharacter reads that side back, so it switches off what
 * the last show call used; the logout signal runs it too.
 */
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Quests.Characters;

/// <summary>The side of the screen on which a figure stands.</summary>
public enum CharacterAlignment
{
    Left,
    Right,
}

/// <summary>A figure on the left or right side of the screen. The edge behind the figure can be darkened.</summary>
public abstract class CharacterViewBase : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly Image leftCharacter = null!, rightCharacter = null!;
    [Wired] private readonly Node leftBackground = null!, rightBackground = null!;

    [field: Inject]
    protected IQuestSpriteResolver Sprites { get; private set; } = null!;

    [field: Inject]
    protected IOwnPlayerModelDataProvider OwnPlayer { get; private set; } = null!;

    protected CharacterAlignment SideShown { get; private set; }

    public virtual void HideCharacter()
    {
        var isLeft = SideShown == CharacterAlignment.Left;
        (isLeft ? leftCharacter : rightCharacter).Node.SetActive(false);
        (isLeft ? leftBackground : rightBackground).SetActive(false);
    }

    protected void ShowCharacterWithUISize(CharacterAlignment alignment, bool showBlackBackground, Sprite? sprite)
    {
        var isLeft = alignment == CharacterAlignment.Left;
        // A null sprite leaves the old picture in the image, but the steps below then switch both
        // figures off.
        if (sprite is not null)
            (isLeft ? leftCharacter : rightCharacter).Sprite = sprite;
        leftCharacter.Node.SetActive(sprite is not null && isLeft);
        rightCharacter.Node.SetActive(sprite is not null && !isLeft);
        // Reads the active state set just above, so the figures must be switched first; without a
        // figure its background goes off too.
        leftBackground.SetActive(leftCharacter.Node.ActiveSelf && showBlackBackground);
        rightBackground.SetActive(rightCharacter.Node.ActiveSelf && showBlackBackground);
        SideShown = alignment;
    }

    [Inject]
    private void Listen(LogoutSignal logout) => Subscribe(logout, HideCharacter);
}
