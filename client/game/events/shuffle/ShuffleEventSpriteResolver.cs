using Tessary.Client.Core.Content.Assets;
using Tessary.Client.Core.Content.Sprites;

namespace Tessary.Client.Game.Events.Shuffle;

public interface IShuffleEventSpriteResolver
{
    Sprite? GetSpriteForSpecialPackageType(ShuffleEventSpecialPackageType? type);

    /// <summary>Returns a random picture of a closed package. The parameter is the number of pictures to choose from.</summary>
    Sprite? GetHiddenSprite(int hiddenSpritesCount);
}

public sealed class ShuffleEventSpriteResolver(
    IBaseSpriteResolver sprites, IAllAssetsProvider assets, ICurrencyEventDataProvider currencyEvent)
    : IShuffleEventSpriteResolver
{
    private const string SHUFFLE_EVENT_PATH = "ui/ShuffleEvent/", SHUFFLE_HIDDEN_SPRITES = "hidden_sprite_";

    public Sprite? GetSpriteForSpecialPackageType(ShuffleEventSpecialPackageType? type) => type is { SpriteName: not "" }
        ? sprites.GetSpriteWithErrorTracking(SHUFFLE_EVENT_PATH + type.SpriteName)
        : sprites.GetFallbackSprite();

    public Sprite? GetHiddenSprite(int hiddenSpritesCount)
    {
        if (hiddenSpritesCount < 1)
        {
            ErrorTracking.RecordException("UnableToGetShuffleEventHiddenSprite", $"hiddenSpritesCount '{hiddenSpritesCount}'");
            return null;
        }

        var index = Stage.Current.Get<RandomSource>().Range(0, hiddenSpritesCount);
        if (currencyEvent.GetActiveEvent() is { CurrencyEventType: CurrencyEventType.SHUFFLE, SubType: { Length: > 0 } subType })
            return assets.GetUISprite($"{SHUFFLE_HIDDEN_SPRITES}{index}", "eventimages", subType);
        var active = currencyEvent.GetActiveEvent();
        ErrorTracking.RecordException(
            "UnableToGetShuffleHiddenSprite",
            $"ActiveEvent '{active}', CurrencyEventType '{active?.CurrencyEventType}', SubType '{active?.SubType}',  index '{index}'");
        return null;
    }
}
