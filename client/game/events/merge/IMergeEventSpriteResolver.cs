namespace Tessary.Client.Game.Events.Merge;

public interface IMergeEventSpriteResolver
{
    Sprite? GetMergeableSprite(string mergeableId);
}
