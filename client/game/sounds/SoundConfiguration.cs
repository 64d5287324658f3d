namespace Tessary.Client.Game.Sounds;

/// <summary>
/// A bank of sounds: its folder under <c>content/sounds</c>, the JSON file there that lists it, and how its ids begin.
/// </summary>
public sealed record SoundConfiguration(string Path, string FileName, string IdPrefix = "")
{
    public static readonly SoundConfiguration
        CITY_BACKGROUND_SOUNDS_HUMANS = new("city/background/humans", "city-humans-background-sounds.asset"),
        CITY_BACKGROUND_SOUNDS_ELVEN = new("city/background/elves", "city-elves-background-sounds.asset"),
        CITY_COLLECTION_SOUNDS = new(
            "city/buildings/collect", "city-collect-buildings-sounds.asset", "sounds.city.buildings.actions.collect."),
        BUTTON_CLICK_SOUNDS = new("common/ui", "common-ui-sounds.asset", "sounds.common.ui.");
}
