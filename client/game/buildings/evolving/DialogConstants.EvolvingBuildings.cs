/*
 * Declares the modal stage overview dialog and its non-modal content dialog, both of which are
 * opened with a city entity.
 */
using Tessary.Client.Game.Buildings.Entities;

namespace Tessary.Client.Engine.Ui.Dialogs;

public static partial class DialogConstants
{
    public static readonly Dialog<ICityEntity> EvolvingStageOverview =
        Dialog<ICityEntity>.CreateModal("EvolvingStageOverview", baseLayer: 4800);
    public static readonly Dialog<ICityEntity> EvolvingStageOverviewContent =
        Dialog<ICityEntity>.CreateNonModal("EvolvingStageOverview_content");
}
