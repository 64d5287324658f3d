/*
 * Defines the fixed set of loading stages and adds up their weights and steps while they are
 * created. CityLoadingMediator takes the sum of weights as the bar's maximum, adds a stage's
 * weight when it is reached, and shows the number of steps as the counter's end. Adding, removing
 * or reweighting a stage therefore rescales the whole bar without any other change.
 */
namespace Tessary.Client.Core.Frame.LoadingScreen;

/// <summary>A stage of loading the city, with its share of the loading screen's progress bar.</summary>
public sealed class CityLoadingState
{
    private const float STATIC_DATA_LOADING_WEIGHT = 0.1f;
    private const float HUD_LOADING_WEIGHT = 0.3f;

    /// <summary>
    /// Both totals are filled by the constructor while the static fields below are initialized.
    /// They have no initializer of their own: one placed after the stages would run later and wipe
    /// the sums.
    /// </summary>
    private static float accumulatedWeight;
    private static int totalNumberOfSteps;

    /// <summary>
    /// The 17 steps weigh 7.75 and the 39 tables 3.9, which gives a total of about 11.65. START
    /// with 0.1 thus fills about 0.9 percent of the bar, and the counter ends at 17. The order of
    /// the entries does not affect the sums.
    /// </summary>
    public static readonly CityLoadingState
        START = Step(0.1f),
        CHECKING_CITY_ASSETS = Step(0.5f),
        LOADING_CITY_DATA = Step(0.5f),
        LOADING_STATIC_DATA_CITY_ENTITIES = Step(1f),
        LOADING_STATIC_DATA_LOADING_HINTS = Table(),
        LOADING_MERCHANTS_CONFIG = Table(),
        LOADING_STATIC_DATA_FELLOWSHIP_PERK = Table(),
        LOADING_STATIC_DATA_RESEARCH_TECHNOLOGIES = Table(),
        LOADING_STATIC_DATA_CONNECTION_STRATEGIES = Table(),
        LOADING_STATIC_DATA_RESEARCH_TECHNOLOGY_SECTIONS = Table(),
        LOADING_STATIC_DATA_UNITS = Table(),
        LOADING_STATIC_DATA_ENITIYCAPS = Table(),
        LOADING_STATIC_DATA_PROVINCE_ENCOUNTERS = Table(),
        LOADING_STATIC_DATA_PROVINCE_DIFFICULTIES = Table(),
        LOADING_STATIC_DATA_PREMIUM_BUILDING_HINT_HUMANS = Table(),
        LOADING_STATIC_DATA_PREMIUM_BUILDING_HINT_ELVES = Table(),
        LOADING_STATIC_DATA_SPELLS = Table(),
        LOADING_STATIC_DATA_EFFECTS = Table(),
        LOADING_STATIC_DATA_STREET_NPCS = Table(),
        LOADING_STATIC_DATA_SET_BUILDINGS = Table(),
        LOADING_STATIC_DATA_SET_OVERVIEWS = Table(),
        LOADING_STATIC_DATA_EVOLVING_BUILDINGS = Table(),
        LOADING_STATIC_DATA_ITEM_CONFIGS = Table(),
        LOADING_STATIC_DATA_INTERMEDIATE_REWARDS_CONFIGS = Table(),
        LOADING_STATIC_DATA_WEIGHTED_REWARDS_CONFIGS = Table(),
        LOADING_STATIC_DATA_FLEXIBLE_REWARDS_CONFIGS = Table(),
        LOADING_STATIC_DATA_TOURNAMENT_BONUS_CHECKPOINTS_CONFIGS = Table(),
        LOADING_STATIC_DATA_HELP = Table(),
        LOADING_STATIC_DATA_AVATARS = Table(),
        LOADING_STATIC_DATA_CHALLENGES = Table(),
        LOADING_STATIC_DATA_TROPHIES_CONFIGS = Table(),
        LOADING_STATIC_DATA_EFFECT_CONFIG_TOOLTIP = Table(),
        LOADING_STATIC_DATA_QUESTGIVER_CONFIGS = Table(),
        LOADING_STATIC_DATA_RACE_SPECIFIC_RESOURCES_CONFIG = Table(),
        LOADING_STATIC_DATA_FOCUS_MARKER_TOOLTIPS_CONFIG = Table(),
        LOADING_STATIC_DATA_REWARD_SELECTION_KIT_CONFIGS = Table(),
        LOADING_STATIC_DATA_RESOURCE_CONFIGS = Table(),
        LOADING_STATIC_DATA_BASIC_VALUES = Table(),
        LOADING_CITY_ASSETS = Step(1f),
        LOADING_CITY = Step(0.6f),
        LOADING_LEFT_SIDEPANEL_HUD = Step(HUD_LOADING_WEIGHT),
        LOADING_RIGHT_SIDEPANEL_HUD = Step(HUD_LOADING_WEIGHT),
        LOADING_BOTTOM_RIGHT_HUD = Step(HUD_LOADING_WEIGHT),
        LOADING_MOVE_HUD = Step(HUD_LOADING_WEIGHT),
        LOADING_BOTTOM_LEFT_HUD = Step(HUD_LOADING_WEIGHT),
        LOADING_CENTER_HUD = Step(HUD_LOADING_WEIGHT),
        LOADING_TOP_HUD_OFFERS = Step(HUD_LOADING_WEIGHT),
        LOADING_PLAYER_HUD = Step(HUD_LOADING_WEIGHT),
        LOADING_CITY_ENTITIES = Step(0.05f),
        LOADED_CITY_ENTITIES = Step(1.5f),
        LOADING_STATIC_DATA_NOTIFICATION_FILTERS = Table(),
        LOADING_STATIC_DATA_VIDEO_ADS = Table(),
        LOADING_STATIC_DATA_PROVIDED_REQUIREMENTS = Table(),
        LOADING_STATIC_DATA_VIDEO_AD_REWARDS = Table(),
        LOADING_STATIC_DATA_SEASONAL_EVENTS = Step(0.1f),
        LOADING_STATIC_DATA_SUBSTITUTED_AW_EFFECTS = Table();

    private readonly float weight;
    private readonly bool isNewStep;

    /// <summary>
    /// Private, because each new instance raises the totals, and a bar that has already read its
    /// maximum would not follow. Stages are also compared by reference, so a copy with equal values
    /// would count as another stage.
    /// </summary>
    private CityLoadingState(float weight, bool isNewStep)
    {
        this.weight = weight;
        this.isNewStep = isNewStep;
        accumulatedWeight += weight;
        totalNumberOfSteps += isNewStep ? 1 : 0;
    }

    /// <summary>
    /// The field initializers run before the first read of a static field, so this is already the
    /// full sum.
    /// </summary>
    public static float GetAccumulatedWeight() => accumulatedWeight;

    public static int GetTotalNumberOfSteps() => totalNumberOfSteps;

    public float GetWeight() => weight;

    /// <summary>Whether the loading screen's step counter counts this stage.</summary>
    public bool IsNewStep() => isNewStep;

    private static CityLoadingState Step(float weight) => new(weight, isNewStep: true);

    /// <summary>
    /// Moves the bar by 0.1 but leaves the step counter as it is.
    /// </summary>
    private static CityLoadingState Table() => new(STATIC_DATA_LOADING_WEIGHT, isNewStep: false);
}
