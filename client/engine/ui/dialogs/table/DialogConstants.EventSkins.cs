/*
 * Builds the window descriptors for the themed events as static readonly fields, so they are
 * created once when DialogConstants is initialised and then shared by whoever reads them. A window
 * is usually paired with a second entry whose string is the same plus "_content", and both carry
 * the same group constant, which using static lets them name without a prefix. No initializer here
 * reads another field, so neither the order of the lines nor the order in which the partial
 * declarations are initialised affects a value. Where the type is Dialog<object>, the expected
 * payload is recorded only in the trailing note.
 */
using static Tessary.Client.Engine.Ui.Dialogs.DialogGroup;

namespace Tessary.Client.Engine.Ui.Dialogs;

// The windows of each themed event.
public static partial class DialogConstants
{
    /// <summary>
    /// The type argument is object, so the compiler accepts any payload, and only the trailing note
    /// tells callers to pass OpenAndCollectEventRewardDialogParams. A wrong type would not show up
    /// before run time. The third argument is positional here; the same number is passed by name as
    /// baseLayer in the other partial declarations of this class.
    /// </summary>
    public static readonly Dialog<object> Carnival20TheaterEventChestReward =
        Dialog<object>.CreateModal(
            "Carnival20TheaterEventChestReward", CARNIVAL_CURRENCY_EVENT, 4800); // OpenAndCollectEventRewardDialogParams
    /// <summary>
    /// The string says CurrencyShop where the field says Shop. The factory receives only the
    /// string, so renaming the field leaves the dialog's name alone, while editing the string
    /// changes it. The content entry below must keep the same stem,
    /// "Carnival20TheaterEventCurrencyShop", for the pair to match.
    /// </summary>
    public static readonly Dialog Carnival20TheaterEventShop =
        Dialog.CreateNonModal("Carnival20TheaterEventCurrencyShop", CARNIVAL_CURRENCY_EVENT);
    public static readonly Dialog Carnival20TheaterEventShopContent =
        Dialog.CreateNonModal("Carnival20TheaterEventCurrencyShop_content", CARNIVAL_CURRENCY_EVENT);
    /// <summary>
    /// Overview in the field name corresponds to Main in the string, so a search for
    /// "Carnival20TheaterEventOverview" will not find the dialog name. The window passes 4800 and
    /// its content entry leaves that argument out, a split that the other Main pairs in this table
    /// repeat.
    /// </summary>
    public static readonly Dialog Carnival20TheaterEventOverview =
        Dialog.CreateNonModal("Carnival20TheaterEventMain", CARNIVAL_CURRENCY_EVENT, 4800);
    public static readonly Dialog Carnival20TheaterEventOverviewContent =
        Dialog.CreateNonModal("Carnival20TheaterEventMain_content", CARNIVAL_CURRENCY_EVENT);
    /// <summary>
    /// This is a separate dialog from the chest reward above, although both note the same payload
    /// type. The string here is "Carnival20TheaterEventReward" and the window is non-modal, whereas
    /// "Carnival20TheaterEventChestReward" is modal, so the two fields cannot be swapped without
    /// changing behaviour.
    /// </summary>
    public static readonly Dialog<object> Carnival20TheaterCurrencyEventRewardScreen =
        Dialog<object>.CreateNonModal(
            "Carnival20TheaterEventReward", CARNIVAL_CURRENCY_EVENT, 4800); // OpenAndCollectEventRewardDialogParams
    public static readonly Dialog<object> Carnival20TheaterCurrencyEventRewardScreenContent =
        Dialog<object>.CreateNonModal(
            "Carnival20TheaterEventReward_content", CARNIVAL_CURRENCY_EVENT); // OpenAndCollectEventRewardDialogParams
    /// <summary>
    /// Intro in the field name is Start in the string. The Start pairs in this table follow one of
    /// two patterns: non-modal with 4800 on both window and content, as here, or modal with no
    /// third argument on either, as in the Merge and Shuffle skins. Check which pattern a skin uses
    /// before copying its lines.
    /// </summary>
    public static readonly Dialog<object> Carnival20TheaterEventIntro =
        Dialog<object>.CreateNonModal("Carnival20TheaterEventStart", CARNIVAL_CURRENCY_EVENT, 4800); // ISeasonalEvent
    /// <summary>
    /// Unlike the shop, main and reward content entries of this skin, this one repeats the 4800 of
    /// its window. Dropping it would give the content the factory's default while the window kept
    /// 4800.
    /// </summary>
    public static readonly Dialog<object> Carnival20TheaterEventIntroContent =
        Dialog<object>.CreateNonModal("Carnival20TheaterEventStart_content", CARNIVAL_CURRENCY_EVENT, 4800); // ISeasonalEvent
    /// <summary>
    /// Both entries of this pair are modal and neither takes a payload. They use
    /// COMMON_CURRENCY_EVENT instead of a skin's own group, so they are not tied to one of the
    /// themed groups around them.
    /// </summary>
    public static readonly Dialog EventGrandPrizeTeaser = Dialog.CreateModal("EventGrandPrizeTeaser", COMMON_CURRENCY_EVENT);
    public static readonly Dialog EventGrandPrizeTeaserContent =
        Dialog.CreateModal("EventGrandPrizeTeaser_content", COMMON_CURRENCY_EVENT);
    /// <summary>
    /// The three KeyDialog windows take an IQuest according to their notes and share
    /// DEFAULT_CURRENCY_EVENT. Their content entries are declared in the partial that holds rewards
    /// and quests, where they have no payload type and pass no group. A change to one of these
    /// strings therefore has to be matched there: "KeyDialogQuestMainEvent" goes with
    /// "KeyDialogQuestMainEvent_content".
    /// </summary>
    public static readonly Dialog<object> KeyDialogQuests =
        Dialog<object>.CreateNonModal("KeyDialogQuestMainEvent", DEFAULT_CURRENCY_EVENT, 4800); // IQuest
    /// <summary>
    /// The field name and the string order their words differently: KeyDialogLastQuestMilestone
    /// stands for "KeyDialogQuestMainEventLastQuest". The string is the stem that the content entry
    /// extends, so use it, not the field name, when looking for the partner.
    /// </summary>
    public static readonly Dialog<object> KeyDialogLastQuestMilestone =
        Dialog<object>.CreateNonModal("KeyDialogQuestMainEventLastQuest", DEFAULT_CURRENCY_EVENT, 4800); // IQuest
    public static readonly Dialog<object> KeyDialogQuestMainEventWaitingForQuest =
        Dialog<object>.CreateNonModal("KeyDialogQuestMainEventWaitingForQuest", DEFAULT_CURRENCY_EVENT, 4800); // IQuest
    /// <summary>
    /// The shop pair passes only a string and the group, so whatever default the factory has for
    /// the third argument applies. The main window further down passes 4800 explicitly, so the two
    /// windows of this skin are not configured alike.
    /// </summary>
    public static readonly Dialog MergeDwarvenGameCurrencyShop =
        Dialog.CreateNonModal("MergeDwarvenGameCurrencyShop", DWARVEN_MERGE);
    public static readonly Dialog MergeDwarvenGameCurrencyShopContent =
        Dialog.CreateNonModal("MergeDwarvenGameCurrencyShop_content", DWARVEN_MERGE);
    public static readonly Dialog MergeDwarvenGameMain = Dialog.CreateNonModal("MergeDwarvenGameMain", DWARVEN_MERGE, 4800);
    public static readonly Dialog MergeDwarvenGameMainContent =
        Dialog.CreateNonModal("MergeDwarvenGameMain_content", DWARVEN_MERGE);
    /// <summary>
    /// Window and content are both modal here, and only the window passes 4800. The same
    /// arrangement is used for the kitchen, scroll, zodiac and Easter reward pairs, while the
    /// shuffle and tile skins combine a modal window with non-modal content.
    /// </summary>
    public static readonly Dialog<object> MergeDwarvenGameReward =
        Dialog<object>.CreateModal("MergeDwarvenGameReward", DWARVEN_MERGE, 4800); // OpenAndCollectEventRewardDialogParams
    public static readonly Dialog<object> MergeDwarvenGameRewardContent =
        Dialog<object>.CreateModal("MergeDwarvenGameReward_content", DWARVEN_MERGE); // OpenAndCollectEventRewardDialogParams
    /// <summary>
    /// Both Start entries are modal and neither passes a third argument, which differs from the
    /// non-modal Start pairs that give 4800 twice. The payload is an ISeasonalEvent by the note, so
    /// the caller must have the event object at hand before opening it.
    /// </summary>
    public static readonly Dialog<object> MergeDwarvenGameStart =
        Dialog<object>.CreateModal("MergeDwarvenGameStart", DWARVEN_MERGE); // ISeasonalEvent
    public static readonly Dialog<object> MergeDwarvenGameStartContent =
        Dialog<object>.CreateModal("MergeDwarvenGameStart_content", DWARVEN_MERGE); // ISeasonalEvent
    /// <summary>
    /// The string is not the field name: it carries the extra part "_defaultScreen", and the
    /// content entry appends its suffix after that, giving
    /// "CrmInterstitialScreen_defaultScreen_content". CrmInterstitial in the social partial also
    /// notes ICrmInterstitial but uses the string "CRMInterstitial" and no group, so the two are
    /// distinct dialogs despite the shared payload.
    /// </summary>
    public static readonly Dialog<object> CrmInterstitialScreen =
        Dialog<object>.CreateNonModal("CrmInterstitialScreen_defaultScreen", DYNAMIC_CRM_SCREENS); // ICrmInterstitial
    public static readonly Dialog<object> CrmInterstitialScreenContent =
        Dialog<object>.CreateNonModal("CrmInterstitialScreen_defaultScreen_content", DYNAMIC_CRM_SCREENS); // ICrmInterstitial
    /// <summary>
    /// The kitchen entries repeat the dwarven set one for one, with the same factories, payload
    /// notes and third arguments; only the stem and the group differ. Keeping the two sets parallel
    /// makes a difference between them easy to spot.
    /// </summary>
    public static readonly Dialog MergeKitchenCurrencyShop = Dialog.CreateNonModal("MergeKitchenCurrencyShop", KITCHEN_MERGE);
    public static readonly Dialog MergeKitchenCurrencyShopContent =
        Dialog.CreateNonModal("MergeKitchenCurrencyShop_content", KITCHEN_MERGE);
    public static readonly Dialog MergeKitchenMain = Dialog.CreateNonModal("MergeKitchenMain", KITCHEN_MERGE, 4800);
    public static readonly Dialog MergeKitchenMainContent = Dialog.CreateNonModal("MergeKitchenMain_content", KITCHEN_MERGE);
    /// <summary>
    /// The reward window needs its OpenAndCollectEventRewardDialogParams payload, whereas the
    /// kitchen shop and main windows are plain Dialog and take none. Changing an entry between
    /// Dialog and Dialog&lt;object&gt; changes the field's type, so code that uses the field has to
    /// change with it.
    /// </summary>
    public static readonly Dialog<object> MergeKitchenReward =
        Dialog<object>.CreateModal("MergeKitchenReward", KITCHEN_MERGE, 4800); // OpenAndCollectEventRewardDialogParams
    public static readonly Dialog<object> MergeKitchenRewardContent =
        Dialog<object>.CreateModal("MergeKitchenReward_content", KITCHEN_MERGE); // OpenAndCollectEventRewardDialogParams
    public static readonly Dialog<object> MergeKitchenStart =
        Dialog<object>.CreateModal("MergeKitchenStart", KITCHEN_MERGE); // ISeasonalEvent
    public static readonly Dialog<object> MergeKitchenStartContent =
        Dialog<object>.CreateModal("MergeKitchenStart_content", KITCHEN_MERGE); // ISeasonalEvent
    /// <summary>
    /// In the scroll skins the field name and the string are identical, so one search finds both
    /// the declaration and the dialog name. That does not hold for the theater skins, whose fields
    /// say Overview and Intro where the strings say Main and Start.
    /// </summary>
    public static readonly Dialog ScrollAquaticMain =
        Dialog.CreateNonModal("ScrollAquaticMain", SCROLL_AQUATIC_CURRENCY_EVENT, 4800);
    public static readonly Dialog ScrollAquaticMainContent =
        Dialog.CreateNonModal("ScrollAquaticMain_content", SCROLL_AQUATIC_CURRENCY_EVENT);
    public static readonly Dialog<object> ScrollAquaticReward =
        Dialog<object>.CreateModal(
            "ScrollAquaticReward", SCROLL_AQUATIC_CURRENCY_EVENT, 4800); // OpenAndCollectEventRewardDialogParams
    public static readonly Dialog<object> ScrollAquaticRewardContent =
        Dialog<object>.CreateModal(
            "ScrollAquaticReward_content", SCROLL_AQUATIC_CURRENCY_EVENT); // OpenAndCollectEventRewardDialogParams
    public static readonly Dialog ScrollAquaticShop = Dialog.CreateNonModal("ScrollAquaticShop", SCROLL_AQUATIC_CURRENCY_EVENT);
    public static readonly Dialog ScrollAquaticShopContent =
        Dialog.CreateNonModal("ScrollAquaticShop_content", SCROLL_AQUATIC_CURRENCY_EVENT);
    /// <summary>
    /// This Start pair is non-modal and gives 4800 to both entries, while the reward pair above is
    /// modal and gives it to the window only. The choice is made per dialog, not per skin, so lines
    /// cannot be copied between roles by changing the name alone.
    /// </summary>
    public static readonly Dialog<object> ScrollAquaticStart =
        Dialog<object>.CreateNonModal("ScrollAquaticStart", SCROLL_AQUATIC_CURRENCY_EVENT, 4800); // ISeasonalEvent
    public static readonly Dialog<object> ScrollAquaticStartContent =
        Dialog<object>.CreateNonModal("ScrollAquaticStart_content", SCROLL_AQUATIC_CURRENCY_EVENT, 4800); // ISeasonalEvent
    /// <summary>
    /// The sorcerers set matches the aquatic one entry for entry, apart from the stem and
    /// SCROLL_SORCERERS_CURRENCY_EVENT. When a new entry is copied from the other set, the group
    /// has to be changed along with the string, because the compiler accepts either constant.
    /// </summary>
    public static readonly Dialog ScrollSorcerersMain =
        Dialog.CreateNonModal("ScrollSorcerersMain", SCROLL_SORCERERS_CURRENCY_EVENT, 4800);
    public static readonly Dialog ScrollSorcerersMainContent =
        Dialog.CreateNonModal("ScrollSorcerersMain_content", SCROLL_SORCERERS_CURRENCY_EVENT);
    public static readonly Dialog<object> ScrollSorcerersReward =
        Dialog<object>.CreateModal(
            "ScrollSorcerersReward", SCROLL_SORCERERS_CURRENCY_EVENT, 4800); // OpenAndCollectEventRewardDialogParams
    public static readonly Dialog<object> ScrollSorcerersRewardContent =
        Dialog<object>.CreateModal(
            "ScrollSorcerersReward_content", SCROLL_SORCERERS_CURRENCY_EVENT); // OpenAndCollectEventRewardDialogParams
    public static readonly Dialog ScrollSorcerersShop =
        Dialog.CreateNonModal("ScrollSorcerersShop", SCROLL_SORCERERS_CURRENCY_EVENT);
    public static readonly Dialog ScrollSorcerersShopContent =
        Dialog.CreateNonModal("ScrollSorcerersShop_content", SCROLL_SORCERERS_CURRENCY_EVENT);
    public static readonly Dialog<object> ScrollSorcerersStart =
        Dialog<object>.CreateNonModal("ScrollSorcerersStart", SCROLL_SORCERERS_CURRENCY_EVENT, 4800); // ISeasonalEvent
    public static readonly Dialog<object> ScrollSorcerersStartContent =
        Dialog<object>.CreateNonModal("ScrollSorcerersStart_content", SCROLL_SORCERERS_CURRENCY_EVENT, 4800); // ISeasonalEvent
    public static readonly Dialog ShuffleGardenMain = Dialog.CreateNonModal("ShuffleGardenMain", SHUFFLE_GARDEN_EVENT, 4800);
    public static readonly Dialog ShuffleGardenMainContent =
        Dialog.CreateNonModal("ShuffleGardenMain_content", SHUFFLE_GARDEN_EVENT);
    /// <summary>
    /// The window is created through CreateModal and its content through CreateNonModal, although
    /// both note the same payload. Modality is set separately on each entry, so changing the window
    /// does not carry over to the content.
    /// </summary>
    public static readonly Dialog<object> ShuffleGardenOpenAndCollectReward =
        Dialog<object>.CreateModal(
            "ShuffleGardenOpenAndCollectReward", SHUFFLE_GARDEN_EVENT, 4800); // OpenAndCollectEventRewardDialogParams
    public static readonly Dialog<object> ShuffleGardenOpenAndCollectRewardContent =
        Dialog<object>.CreateNonModal(
            "ShuffleGardenOpenAndCollectReward_content", SHUFFLE_GARDEN_EVENT); // OpenAndCollectEventRewardDialogParams
    public static readonly Dialog ShuffleGardenShop = Dialog.CreateNonModal("ShuffleGardenShop", SHUFFLE_GARDEN_EVENT);
    public static readonly Dialog ShuffleGardenShopContent =
        Dialog.CreateNonModal("ShuffleGardenShop_content", SHUFFLE_GARDEN_EVENT);
    /// <summary>
    /// The shuffle Start dialogs are modal and leave out the third argument, like the Merge ones.
    /// The main and reward windows of the same skin do pass 4800, so the default applies to the
    /// Start and shop windows only.
    /// </summary>
    public static readonly Dialog<object> ShuffleGardenStart =
        Dialog<object>.CreateModal("ShuffleGardenStart", SHUFFLE_GARDEN_EVENT); // ISeasonalEvent
    public static readonly Dialog<object> ShuffleGardenStartContent =
        Dialog<object>.CreateModal("ShuffleGardenStart_content", SHUFFLE_GARDEN_EVENT); // ISeasonalEvent
    /// <summary>
    /// The group constant contains SHUFFLE twice, SHUFFLE_POSTAL_SHUFFLE_EVENT, unlike
    /// SHUFFLE_GARDEN_EVENT for the sibling skin. Copying the garden pattern by swapping only the
    /// theme word would therefore give a name that is not the one used here.
    /// </summary>
    public static readonly Dialog ShufflePostalMain =
        Dialog.CreateNonModal("ShufflePostalMain", SHUFFLE_POSTAL_SHUFFLE_EVENT, 4800);
    public static readonly Dialog ShufflePostalMainContent =
        Dialog.CreateNonModal("ShufflePostalMain_content", SHUFFLE_POSTAL_SHUFFLE_EVENT);
    public static readonly Dialog<object> ShufflePostalOpenAndCollectReward =
        Dialog<object>.CreateModal(
            "ShufflePostalOpenAndCollectReward", SHUFFLE_POSTAL_SHUFFLE_EVENT, 4800); // OpenAndCollectEventRewardDialogParams
    public static readonly Dialog<object> ShufflePostalOpenAndCollectRewardContent =
        Dialog<object>.CreateNonModal(
            "ShufflePostalOpenAndCollectReward_content", SHUFFLE_POSTAL_SHUFFLE_EVENT); // OpenAndCollectEventRewardDialogParams
    public static readonly Dialog ShufflePostalShop = Dialog.CreateNonModal("ShufflePostalShop", SHUFFLE_POSTAL_SHUFFLE_EVENT);
    public static readonly Dialog ShufflePostalShopContent =
        Dialog.CreateNonModal("ShufflePostalShop_content", SHUFFLE_POSTAL_SHUFFLE_EVENT);
    public static readonly Dialog<object> ShufflePostalStart =
        Dialog<object>.CreateModal("ShufflePostalStart", SHUFFLE_POSTAL_SHUFFLE_EVENT); // ISeasonalEvent
    public static readonly Dialog<object> ShufflePostalStartContent =
        Dialog<object>.CreateModal("ShufflePostalStart_content", SHUFFLE_POSTAL_SHUFFLE_EVENT); // ISeasonalEvent
    /// <summary>
    /// The payload noted here is OpenCurrencyEventGrandPrizeRewardParam, not the
    /// OpenAndCollectEventRewardDialogParams of the other reward dialogs. Since both are hidden
    /// behind object, passing the wrong one compiles. The string also drops the word Currency that
    /// the field name contains.
    /// </summary>
    public static readonly Dialog<object> TheaterCurrencyEventRewardGrandPrize =
        Dialog<object>.CreateNonModal(
            "TheaterEventRewardGrandPrize", THEATER_CURRENCY_EVENT, 4800); // OpenCurrencyEventGrandPrizeRewardParam
    public static readonly Dialog<object> TheaterCurrencyEventRewardGrandPrizeContent =
        Dialog<object>.CreateNonModal(
            "TheaterEventRewardGrandPrize_content", THEATER_CURRENCY_EVENT); // OpenCurrencyEventGrandPrizeRewardParam
    /// <summary>
    /// The Easter fields mirror the Carnival names, including the Shop to CurrencyShop, Overview to
    /// Main and Intro to Start differences between field and string. The group is THEATER_EASTER,
    /// which does not follow the _CURRENCY_EVENT ending of many neighbours.
    /// </summary>
    public static readonly Dialog<object> EasterTheaterEventChestReward =
        Dialog<object>.CreateModal(
            "EasterTheaterEventChestReward", THEATER_EASTER, 4800); // OpenAndCollectEventRewardDialogParams
    public static readonly Dialog EasterTheaterEventShop =
        Dialog.CreateNonModal("EasterTheaterEventCurrencyShop", THEATER_EASTER);
    public static readonly Dialog EasterTheaterEventShopContent =
        Dialog.CreateNonModal("EasterTheaterEventCurrencyShop_content", THEATER_EASTER);
    public static readonly Dialog EasterTheaterEventOverview =
        Dialog.CreateNonModal("EasterTheaterEventMain", THEATER_EASTER, 4800);
    public static readonly Dialog EasterTheaterEventOverviewContent =
        Dialog.CreateNonModal("EasterTheaterEventMain_content", THEATER_EASTER);
    /// <summary>
    /// This reward pair is modal, while the Carnival pair with the matching field names is
    /// non-modal. Code that treats the two skins alike must not assume the same modality.
    /// </summary>
    public static readonly Dialog<object> EasterTheaterCurrencyEventRewardScreen =
        Dialog<object>.CreateModal("EasterTheaterEventReward", THEATER_EASTER, 4800); // OpenAndCollectEventRewardDialogParams
    public static readonly Dialog<object> EasterTheaterCurrencyEventRewardScreenContent =
        Dialog<object>.CreateModal("EasterTheaterEventReward_content", THEATER_EASTER); // OpenAndCollectEventRewardDialogParams
    public static readonly Dialog<object> EasterTheaterEventIntro =
        Dialog<object>.CreateNonModal("EasterTheaterEventStart", THEATER_EASTER, 4800); // ISeasonalEvent
    public static readonly Dialog<object> EasterTheaterEventIntroContent =
        Dialog<object>.CreateNonModal("EasterTheaterEventStart_content", THEATER_EASTER, 4800); // ISeasonalEvent
    public static readonly Dialog TheaterZodiacMain =
        Dialog.CreateNonModal("TheaterZodiacMain", THEATER_ZODIAC_CURRENCY_EVENT, 4800);
    public static readonly Dialog TheaterZodiacMainContent =
        Dialog.CreateNonModal("TheaterZodiacMain_content", THEATER_ZODIAC_CURRENCY_EVENT);
    public static readonly Dialog<object> TheaterZodiacReward =
        Dialog<object>.CreateModal(
            "TheaterZodiacReward", THEATER_ZODIAC_CURRENCY_EVENT, 4800); // OpenAndCollectEventRewardDialogParams
    public static readonly Dialog<object> TheaterZodiacRewardContent =
        Dialog<object>.CreateModal(
            "TheaterZodiacReward_content", THEATER_ZODIAC_CURRENCY_EVENT); // OpenAndCollectEventRewardDialogParams
    public static readonly Dialog TheaterZodiacShop = Dialog.CreateNonModal("TheaterZodiacShop", THEATER_ZODIAC_CURRENCY_EVENT);
    public static readonly Dialog TheaterZodiacShopContent =
        Dialog.CreateNonModal("TheaterZodiacShop_content", THEATER_ZODIAC_CURRENCY_EVENT);
    public static readonly Dialog<object> TheaterZodiacStart =
        Dialog<object>.CreateNonModal("TheaterZodiacStart", THEATER_ZODIAC_CURRENCY_EVENT, 4800); // ISeasonalEvent
    public static readonly Dialog<object> TheaterZodiacStartContent =
        Dialog<object>.CreateNonModal("TheaterZodiacStart_content", THEATER_ZODIAC_CURRENCY_EVENT, 4800); // ISeasonalEvent
    /// <summary>
    /// The tile skins have an auto-collect reward with the usual
    /// OpenAndCollectEventRewardDialogParams. It is separate from TileAmuniReward, which expects
    /// TileEventRewardDialogParams, so the caller has to build a different payload for each.
    /// </summary>
    public static readonly Dialog<object> TileAmuniAutoCollectReward =
        Dialog<object>.CreateModal(
            "TileAmuniAutoCollectReward", TILE_AMUNI_CURRENCY_EVENT, 4800); // OpenAndCollectEventRewardDialogParams
    public static readonly Dialog<object> TileAmuniAutoCollectRewardContent =
        Dialog<object>.CreateNonModal(
            "TileAmuniAutoCollectReward_content", TILE_AMUNI_CURRENCY_EVENT); // OpenAndCollectEventRewardDialogParams
    public static readonly Dialog TileAmuniMain = Dialog.CreateNonModal("TileAmuniMain", TILE_AMUNI_CURRENCY_EVENT, 4800);
    public static readonly Dialog TileAmuniMainContent =
        Dialog.CreateNonModal("TileAmuniMain_content", TILE_AMUNI_CURRENCY_EVENT);
    /// <summary>
    /// The payload type matches the one noted for TileEventReward in the timed events partial, but
    /// the string and the group are specific to this skin. The window is modal and its content is
    /// not.
    /// </summary>
    public static readonly Dialog<object> TileAmuniReward =
        Dialog<object>.CreateModal("TileAmuniReward", TILE_AMUNI_CURRENCY_EVENT, 4800); // TileEventRewardDialogParams
    public static readonly Dialog<object> TileAmuniRewardContent =
        Dialog<object>.CreateNonModal("TileAmuniReward_content", TILE_AMUNI_CURRENCY_EVENT); // TileEventRewardDialogParams
    /// <summary>
    /// This shop window passes 4800, unlike the shops of the other skins, including
    /// TileMistyForestShop. The tool shops of both tile skins pass it as well.
    /// </summary>
    public static readonly Dialog TileAmuniShop = Dialog.CreateNonModal("TileAmuniShop", TILE_AMUNI_CURRENCY_EVENT, 4800);
    public static readonly Dialog TileAmuniShopContent =
        Dialog.CreateNonModal("TileAmuniShop_content", TILE_AMUNI_CURRENCY_EVENT);
    public static readonly Dialog<object> TileAmuniStart =
        Dialog<object>.CreateNonModal("TileAmuniStart", TILE_AMUNI_CURRENCY_EVENT, 4800); // ISeasonalEvent
    public static readonly Dialog<object> TileAmuniStartContent =
        Dialog<object>.CreateNonModal("TileAmuniStart_content", TILE_AMUNI_CURRENCY_EVENT, 4800); // ISeasonalEvent
    public static readonly Dialog TileAmuniToolShop = Dialog.CreateNonModal("TileAmuniToolShop", TILE_AMUNI_CURRENCY_EVENT, 4800);
    public static readonly Dialog TileAmuniToolShopContent =
        Dialog.CreateNonModal("TileAmuniToolShop_content", TILE_AMUNI_CURRENCY_EVENT);
    /// <summary>
    /// The string and group follow the skin's own stem, with MISTYFOREST written as one word in the
    /// group constant. The window is modal with 4800, and the content is non-modal without it, as
    /// in the other tile skin.
    /// </summary>
    public static readonly Dialog<object> TileMistyForestAutoCollectReward =
        Dialog<object>.CreateModal(
            "TileMistyForestAutoCollectReward", TILE_MISTYFOREST_CURRENCY_EVENT, 4800); // OpenAndCollectEventRewardDialogParams
    public static readonly Dialog<object> TileMistyForestAutoCollectRewardContent =
        Dialog<object>.CreateNonModal(
            "TileMistyForestAutoCollectReward_content", TILE_MISTYFOREST_CURRENCY_EVENT); // OpenAndCollectEventRewardDialogParams
    public static readonly Dialog TileMistyForestMain =
        Dialog.CreateNonModal("TileMistyForestMain", TILE_MISTYFOREST_CURRENCY_EVENT, 4800);
    public static readonly Dialog TileMistyForestMainContent =
        Dialog.CreateNonModal("TileMistyForestMain_content", TILE_MISTYFOREST_CURRENCY_EVENT);
    public static readonly Dialog TileMistyForestShop =
        Dialog.CreateNonModal("TileMistyForestShop", TILE_MISTYFOREST_CURRENCY_EVENT);
    public static readonly Dialog TileMistyForestShopContent =
        Dialog.CreateNonModal("TileMistyForestShop_content", TILE_MISTYFOREST_CURRENCY_EVENT);
    public static readonly Dialog<object> TileMistyForestStart =
        Dialog<object>.CreateNonModal("TileMistyForestStart", TILE_MISTYFOREST_CURRENCY_EVENT, 4800); // ISeasonalEvent
    public static readonly Dialog<object> TileMistyForestStartContent =
        Dialog<object>.CreateNonModal("TileMistyForestStart_content", TILE_MISTYFOREST_CURRENCY_EVENT, 4800); // ISeasonalEvent
    /// <summary>
    /// The tool shop is a different dialog from TileMistyForestShop: it has its own string and
    /// passes 4800, which the ordinary shop leaves to the default.
    /// </summary>
    public static readonly Dialog TileMistyForestToolShop =
        Dialog.CreateNonModal("TileMistyForestToolShop", TILE_MISTYFOREST_CURRENCY_EVENT, 4800);
    public static readonly Dialog TileMistyForestToolShopContent =
        Dialog.CreateNonModal("TileMistyForestToolShop_content", TILE_MISTYFOREST_CURRENCY_EVENT);
}
