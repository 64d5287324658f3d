namespace Tessary.Client.Game.Hud.Sounds;

/// <summary>A group of sounds, listed in a JSON file below <c>content/sounds</c>.</summary>
public sealed record SoundConfiguration(string Path, string FileName, string IdPrefix = "")
{
    public static readonly SoundConfiguration
        CITY_BACKGROUND_SOUNDS_HUMANS = new("city/background/humans", "city-humans-background-sounds.asset"),
        CITY_BACKGROUND_SOUNDS_ELVEN = new("city/background/elves", "city-elves-background-sounds.asset"),
        CITY_BACKGROUND_SOUNDS_WINTER_SHUFFLE_EVENT = new("shuffle_event/background", "shuffle_event-background-sounds.asset"),
        CITY_COLLECTION_SOUNDS = new(
            "city/buildings/collect", "city-collect-buildings-sounds.asset", "sounds.city.buildings.actions.collect."),
        BUTTON_CLICK_SOUNDS = new("common/ui", "common-ui-sounds.asset", "sounds.common.ui."),
        SHUFFLE_EVENT_UI_SOUNDS = new("shuffle_event/ui", "shuffle_event-ui-sounds.asset", "sounds.shuffle_event.ui.");

    /// <summary>The music of events that have their own background music. The keys are the sub types of the events.</summary>
    public static readonly IReadOnlyDictionary<string, SoundConfiguration> EVENT_MAPPING =
        new Dictionary<string, SoundConfiguration>
        {
            ["shuffle_postal"] = CITY_BACKGROUND_SOUNDS_WINTER_SHUFFLE_EVENT,
        };
}
