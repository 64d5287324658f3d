/*
 * Gives each feature id a single shared object, so that features can be compared by reference and
 * used as keys in sets and dictionaries. Both the constants below and ids that arrive at run time
 * go through the same lookup, which creates an object on first request. The constructor is private
 * to keep it that way.
 */
using System.Diagnostics.CodeAnalysis;

namespace Tessary.Client.Game.Research.Features;

/// <summary>A part of the game that a player unlocks. There is only one object for each id.</summary>
public sealed class FeatureId
{
    /// <summary>
    /// Must stay above the constants: static fields are initialized in textual order, and each
    /// constant registers itself here. The dictionary keeps the order of insertion, so the
    /// constants come first and ids met later follow.
    /// </summary>
    private static readonly OrderedDictionary<string, FeatureId> featureIds = [];

    public static readonly FeatureId ANCIENT_WONDERS = GetFeatureIdById("ancient_wonder");
    public static readonly FeatureId SPIRE = GetFeatureIdById("spire");
    public static readonly FeatureId TOURNAMENTS = GetFeatureIdById("tournaments");
    public static readonly FeatureId MULTIPLAYER_EVENTS = GetFeatureIdById("multiplayer_events");
    public static readonly FeatureId EXPERIMENTAL_CITY_BUILDINGS = GetFeatureIdById("experimental");
    public static readonly FeatureId SHOW_CONSOLE = GetFeatureIdById("show_console");
    public static readonly FeatureId SHOW_PERFORMANCE_MONITOR = GetFeatureIdById("show_performance_monitor");
    public static readonly FeatureId SHOW_LOGOUT_BUTTON = GetFeatureIdById("show_logout_button");
    public static readonly FeatureId SHOW_EMAIL_AND_PASSWORD_SETTINGS = GetFeatureIdById("show_email_and_password_settings");
    public static readonly FeatureId PLATFORM_BROWSER = GetFeatureIdById("bro");
    public static readonly FeatureId PLATFORM_FACEBOOK = GetFeatureIdById("fbc");
    public static readonly FeatureId WORLD_MAP_ZOOM = GetFeatureIdById("world_map_zoom");
    public static readonly FeatureId DISABLE_IN_GAME_TRIGGERED_BUILDER_BUNDLE =
        GetFeatureIdById("disable_ingame_triggered_builder_bundle");
    public static readonly FeatureId JOINED_FELLOWSHIP_AFTER_SPIRE_START = GetFeatureIdById("join_guild_after_spire_start");
    public static readonly FeatureId JOINED_FELLOWSHIP_AFTER_TOURNAMENT_START =
        GetFeatureIdById("join_guild_after_tournament_start");
    public static readonly FeatureId NEIGHBOURHOOD = GetFeatureIdById("neighbourhood");
    public static readonly FeatureId FELLOWSHIP = GetFeatureIdById("guild");
    public static readonly FeatureId CRAFTING = GetFeatureIdById("crafting");
    public static readonly FeatureId CAULDRON = GetFeatureIdById("cauldron");
    public static readonly FeatureId TOURNAMENTS_TECH = GetFeatureIdById("tournaments_tech");
    public static readonly FeatureId VIDEO_AD = GetFeatureIdById("video_ad");
    public static readonly FeatureId PROSPERITY = GetFeatureIdById("prosperity");
    public static readonly FeatureId COMMUNITY_WORK = GetFeatureIdById("work");

    private readonly string featureId;

    private FeatureId(string id) => featureId = id;

    /// <summary>Returns the feature with the given id. A new id creates a new object.</summary>
    [return: NotNullIfNotNull(nameof(id))]
    public static FeatureId? GetFeatureIdById(string? id)
    {
        if (id is null)
            return null;
        // Lookup and insertion happen under one lock. Otherwise two threads asking for the same
        // new id could each create an object, and comparisons by reference would fail.
        lock (featureIds)
            return featureIds.TryGetValue(id, out var known) ? known : featureIds[id] = new FeatureId(id);
    }

    /// <summary>
    /// Returns a copy, so callers can loop over it or change it while new ids are registered. It
    /// includes ids that were merely looked up, whether or not the player has unlocked them.
    /// </summary>
    public static List<FeatureId> GetAllFeatures()
    {
        lock (featureIds)
            return [.. featureIds.Values];
    }

    public string GetFeatureId() => featureId;

    public override string ToString() => featureId;
}
