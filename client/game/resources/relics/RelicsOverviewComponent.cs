/*
 * Starts the relics overview when the dialog component is initialised, with tooltips on the boosts
 * enabled.
 */
using Tessary.Client.Game.Buildings.Windows;

namespace Tessary.Client.Game.Resources.Relics;

public sealed class RelicsOverviewComponent : BaseCityEntityDialogComponent
{
    [Wired] private readonly RelicsOverviewDisplay relicsOverviewDisplay = null!;

    protected override void Init() => relicsOverviewDisplay.InitOverview(shouldDisplayTooltip: true);
}
