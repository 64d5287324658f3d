using Tessary.Client.Core.Content.Assets;

namespace Tessary.Client.Game.Events;

public interface IEventPictures
{
    /// <summary>In the look of the running event, or of the one that ended last, whose windows are still closing.</summary>
    Sprite? GetEventSpecificSpriteIfAvailable(string assetPath);
}

public sealed class EventPictures(IAllAssetsProvider assets, ICurrencyEventDataProvider currencyEvent) : IEventPictures
{
    private string? latest;

    public Sprite? GetEventSpecificSpriteIfAvailable(string assetPath)
    {
        latest = currencyEvent.GetActiveEvent()?.SubType ?? latest;
        return assets.GetTagSpecificSpriteIfAvailable(
            assetPath, "eventimages", latest ?? currencyEvent.GetCurrencyEventOfStateNew()?.SubType ?? "");
    }
}
