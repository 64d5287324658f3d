/*
 * Reads the active season's name once, when the view starts; without an active season the text is
 * empty.
 */
namespace Tessary.Client.Game.Events.SeasonPass;

/// <summary>Shows the season's name.</summary>
public sealed class SeasonPassLevelPanelView : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly Text seasonName = null!;

    [Inject] private readonly ISeasonPassDataProvider seasonPass = null!;

    protected override void OnStart() => seasonName.Text = seasonPass.GetActiveSeason()?.Name ?? "";
}
