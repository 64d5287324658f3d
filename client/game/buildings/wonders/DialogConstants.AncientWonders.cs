/*
 * Adds the dialogs of the ancient wonders to the shared DialogConstants class, all of them
 * non-modal. Each field ties a dialog's string id to the type of parameter it must be opened with,
 * so OpenDialogCommand callers refer to the field and not to the id. Several ids differ from their
 * field names, so search for both when renaming one.
 */
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Buildings.Wonders;

namespace Tessary.Client.Engine.Ui.Dialogs;

public static partial class DialogConstants
{
    /// <summary>
    /// Takes an entity, whereas the dialog for another player's wonder below takes only a
    /// configuration.
    /// </summary>
    public static readonly Dialog<ICityEntity> CityEntityAncientWonder =
        Dialog<ICityEntity>.CreateNonModal("City_building_ancient_wonder");
    public static readonly Dialog<ICityEntityConfig> CityEntityOtherAncientWonder =
        Dialog<ICityEntityConfig>.CreateNonModal("City_building_other_ancient_wonder");
    public static readonly Dialog AncientWondersContributions = Dialog.CreateNonModal("AncientWonderContributions_content");
    public static readonly Dialog<ICityEntity> AncientWonderLevels = Dialog<ICityEntity>.CreateNonModal("AncientWonderLevels");
    /// <summary>
    /// The id says LevelsOverview, unlike the field; the similar AncientWonderLevels is a separate
    /// dialog that needs an entity.
    /// </summary>
    public static readonly Dialog AncientWonderLevelsTab = Dialog.CreateNonModal("AncientWonderLevelsOverview_content");
    public static readonly Dialog AncientWonderOtherResearch = Dialog.CreateNonModal("AncientWonderOtherResearch_content");
    public static readonly Dialog TabAncientWonderOverviewContent = Dialog.CreateNonModal("AncientWonderOverview_content");
    public static readonly Dialog AncientWonderOwnResearch = Dialog.CreateNonModal("AncientWonderOwnResearch_content");
    public static readonly Dialog AncientWonderProduction = Dialog.CreateNonModal("AncientWonderProduction_content");
    /// <summary>
    /// Needs the wonder's configuration, while the dialog with the _content id below is declared
    /// without a parameter.
    /// </summary>
    public static readonly Dialog<ICityEntityConfig> AncientWonderRuneInsertion =
        Dialog<ICityEntityConfig>.CreateNonModal("AncientWonderRuneInsertion");
    public static readonly Dialog AncientWonderRuneInsertionContent = Dialog.CreateNonModal("AncientWonderRuneInsertion_content");
    /// <summary>
    /// AncientWondersNavigationButton opens this one. Its id is plain AncientWonders, without the
    /// "All" of the field name.
    /// </summary>
    public static readonly Dialog AllAncientWonders = Dialog.CreateNonModal("AncientWonders");
    public static readonly Dialog AncientWondersScrollView = Dialog.CreateNonModal("AncientWonderScrollView_content");
    public static readonly Dialog AncientWonderUpgrade = Dialog.CreateNonModal("AncientWonderUpgrade_content");
    /// <summary>
    /// The id is spelled with "Aw", the field with "AW". This dialog and its scroll view both take
    /// the helped player's model.
    /// </summary>
    public static readonly Dialog<IAWHelpOtherPlayerModel> AWHelpOption =
        Dialog<IAWHelpOtherPlayerModel>.CreateNonModal("AwHelpOption");
    public static readonly Dialog<IAWHelpOtherPlayerModel> AWHelpOptionsScrollview =
        Dialog<IAWHelpOtherPlayerModel>.CreateNonModal("AwHelpOption_content");
    public static readonly Dialog AncientWonderInfoTooltip = Dialog.CreateNonModal("AncientWonderInfoTooltip");
}
