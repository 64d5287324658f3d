/*
 * Setup remembers the waypoint and draws the portraits, and ChestContributorsUpdatedSignal runs it
 * again for the same waypoint. The list button reads the contributors anew at each click and opens
 * the ranking dialog with the chests' resource types as columns. Before the first Setup, both the
 * signal and the button do nothing.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Events.Chests;
using Tessary.Client.Game.Social.Portraits;

namespace Tessary.Client.Game.Fellowships.Adventures;

/// <summary>Shows portraits of the members who have contributed to a waypoint, and a button that opens the full list.</summary>
public sealed class FellowshipAdventureWaypointContributorsView : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly Node[] places = [];
    [Wired] private readonly Image[] portraits = [];
    [Wired] private readonly Button listButton = null!;
    [Wired] private readonly Node root = null!;

    [Inject] private readonly IFellowshipAdventureDataProvider adventure = null!;
    [Inject] private readonly IPortraitAssetProvider portraitAssets = null!;
    [Inject] private readonly OpenDialogCommand openDialog = null!;

    private IWaypoint? waypoint;

    public void Setup(IWaypoint shown)
    {
        waypoint = shown;
        // A locked waypoint and one without contributions both give an empty list, which hides the
        // whole view.
        var contributors = shown.State == WaypointState.LOCKED ? [] : adventure.GetWaypointContributors(shown) ?? [];
        root.SetActive(contributors.Count > 0);
        foreach (var (index, portrait) in portraits.Index())
        {
            // places and portraits run in parallel, so places needs at least as many entries. With
            // five contributors and three portraits, the first three are shown here and the rest
            // only in the full list.
            places[index].SetActive(index < contributors.Count);
            if (index < contributors.Count)
                portrait.Sprite = portraitAssets.GetPlayerPortrait(contributors[index].Player.Avatar);
        }
    }

    protected override void OnStart() => listButton.Clicked += () =>
    {
        if (waypoint is not null && adventure.GetWaypointContributors(waypoint) is { } contributors)
            openDialog.Execute(
                DialogConstants.WaypointRankingFellowshipAdventure,
                new ContributorsRankingParam(adventure.GetWaypointResourceTypes(waypoint), contributors));
    };

    [Inject]
    private void Listen(ChestContributorsUpdatedSignal updated) => Subscribe(updated, () =>
    {
        if (waypoint is not null)
            Setup(waypoint);
    });
}
