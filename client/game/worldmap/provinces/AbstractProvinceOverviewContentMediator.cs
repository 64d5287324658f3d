/*
 * Fills a scrolling list with one row per province and handles taps on the rows. A subclass passes
 * its provinces to Fill in display order, since nothing is sorted here, and the adapter then binds
 * each row to its province and to OnTapProvince.
 */
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Engine.Ui.Lists;

namespace Tessary.Client.Game.WorldMap.Provinces;

public sealed class ProvinceOverviewScrollViewAdapter(
    Template template, IEnumerable<IWorldMapProvince> provinces, Action<IWorldMapProvince> onTap, Container container)
    : AbstractTemplateBasedViewAdapter<IWorldMapProvince, ProvinceOverviewRowMediator>(template, provinces)
{
    protected override void SetViewData(ProvinceOverviewRowMediator view, IWorldMapProvince data) => view.Setup(data, onTap);

    protected override Node InstantiateObject(Template rowTemplate, int viewType) => container.Instantiate(rowTemplate);
}

/// <summary>A list of provinces, with the nearest first. A click on a province moves the camera to it.</summary>
public abstract class AbstractProvinceOverviewContentMediator : AbstractContent
{
    [Wired] private readonly RecyclerScrollview scrollView = null!;
    [Wired] private readonly Template rowTemplate = null!;
    [Wired] private readonly Node emptyNote = null!;

    [Inject] private readonly FocusOnProvinceSignal.Trigger focusOnProvince = null!;

    protected void Fill(IEnumerable<IWorldMapProvince> provinces)
    {
        // Runs a lazy query just once, so the empty note and the adapter work from the same rows.
        List<IWorldMapProvince> rows = [.. provinces];
        emptyNote.SetActive(rows.Count == 0);
        scrollView.SetAdapter(new ProvinceOverviewScrollViewAdapter(rowTemplate, rows, OnTapProvince, Container));
    }

    private void OnTapProvince(IWorldMapProvince province)
    {
        // WorldMapViewController answers this signal by moving the camera to the province's cell.
        focusOnProvince.Fire(province);
        Close();
    }
}
