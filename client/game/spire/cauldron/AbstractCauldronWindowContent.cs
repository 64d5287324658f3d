using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Game.Spire.Cauldron;

/// <summary>What the cauldron's window shows in either phase.</summary>
public abstract class AbstractCauldronWindowContent : AbstractContent
{
    [Wired] private readonly ResourceSlotView witchPointView = null!;

    [field: Inject] protected ICauldronDataProvider CauldronDataProvider { get; private set; } = null!;

    [field: Inject] protected ICauldronConfigDataProvider CauldronConfigDataProvider { get; private set; } = null!;

    protected void UpdateWitchPoints() => witchPointView.SetResourceInfo(CauldronDataProvider.GetWitchPointsResourceInfo());
}
