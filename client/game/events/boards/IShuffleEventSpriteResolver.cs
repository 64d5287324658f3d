/*
 * Maps a special package type to a sprite, or to null.
 */
namespace Tessary.Client.Game.Events.Boards;

[Unbuilt]
public interface IShuffleEventSpriteResolver
{
    Sprite? GetSpriteForSpecialPackageType(ShuffleEventSpecialPackageType type);
}
