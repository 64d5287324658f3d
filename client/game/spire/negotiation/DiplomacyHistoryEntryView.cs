/*
 * Draws one past offer by setting the good's icon and the background behind it together.
 */
namespace Tessary.Client.Game.Spire.Negotiation;

public sealed class DiplomacyHistoryEntryView : Component
{
    [Wired] private readonly Image resourceImage = null!, background = null!;

    public void SetSprites(Sprite? resourceIcon, Sprite? backgroundSprite) =>
        (resourceImage.Sprite, background.Sprite) = (resourceIcon, backgroundSprite);
}
