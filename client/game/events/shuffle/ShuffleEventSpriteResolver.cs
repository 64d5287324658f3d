/*
 * Finds pictures for the shuffle board: the icon of a special package and a random picture for a
 * closed one. Icons come from a fixed path, closed pictures from the assets of the active event's
 * subtype. GetHiddenSprite collects the numbered pictures through GetSpritesByName and then draws
 * one. When it can't deliver a picture, it reports an error and returns null.
 */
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

    /// <summary>
    /// The pattern also fails for a null type, so both a missing type and one without a sprite name
    /// end at the fallback sprite.
    /// </summary>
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

        var hidden = GetSpritesByName(hiddenSpritesCount, SHUFFLE_HIDDEN_SPRITES);
        // The draw covers the requested count, not the number of pictures found. With 5 requested
        // and 3 found, an index of 3 or 4 leads to the error below and null.
        var index = Stage.Current.Get<RandomSource>().Range(0, hiddenSpritesCount);
        if (index < hidden.Count)
            return hidden[index];
        ErrorTracking.RecordException(
            "UnableToGetShuffleEventHiddenSprite", $"randomIndex '{index}', available Sprites Count '{hidden.Count}'");
        return null;
    }

    /// <summary>Returns the pictures whose names end with 0, 1 and so on, up to the first one that is missing.</summary>
    private List<Sprite> GetSpritesByName(int count, string name)
    {
        List<Sprite> found = [];
        // The size of the list is also the number of the next picture, so a picture's place in the
        // list equals its number. If pictures 0, 1 and 3 exist, only 0 and 1 are returned.
        while (found.Count < count && GetSpriteByName(found.Count, name) is { } sprite)
            found.Add(sprite);
        if (found.Count < count)
            ErrorTracking.RecordException(
                "UnableToGetShuffleEventSpriteByName",
                $"passed count '{count}' did not match the number of available sprites with name '{name}'");
        return found;
    }

    private Sprite? GetSpriteByName(int index, string name)
    {
        // The subtype selects the group of assets, so it must not be empty, and the active event
        // must be a shuffle event. Otherwise the null returned below also ends the loop in
        // GetSpritesByName. Index 2 asks for "hidden_sprite_2".
        if (currencyEvent.GetActiveEvent() is { CurrencyEventType: CurrencyEventType.SHUFFLE, SubType: { Length: > 0 } subType })
            return assets.GetUISprite($"{name}{index}", "eventimages", subType);
        var active = currencyEvent.GetActiveEvent();
        ErrorTracking.RecordException(
            "UnableToGetShuffleHiddenSprite",
            $"ActiveEvent '{active}', CurrencyEventType '${active?.CurrencyEventType}', SubType '{active?.SubType}',  "
            + $"index '{index}'");
        return null;
    }
}
