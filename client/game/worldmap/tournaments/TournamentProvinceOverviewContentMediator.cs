/*
 * Fills a list with one cell per tournament province and keeps it current. UpdateView shows the
 * spinner and requests the overview; the answer arrives as a signal, whose handler fills the list
 * or shows the empty view. If some province is not loaded on the map yet, the handler requests it,
 * and the spinner waits for one of the area signals. Later changes to a single province go
 * straight to its cell.
 */
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Engine.Ui.Lists;
using Tessary.Client.Game.WorldMap.Provinces;

namespace Tessary.Client.Game.WorldMap.Tournaments;

public sealed class ProvinceOverviewCellListAdapter(
    Template template, IEnumerable<ProvinceOverviewCellData> provinces, Container container)
    : AbstractTemplateBasedViewAdapter<ProvinceOverviewCellData, ProvinceOverviewCell>(template, provinces)
{
    protected override void SetViewData(ProvinceOverviewCell view, ProvinceOverviewCellData data) => view.UpdateView(data);

    protected override Node InstantiateObject(Template rowTemplate, int viewType) => container.Instantiate(rowTemplate);
}

/// <summary>Lists the provinces in which the player can play the tournament, and loads those that are not loaded yet.</summary>
public sealed class TournamentProvinceOverviewContentMediator : AbstractContent
{
    [Wired] private readonly BlockingSpinner blockingSpinner = null!;
    [Wired] private readonly Template provinceOverviewCellTemplate = null!;
    [Wired] private readonly RecyclerScrollview scrollview = null!;
    [Wired] private readonly ProvincesOverviewNoProvinces noProvincesView = null!;

    [Inject] private readonly ITournamentDataProvider tournament = null!;
    [Inject] private readonly IWorldMapDataProvider worldMap = null!;
    [Inject] private readonly RequestTournamentProvincesOverviewCommand requestOverview = null!;
    [Inject] private readonly RequestTournamentProvincesCommand requestProvinces = null!;

    /// <summary>
    /// Null until the first overview that has provinces; from then on the same adapter is reused
    /// and only its data is replaced.
    /// </summary>
    private ProvinceOverviewCellListAdapter? provinceOverviewCellAdapter;

    protected override void SetupUI() => UpdateView();

    [Inject]
    private void Initialize(
        TournamentProvincesOverviewUpdatedSignal overviewUpdated, WorldMapModelUpdateAreasSignal areasUpdated,
        WorldMapAreasNotFetchedSignal areasNotFetched, WorldMapModelUpdateProvinceSignal provinceUpdated)
    {
        Subscribe(overviewUpdated, OnTournamentProvincesOverviewUpdated);
        Subscribe(areasUpdated, _ => blockingSpinner.Hide());
        Subscribe(areasNotFetched, _ => blockingSpinner.Hide());
        Subscribe(provinceUpdated, OnWorldMapProvinceUpdate);
    }

    /// <summary>
    /// Each cell gets this method as a callback too, so a cell can start the whole request again.
    /// With no active tournament it returns before the spinner appears, since nothing would be
    /// requested that could hide it.
    /// </summary>
    private void UpdateView()
    {
        if (!tournament.IsActive())
            return;
        blockingSpinner.Show();
        requestOverview.Execute();
    }

    private void OnTournamentProvincesOverviewUpdated()
    {
        var overview = tournament.GetProvincesOverview();
        var provinces = overview?.ProvincesProgresses ?? [];
        noProvincesView.Node.SetActive(provinces.Count < 1);
        scrollview.Node.SetActive(provinces.Count > 0);
        if (provinces.Count < 1)
        {
            if (tournament.GoodType() is { } good)
                noProvincesView.SetupView(good);
        }
        else
        {
            // A count above zero proves that overview is not null, since a null overview gives an
            // empty list.
            var cells = provinces.Select(each => new ProvinceOverviewCellData(each, overview!.MaxEncounters, UpdateView));
            if (provinceOverviewCellAdapter is null)
                scrollview.SetAdapter(
                    provinceOverviewCellAdapter = new ProvinceOverviewCellListAdapter(
                        provinceOverviewCellTemplate, cells, Container));
            else
                provinceOverviewCellAdapter.UpdateData(cells);
        }

        // An EmptyGoodProvince on the map marks a province still to be loaded. An empty list has
        // none, so the spinner is hidden at once.
        if (provinces.Any(each => worldMap.GetProvinceAt(each.Coordinate) is EmptyGoodProvince))
            requestProvinces.Execute();
        else
            blockingSpinner.Hide();
    }

    private void OnWorldMapProvinceUpdate(IWorldMapProvince province)
    {
        if (province is not ITournamentProvince tournamentProvince || tournament.GetProvincesOverview() is not { } overview)
            return;
        // The default has index -1, so a province missing from the overview can be told from a
        // match at 0.
        var index = overview.ProvincesProgresses.Index().FirstOrDefault(
            each => each.Item.Coordinate == province.CellPosition, (-1, null!)).Index;
        if (index < 0)
            return;
        var progress = overview.ProvincesProgresses[index];
        progress.UpgradeTime = tournamentProvince.RemainingTime.GetRemainingWholeSeconds();
        progress.Encounters = tournamentProvince.NumberOfCompletedEncounters;
        // The cells were built in the order of this list, so its index is also the position of the
        // cell.
        provinceOverviewCellAdapter?.NotifyItemChanged(index);
    }
}
