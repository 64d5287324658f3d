using Tessary.Client.Core.Content.Assets;

namespace Tessary.Client.Game.Events.Merge;

public interface IMergeEventSpriteResolver
{
    /// <summary>In the look of the running event.</summary>
    Sprite? GetMergeableSprite(string mergeableId);
}

public sealed class MergeEventSpriteResolver(IAllAssetsProvider assets, ICurrencyEventDataProvider currencyEvent) : IMergeEventSpriteResolver
{
    private const string MERGEABLE_SUBFOLDER = "mergeables/";

    public Sprite? GetMergeableSprite(string mergeableId) => assets.GetTagSpecificSpriteIfAvailable(
        $"{MERGEABLE_SUBFOLDER}{mergeableId}", "eventimages", currencyEvent.GetActiveEvent()?.SubType ?? "");
}
