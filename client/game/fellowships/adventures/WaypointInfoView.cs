/*
 * Setup finds the waypoint's config by id, gets the picture for its type and state from the sprite
 * resolver and writes the ranking points. It also connects the help button to the adventure's help
 * dialog.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Hud.Help;

namespace Tessary.Client.Game.Fellowships.Adventures;

/// <summary>Shows a waypoint's picture, and the number of ranking points that the waypoint is worth.</summary>
public sealed class WaypointInfoView : Component
{
    [Wired] private readonly Image waypointImage = null!;
    [Wired] private readonly Text rankingPointsText = null!;
    [Wired] private readonly Button helpButton = null!;

    [Inject] private readonly IFellowshipAdventureWaypointDataProvider configs = null!;
    [Inject] private readonly IFellowshipAdventureSpriteResolver sprites = null!;
    [Inject] private readonly OpenDialogCommand openDialog = null!;

    public void Setup(IWaypoint waypoint)
    {
        // Without a config the previous picture stays, but the points are still updated.
        if (configs.GetConfig(waypoint.Id) is { } config)
            waypointImage.Sprite = sprites.GetFellowshipAdventureWaypointIcon(waypoint, config);
        rankingPointsText.Text = waypoint.RankingPoints.ToString();
        // Setup adds a listener each time, so without this a second call would make one click open
        // the help twice.
        helpButton.RemoveAllListeners();
        helpButton.Clicked += () => openDialog.Execute(DialogConstants.HelpGeneric, HelpScreenDataType.FELLOWSHIP_ADVENTURES);
    }
}
