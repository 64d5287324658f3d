/*
 * Creates the world map's non-modal dialogs, each once as a shared static instance, for code that
 * opens a popup or looks up its content. Most come in pairs, in which the content's id is the
 * popup's id plus "_content", such as "WMScoutConfirm" and "WMScoutConfirm_content". A generic
 * dialog also fixes the type of the object that it is opened for.
 */
using Tessary.Client.Game.WorldMap.Provinces;
using Tessary.Client.Game.WorldMap.Scouting;

namespace Tessary.Client.Engine.Ui.Dialogs;

public static partial class DialogConstants
{
    /// <summary>
    /// The overview has two contents, and neither id is built from the popup's own id,
    /// "ProvincesOverview".
    /// </summary>
    public static readonly Dialog ProvinceOverviewIncompleteContent = Dialog.CreateNonModal("ProvinceOverviewIncomplete_content");
    public static readonly Dialog ProvinceOverviewScoutableContent = Dialog.CreateNonModal("ProvinceOverviewScoutable_content");
    public static readonly Dialog ProvinceOverview = Dialog.CreateNonModal("ProvincesOverview");
    public static readonly Dialog ScoutingLockedPopup = Dialog.CreateNonModal("ScoutingLockedProv");
    public static readonly Dialog ScoutingLockedPopupContent = Dialog.CreateNonModal("ScoutingLockedProv_content");
    /// <summary>
    /// Field names and ids differ here, so a search for one does not find the other.
    /// </summary>
    public static readonly Dialog<IScoutableProvince> WorldMapStartScouting =
        Dialog<IScoutableProvince>.CreateNonModal("WMScoutConfirm");
    public static readonly Dialog WorldMapStartScoutingContent = Dialog.CreateNonModal("WMScoutConfirm_content");
    public static readonly Dialog<IScoutData> WorldMapScoutAnother = Dialog<IScoutData>.CreateNonModal("WMScoutOther");
    public static readonly Dialog WorldMapScoutAnotherContent = Dialog.CreateNonModal("WMScoutOther_content");
    public static readonly Dialog WorldMapScoutingProgress = Dialog.CreateNonModal("WMScoutProgress");
    public static readonly Dialog WorldMapScoutingProgressContent = Dialog.CreateNonModal("WMScoutProgress_content");
    public static readonly Dialog<ITournamentProvince> WorldMapTournamentProgress =
        Dialog<ITournamentProvince>.CreateNonModal("WMTournamentProgress");
    public static readonly Dialog WorldMapTournamentProgressContent = Dialog.CreateNonModal("WMTournamentProgress_content");
    /// <summary>
    /// Has its own id and content, separate from ScoutingLockedPopup.
    /// </summary>
    public static readonly Dialog ScoutingQuestLockedPopup = Dialog.CreateNonModal("WorldmapLimitScout");
    public static readonly Dialog ScoutingQuestLockedPopupContent = Dialog.CreateNonModal("WorldmapLimitScout_content");
}
