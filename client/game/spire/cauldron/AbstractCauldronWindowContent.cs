using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Game.Spire.Cauldron;

/// <summary>The common part of the cauldron's two screens: one for brewing, and one for improving potion effects.</summary>
public abstract class AbstractCauldronWindowContent : AbstractContent
{
    [Wired] private readonly ResourceSlotView witchPointView = null!;

    [field: Inject] protected ICauldronDataProvider CauldronDataProvider { get; private set; } = null!;

    [field: Inject] protected ICauldronConfigDataProvider CauldronConfigDataProvider { get; private set; } = null!;

    protected void UpdateWitchPoints() => witchPointView.SetResourceInfo(CauldronDataProvider.GetWitchPointsResourceInfo());
}
