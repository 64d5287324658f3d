/*
 * Reads progress and orbs from the data providers and passes them to the view, which only displays
 * them. A ranking update refreshes everything, while a change of guild refreshes only the orb
 * tooltips.
 */
using Tessary.Client.Game.Fellowships;
using Tessary.Client.Game.Social.Rankings;

namespace Tessary.Client.Game.Spire.Progress;

/// <summary>Shows the progress of the player and of the fellowship, side by side.</summary>
public sealed class SpireSidePanelProgressMediator : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly SpireSidePanelProgressView view = null!;

    [Inject] private readonly ISpireMultiplayerDataProvider progress = null!;
    [Inject] private readonly ISpireCrystalModelDataProvider crystals = null!;
    [Inject] private readonly IFellowshipProgressionDataProvider fellowship = null!;

    public void UpdateProgress()
    {
        view.SetPlayerProgress(progress.GetCurrentPlayerProgress());
        view.SetPlayerOrbs(progress.GetCurrentPlayerGuildContribution());
        view.SetGuildProgress(progress.GetFellowshipProgress());
        // The total is shown against the maximum from the crystal model, so both values are passed
        // together and form one label, such as 40/120.
        view.SetTotalOrbs(progress.TotalOrbs, crystals.GetMaxOrbs());
        UpdateTooltips();
    }

    /// <summary>
    /// The signals report only later changes, so the first values have to be fetched here.
    /// </summary>
    protected override void OnStart() => UpdateProgress();

    [Inject]
    private void Initialize(SpireRankingUpdatedSignal rankingUpdated, OwnGuildChangedSignal guildChanged)
    {
        Subscribe(rankingUpdated, UpdateProgress);
        Subscribe(guildChanged, UpdateTooltips);
    }

    private void UpdateTooltips() => view.SetOrbsTooltipsEnabled(fellowship.CanContributeToSpireProgress);
}
