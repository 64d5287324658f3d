/*
 * Shows a spinner while the fetch runs, then fills the list from the map data and hides the
 * spinner when the update signal arrives. Each later signal fills the list anew.
 */
using Tessary.Client.Engine.Ui.Dialogs.Windows;

namespace Tessary.Client.Game.WorldMap.Provinces;

/// <summary>Lists the provinces that are scouted but not completed. Requests them from the server first.</summary>
public sealed class ProvinceOverviewIncompleteContentMediator : AbstractProvinceOverviewContentMediator
{
    [Wired] private readonly BlockingSpinner spinner = null!;

    [Inject] private readonly WorldMapFetchIncompleteProvincesCommand fetchProvinces = null!;
    [Inject] private readonly IWorldMapDataProvider worldMap = null!;

    protected override void SetupUI()
    {
        spinner.ShowImmediate();
        fetchProvinces.Execute();
    }

    [Inject]
    private void Initialize(IncompletedProvincesUpdatedSignal provincesUpdated) => Subscribe(provincesUpdated, () =>
    {
        // Nearest first; a province that is not a GoodProvince counts as distance 0 and leads the
        // list.
        Fill(worldMap.GetIncompletedProvinces().OrderBy(province => (province as GoodProvince)?.Distance ?? 0));
        spinner.Hide();
    });
}
