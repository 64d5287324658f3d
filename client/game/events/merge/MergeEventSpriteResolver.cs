namespace Tessary.Client.Game.Events.Merge;

public interface IMergeEventSpriteResolver
{
    /// <summary>The picture of a piece in the style of the event.</summary>
    Sprite? GetMergeableSprite(string mergeableId);
}

public sealed class MergeEventSpriteResolver(IEventPictures pictures) : IMergeEventSpriteResolver
{
    private const string MERGEABLE_SUBFOLDER = "mergeables/";

    public Sprite? GetMergeableSprite(string mergeableId) =>
        pictures.GetEventSpecificSpriteIfAvailable($"{MERGEABLE_SUBFOLDER}{mergeableId}");
}
