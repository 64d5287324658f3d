/*
 * Declares how a piece's id leads to its picture, or null.
 */
namespace Tessary.Client.Game.Events.Merge;

[Unbuilt]
public interface IMergeEventSpriteResolver
{
    Sprite? GetMergeableSprite(string mergeableId);
}
