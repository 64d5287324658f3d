/*
 * Declares the dialogs of the currency events, the royal pass and their tooltips as part of the
 * shared DialogConstants class. Each entry joins a dialog's name with its kind, modal or not, and
 * where needed with a group, a base layer and the type of its parameter. Many windows come as a
 * pair: the window itself and a partner whose name ends in "_content", which is passed along when
 * the window is opened. The group has an effect at runtime, because CurrencyEventViewController
 * uses it to decide which windows close when an event ends.
 */
using Tessary.Client.Game.Events;
using Tessary.Client.Game.Events.Calendar;
using Tessary.Client.Game.Events.Exclusives;
using Tessary.Client.Game.Rewards;
using static Tessary.Client.Engine.Ui.Dialogs.DialogGroup;

namespace Tessary.Client.Engine.Ui.Dialogs;

public static partial class DialogConstants
{
    /// <summary>
    /// This chest reward window has no content partner, unlike the reward screen further down.
    /// </summary>
    public static readonly Dialog<OpenAndCollectEventRewardDialogParams> Carnival20TheaterEventChestReward =
        Dialog<OpenAndCollectEventRewardDialogParams>.CreateModal(
            "Carnival20TheaterEventChestReward", CARNIVAL_CURRENCY_EVENT, 4800);
    /// <summary>
    /// The dialog's name differs from the field's name here: it contains "CurrencyShop". Rename one
    /// without the other only after checking who uses the string.
    /// </summary>
    public static readonly Dialog Carnival20TheaterEventShop =
        Dialog.CreateNonModal("Carnival20TheaterEventCurrencyShop", CARNIVAL_CURRENCY_EVENT);
    /// <summary>
    /// Has the same group as its window, so both count as event windows when the event ends.
    /// </summary>
    public static readonly Dialog Carnival20TheaterEventShopContent =
        Dialog.CreateNonModal("Carnival20TheaterEventCurrencyShop_content", CARNIVAL_CURRENCY_EVENT);
    /// <summary>
    /// The number is the base layer, as the named argument in the royal pass entries shows. The
    /// shops of the themes are declared without one.
    /// </summary>
    public static readonly Dialog Carnival20TheaterEventOverview =
        Dialog.CreateNonModal("Carnival20TheaterEventMain", CARNIVAL_CURRENCY_EVENT, 4800);
    /// <summary>
    /// The content partner of an overview gets no base layer of its own, while its window does.
    /// </summary>
    public static readonly Dialog Carnival20TheaterEventOverviewContent =
        Dialog.CreateNonModal("Carnival20TheaterEventMain_content", CARNIVAL_CURRENCY_EVENT);
    /// <summary>
    /// Not modal in this theme, whereas the Easter theme declares its reward screen as modal.
    /// </summary>
    public static readonly Dialog<OpenAndCollectEventRewardDialogParams> Carnival20TheaterCurrencyEventRewardScreen =
        Dialog<OpenAndCollectEventRewardDialogParams>.CreateNonModal(
            "Carnival20TheaterEventReward", CARNIVAL_CURRENCY_EVENT, 4800);
    public static readonly Dialog<OpenAndCollectEventRewardDialogParams> Carnival20TheaterCurrencyEventRewardScreenContent =
        Dialog<OpenAndCollectEventRewardDialogParams>.CreateNonModal(
            "Carnival20TheaterEventReward_content", CARNIVAL_CURRENCY_EVENT);
    /// <summary>
    /// The intro takes the event itself as its parameter, so whoever opens it must have the
    /// ISeasonalEvent at hand.
    /// </summary>
    public static readonly Dialog<ISeasonalEvent> Carnival20TheaterEventIntro =
        Dialog<ISeasonalEvent>.CreateNonModal("Carnival20TheaterEventStart", CARNIVAL_CURRENCY_EVENT, 4800);
    /// <summary>
    /// Intro contents get the same base layer as their windows, unlike the other contents declared
    /// here.
    /// </summary>
    public static readonly Dialog<ISeasonalEvent> Carnival20TheaterEventIntroContent =
        Dialog<ISeasonalEvent>.CreateNonModal("Carnival20TheaterEventStart_content", CARNIVAL_CURRENCY_EVENT, 4800);
    /// <summary>
    /// The default teaser: CurrencyEventController opens it when the theme's asset mapping names no
    /// teaser of its own. It therefore belongs to the common group and not to that of one theme.
    /// </summary>
    public static readonly Dialog EventGrandPrizeTeaser = Dialog.CreateModal("EventGrandPrizeTeaser", COMMON_CURRENCY_EVENT);
    public static readonly Dialog EventGrandPrizeTeaserContent =
        Dialog.CreateModal("EventGrandPrizeTeaser_content", COMMON_CURRENCY_EVENT);
    /// <summary>
    /// The scroll themes use the same string for dialog and field, apart from the "_content"
    /// ending. Each has a main window, a reward, a shop and a start window, with contents for all
    /// four.
    /// </summary>
    public static readonly Dialog ScrollAquaticMain =
        Dialog.CreateNonModal("ScrollAquaticMain", SCROLL_AQUATIC_CURRENCY_EVENT, 4800);
    public static readonly Dialog ScrollAquaticMainContent =
        Dialog.CreateNonModal("ScrollAquaticMain_content", SCROLL_AQUATIC_CURRENCY_EVENT);
    /// <summary>
    /// Modal, as is its content partner. The main, shop and start windows of this theme are not.
    /// </summary>
    public static readonly Dialog<OpenAndCollectEventRewardDialogParams> ScrollAquaticReward =
        Dialog<OpenAndCollectEventRewardDialogParams>.CreateModal(
            "ScrollAquaticReward", SCROLL_AQUATIC_CURRENCY_EVENT, 4800);
    public static readonly Dialog<OpenAndCollectEventRewardDialogParams> ScrollAquaticRewardContent =
        Dialog<OpenAndCollectEventRewardDialogParams>.CreateModal(
            "ScrollAquaticReward_content", SCROLL_AQUATIC_CURRENCY_EVENT);
    /// <summary>
    /// Reached through the asset mapping's EventCurrencyShop when this theme is running: the
    /// controller opens that shop if the player cannot pay for a chest.
    /// </summary>
    public static readonly Dialog ScrollAquaticShop = Dialog.CreateNonModal("ScrollAquaticShop", SCROLL_AQUATIC_CURRENCY_EVENT);
    public static readonly Dialog ScrollAquaticShopContent =
        Dialog.CreateNonModal("ScrollAquaticShop_content", SCROLL_AQUATIC_CURRENCY_EVENT);
    public static readonly Dialog<ISeasonalEvent> ScrollAquaticStart =
        Dialog<ISeasonalEvent>.CreateNonModal("ScrollAquaticStart", SCROLL_AQUATIC_CURRENCY_EVENT, 4800);
    public static readonly Dialog<ISeasonalEvent> ScrollAquaticStartContent =
        Dialog<ISeasonalEvent>.CreateNonModal("ScrollAquaticStart_content", SCROLL_AQUATIC_CURRENCY_EVENT, 4800);
    /// <summary>
    /// Repeats the structure of the aquatic theme with its own group. A change to one scroll theme,
    /// such as to the base layer, does not carry over to the other.
    /// </summary>
    public static readonly Dialog ScrollSorcerersMain =
        Dialog.CreateNonModal("ScrollSorcerersMain", SCROLL_SORCERERS_CURRENCY_EVENT, 4800);
    public static readonly Dialog ScrollSorcerersMainContent =
        Dialog.CreateNonModal("ScrollSorcerersMain_content", SCROLL_SORCERERS_CURRENCY_EVENT);
    /// <summary>
    /// Takes the same parameter type as the reward windows of the other themes, so code that
    /// handles the themes alike can treat them as one type.
    /// </summary>
    public static readonly Dialog<OpenAndCollectEventRewardDialogParams> ScrollSorcerersReward =
        Dialog<OpenAndCollectEventRewardDialogParams>.CreateModal(
            "ScrollSorcerersReward", SCROLL_SORCERERS_CURRENCY_EVENT, 4800);
    public static readonly Dialog<OpenAndCollectEventRewardDialogParams> ScrollSorcerersRewardContent =
        Dialog<OpenAndCollectEventRewardDialogParams>.CreateModal(
            "ScrollSorcerersReward_content", SCROLL_SORCERERS_CURRENCY_EVENT);
    public static readonly Dialog ScrollSorcerersShop =
        Dialog.CreateNonModal("ScrollSorcerersShop", SCROLL_SORCERERS_CURRENCY_EVENT);
    public static readonly Dialog ScrollSorcerersShopContent =
        Dialog.CreateNonModal("ScrollSorcerersShop_content", SCROLL_SORCERERS_CURRENCY_EVENT);
    /// <summary>
    /// Takes the event as its parameter, like the intros of the theater themes.
    /// </summary>
    public static readonly Dialog<ISeasonalEvent> ScrollSorcerersStart =
        Dialog<ISeasonalEvent>.CreateNonModal("ScrollSorcerersStart", SCROLL_SORCERERS_CURRENCY_EVENT, 4800);
    public static readonly Dialog<ISeasonalEvent> ScrollSorcerersStartContent =
        Dialog<ISeasonalEvent>.CreateNonModal("ScrollSorcerersStart_content", SCROLL_SORCERERS_CURRENCY_EVENT, 4800);
    /// <summary>
    /// Carries the prize together with the count of different grand prizes won so far. Its group is
    /// the general theater one, not that of a single theater theme.
    /// </summary>
    public static readonly Dialog<OpenCurrencyEventGrandPrizeRewardParam> TheaterCurrencyEventRewardGrandPrize =
        Dialog<OpenCurrencyEventGrandPrizeRewardParam>.CreateNonModal(
            "TheaterEventRewardGrandPrize", THEATER_CURRENCY_EVENT, 4800);
    public static readonly Dialog<OpenCurrencyEventGrandPrizeRewardParam> TheaterCurrencyEventRewardGrandPrizeContent =
        Dialog<OpenCurrencyEventGrandPrizeRewardParam>.CreateNonModal(
            "TheaterEventRewardGrandPrize_content", THEATER_CURRENCY_EVENT);
    /// <summary>
    /// The Easter theme follows the naming of the Carnival theme: "Overview" stands for a dialog
    /// named "Main", and "Intro" for one named "Start".
    /// </summary>
    public static readonly Dialog<OpenAndCollectEventRewardDialogParams> EasterTheaterEventChestReward =
        Dialog<OpenAndCollectEventRewardDialogParams>.CreateModal(
            "EasterTheaterEventChestReward", THEATER_EASTER, 4800);
    public static readonly Dialog EasterTheaterEventShop =
        Dialog.CreateNonModal("EasterTheaterEventCurrencyShop", THEATER_EASTER);
    public static readonly Dialog EasterTheaterEventShopContent =
        Dialog.CreateNonModal("EasterTheaterEventCurrencyShop_content", THEATER_EASTER);
    public static readonly Dialog EasterTheaterEventOverview =
        Dialog.CreateNonModal("EasterTheaterEventMain", THEATER_EASTER, 4800);
    public static readonly Dialog EasterTheaterEventOverviewContent =
        Dialog.CreateNonModal("EasterTheaterEventMain_content", THEATER_EASTER);
    /// <summary>
    /// The dialog's name is "EasterTheaterEventReward", close to that of the chest reward window
    /// above. They are two separate dialogs, so take care not to swap them.
    /// </summary>
    public static readonly Dialog<OpenAndCollectEventRewardDialogParams> EasterTheaterCurrencyEventRewardScreen =
        Dialog<OpenAndCollectEventRewardDialogParams>.CreateModal("EasterTheaterEventReward", THEATER_EASTER, 4800);
    public static readonly Dialog<OpenAndCollectEventRewardDialogParams> EasterTheaterCurrencyEventRewardScreenContent =
        Dialog<OpenAndCollectEventRewardDialogParams>.CreateModal("EasterTheaterEventReward_content", THEATER_EASTER);
    /// <summary>
    /// Not modal, although the reward windows of this theme are.
    /// </summary>
    public static readonly Dialog<ISeasonalEvent> EasterTheaterEventIntro =
        Dialog<ISeasonalEvent>.CreateNonModal("EasterTheaterEventStart", THEATER_EASTER, 4800);
    public static readonly Dialog<ISeasonalEvent> EasterTheaterEventIntroContent =
        Dialog<ISeasonalEvent>.CreateNonModal("EasterTheaterEventStart_content", THEATER_EASTER, 4800);
    /// <summary>
    /// Named like the scroll themes, with the same string for field and dialog, although its group
    /// is a theater one.
    /// </summary>
    public static readonly Dialog TheaterZodiacMain =
        Dialog.CreateNonModal("TheaterZodiacMain", THEATER_ZODIAC_CURRENCY_EVENT, 4800);
    public static readonly Dialog TheaterZodiacMainContent =
        Dialog.CreateNonModal("TheaterZodiacMain_content", THEATER_ZODIAC_CURRENCY_EVENT);
    public static readonly Dialog<OpenAndCollectEventRewardDialogParams> TheaterZodiacReward =
        Dialog<OpenAndCollectEventRewardDialogParams>.CreateModal(
            "TheaterZodiacReward", THEATER_ZODIAC_CURRENCY_EVENT, 4800);
    public static readonly Dialog<OpenAndCollectEventRewardDialogParams> TheaterZodiacRewardContent =
        Dialog<OpenAndCollectEventRewardDialogParams>.CreateModal(
            "TheaterZodiacReward_content", THEATER_ZODIAC_CURRENCY_EVENT);
    /// <summary>
    /// Without a base layer, like the shops of the other themes.
    /// </summary>
    public static readonly Dialog TheaterZodiacShop = Dialog.CreateNonModal("TheaterZodiacShop", THEATER_ZODIAC_CURRENCY_EVENT);
    public static readonly Dialog TheaterZodiacShopContent =
        Dialog.CreateNonModal("TheaterZodiacShop_content", THEATER_ZODIAC_CURRENCY_EVENT);
    public static readonly Dialog<ISeasonalEvent> TheaterZodiacStart =
        Dialog<ISeasonalEvent>.CreateNonModal("TheaterZodiacStart", THEATER_ZODIAC_CURRENCY_EVENT, 4800);
    public static readonly Dialog<ISeasonalEvent> TheaterZodiacStartContent =
        Dialog<ISeasonalEvent>.CreateNonModal("TheaterZodiacStart_content", THEATER_ZODIAC_CURRENCY_EVENT, 4800);
    /// <summary>
    /// Declared without a group, so CurrencyEventViewController names it explicitly to close it at
    /// the end of an event. Giving it a group would make that special case unnecessary only if the
    /// group is not one of the excluded ones.
    /// </summary>
    public static readonly Dialog<DailyExclusiveReRollConfirmationParam> DailyExclusiveReRollConfirmationPopup =
        Dialog<DailyExclusiveReRollConfirmationParam>.CreateModal("DailyExclusiveReRollConfirmationPopup");
    public static readonly Dialog<DailyExclusiveReRollConfirmationParam> DailyExclusiveReRollConfirmationPopupContent =
        Dialog<DailyExclusiveReRollConfirmationParam>.CreateModal("DailyExclusiveReRollConfirmationPopup_content");
    /// <summary>
    /// Opened when a feature token chest of the running event has been opened. It takes the chest's
    /// id and rewards, and has no group either, so it is also listed by name for closing. The base
    /// layer is passed by name because the group argument before it is left out.
    /// </summary>
    public static readonly Dialog<OpenCurrencyEventRewardDialogParams> RoyalPassBuyingReward =
        Dialog<OpenCurrencyEventRewardDialogParams>.CreateNonModal("RoyalPassBuyingReward", baseLayer: 4800);
    public static readonly Dialog<OpenCurrencyEventRewardDialogParams> RoyalPassBuyingRewardContent =
        Dialog<OpenCurrencyEventRewardDialogParams>.CreateNonModal("RoyalPassBuyingReward_content");
    public static readonly Dialog RoyalPassOverview = Dialog.CreateNonModal("RoyalPassOverview", baseLayer: 4800);
    public static readonly Dialog RoyalPassOverviewContent = Dialog.CreateNonModal("RoyalPassOverview_content");
    /// <summary>
    /// The parameter is the plain list of rewards, without the chest id that RoyalPassBuyingReward
    /// receives.
    /// </summary>
    public static readonly Dialog<List<IReward>> RoyalPassReward =
        Dialog<List<IReward>>.CreateNonModal("RoyalPassReward", baseLayer: 4800);
    public static readonly Dialog<List<IReward>> RoyalPassRewardContent =
        Dialog<List<IReward>>.CreateNonModal("RoyalPassReward_content");
    /// <summary>
    /// The two tooltips with a string parameter get their content from the caller. The tooltips
    /// below them take no parameter.
    /// </summary>
    public static readonly Dialog<string> DailyExclusiveRerollTooltip =
        Dialog<string>.CreateNonModal("DailyExclusiveRerollTooltip");
    public static readonly Dialog<string> DailyRewardTextTooltip = Dialog<string>.CreateNonModal("DailyRewardTextTooltip");
    /// <summary>
    /// The variant without payback is a separate dialog, so the caller has to choose between the
    /// two. Neither takes a parameter that could tell it which chest is meant.
    /// </summary>
    public static readonly Dialog EventChestTooltip = Dialog.CreateNonModal("EventChestTooltip");
    public static readonly Dialog EventChestTooltipWithoutPayback = Dialog.CreateNonModal("EventChestTooltipWithoutPayback");
    public static readonly Dialog TheaterIntermediateRewardTooltip = Dialog.CreateNonModal("TheaterIntermediateRewardTooltip");
    /// <summary>
    /// The three daily price tooltips differ by the kind of prize: a building, instants or a set.
    /// Here too the caller makes the choice by picking the dialog.
    /// </summary>
    public static readonly Dialog EventDailyPriceBuildingTooltip = Dialog.CreateNonModal("EventDailyPriceBuildingTooltip");
    public static readonly Dialog EventDailyPriceInstantsTooltip = Dialog.CreateNonModal("EventDailyPriceInstantsTooltip");
    public static readonly Dialog EventDailyPriceSetTooltip = Dialog.CreateNonModal("EventDailyPriceSetTooltip");
    public static readonly Dialog ShuffleEventSpecialPackageTooltip = Dialog.CreateNonModal("ShuffleEventSpecialPackageTooltip");
}
