/*
 * Holds the names, limits and texts that the season pass classes share, and maps the pictures of
 * the season's theme to their file names.
 */
namespace Tessary.Client.Game.Events.SeasonPass;

public static class SeasonPassConstants
{
    /// <summary>
    /// SEASON_PASS_CHEST_ID and DAILY_CHEST_PREFIX are only the beginnings of ids.
    /// SeasonPassDataProvider appends the subtype of the active season to them, so they match no
    /// chest of a season on their own.
    /// </summary>
    public const string
        SEASONPASS_FOLDER = "SeasonPass", SEASON_PASS_SUBTYPE = "season_pass", SEASON_PASS_SHARED_BUNDLE = "seasonpass_shared",
        SEASON_PASS_SPRITE = "ui_icon_seasonpass", SEASON_PASS_CHEST_ID = "season_pass_option_1_",
        SEASON_PASS_XP_ID = "season_xp",
        DAILY_CHEST_PREFIX = "event_chest_daily_";

    /// <summary>
    /// The data provider derives the number of completed daily quests from DAILY_QUEST_COUNT, so it
    /// has to equal the number of quests that a day brings. REQUIRED_DAILY_KEYS is the least number
    /// of keys for the daily chest: with 3 keys ClaimDailyChest stops, with 4 it goes on.
    /// </summary>
    public const int DAILY_QUEST_COUNT = 4, REQUIRED_DAILY_KEYS = 4;

    /// <summary>The enum that lists the pictures in the style of the season.</summary>
    public static readonly Type SeasonPassThemeType = typeof(SeasonPassSprite);

    /// <summary>
    /// This text and the ones below are properties, not fields, so each access looks up the
    /// translation again. A static field would keep the text from the moment the class was first
    /// used.
    /// </summary>
    public static string PetalsTranslated => Translation.Of("SEASON_PASS|Petals");

    public static string SeasonPassTranslated => Translation.Of("SEASON_PASS|Season Pass");

    public static string SeasonPassPremiumDescriptionText =>
        Translation.Of("SEASON_PASS|Get the Season Pass to unlock special prizes and receive extra Petals!");

    public static string SeasonPassDescriptionText =>
        Translation.Of("SEASON_PASS|Get the Season Pass to unlock special prizes!");

    /// <summary>The name of the picture, or null if there is none.</summary>
    public static string? GetStringFromType(SeasonPassSprite sprite) => sprite switch
    {
        SeasonPassSprite.Level => "seasonlevel",
        SeasonPassSprite.Banner => "ui_element_banner",
        SeasonPassSprite.Xp => "ui_icon_res_season_xp",
        SeasonPassSprite.WindowBackgroundLeft => "window_background_left",
        SeasonPassSprite.WindowBackgroundRight => "window_background_right",
        SeasonPassSprite.Gradient => "ui_element_gradient",
        SeasonPassSprite.QuestCardBackground => "ui_element_quest-card_event",
        SeasonPassSprite.QuestCardBackgroundActive => "ui_element_quest-card_event_active",
        SeasonPassSprite.ParticlePetal => "t_petal_ui",
        SeasonPassSprite.BlessingSpellBG => "ui_element_blessing_bg",
        SeasonPassSprite.BlessingSpell => "ui_element_blessing_spell",
        SeasonPassSprite.BlessingSpellMiddle => "ui_element_blessing_middle",
        SeasonPassSprite.BlessingChestBg => "ui_element_backofchest",
        SeasonPassSprite.IconSeasonBlessing => "ui_icon_seasonblessing",
        _ => null,
    };
}
