/*
 * UpdateUIWithData sets the resource icons above the columns and hands the contributors to a
 * scroll list. The first call creates the adapter, and later calls give it new data. For each row,
 * the adapter looks up the member's portrait and passes it on with the number of columns. The
 * window closes when the adventure event finishes.
 */
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Engine.Ui.Lists;
using Tessary.Client.Game.Events;
using Tessary.Client.Game.Events.Calendar;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Social.Portraits;

namespace Tessary.Client.Game.Fellowships.Adventures;

/// <summary>Lists how much each member has paid into each chest of a waypoint.</summary>
public sealed class WaypointContributorsContentMediator : AbstractContent<ContributorsRankingParam>
{
    [Wired] private readonly Image[] columnIcons = [];
    [Wired] private readonly RecyclerScrollview list = null!;
    [Wired] private readonly Template rowTemplate = null!;

    [Inject] private readonly IResourceSpriteResolver sprites = null!;
    [Inject] private readonly IPortraitAssetProvider portraits = null!;

    private WaypointContributorScrollViewAdapter? adapter;

    protected override void UpdateUIWithData(ContributorsRankingParam data)
    {
        foreach (var (index, icon) in columnIcons.Index())
        {
            icon.Node.SetActive(index < data.ContributionColumns.Count);
            // The result is null both past the last column and for a chest with unknown costs. In
            // the second case the icon stays visible with the sprite it already has.
            if (data.ContributionColumns.ElementAtOrDefault(index) is { } resource)
                icon.Sprite = sprites.GetSpriteForResource(resource);
        }

        // The template, the portrait provider and the number of columns are passed only when the
        // adapter is created; UpdateData takes just the contributors.
        if (adapter is null)
            list.SetAdapter(adapter = new(rowTemplate, data.Contributors, portraits, data.ContributionColumns.Count));
        else
            adapter.UpdateData(data.Contributors);
    }

    [Inject]
    private void Listen(SeasonalEventFinishedSignal finished) =>
        this.CloseWithEvent(finished, SeasonalEventType.FELLOWSHIP_ADVENTURE);

    /// <summary>
    /// Looks up the portrait here, so the row view needs no provider of its own.
    /// </summary>
    private sealed class WaypointContributorScrollViewAdapter(
        Template template, IEnumerable<WaypointContributor> data, IPortraitAssetProvider portraits, int columns)
        : AbstractTemplateBasedViewAdapter<WaypointContributor, WaypointContributorRowView>(template, data)
    {
        protected override void SetViewData(WaypointContributorRowView view, WaypointContributor data) =>
            view.Setup(data, portraits.GetPlayerPortrait(data.Player.Avatar), columns);
    }
}
