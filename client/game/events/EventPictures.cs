using Tessary.Client.Core.Content.Assets;

namespace Tessary.Client.Game.Events;

public interface IEventPictures
{
    /// <summary>The picture in the style of the running event, or of the latest event if none is running.</summary>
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
