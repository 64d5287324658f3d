using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Engine.Ui.Lists;
using Tessary.Client.Game.Resources.Infos;
using Tessary.Client.Game.WorldMap.Tournaments;

namespace Tessary.Client.Game.Fellowships;

/// <summary>Shows the rewards that each contributor would get if the tournament ended now.</summary>
public sealed class OwnGuildTournamentRewardMediator : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly RecyclerScrollview rewardList = null!;
    [Wired] private readonly Template rewardTemplate = null!;
    [Wired] private readonly Node loadingBlocker = null!, noRewardsInfo = null!, noContributorsBanner = null!;
    [Wired] private readonly Node contributorsList = null!, treasureProgress = null!;

    [Inject] private readonly ISettings settings = null!;
    [Inject] private readonly IResourceInfoFactory infos = null!;
    [Inject] private readonly ITournamentDataProvider tournament = null!;
    [Inject] private readonly ITournamentProvinceOverviewDataProvider overview = null!;
    [Inject] private readonly RequestTournamentOverviewCommand requestOverview = null!;

    private OwnGuildTournamentRewardScrollViewAdapter? adapter;

    protected override void OnStart()
    {
        noRewardsInfo.SetActive(false);
        UpdateView();
    }

    [Inject]
    private void Initialize(TournamentOverviewUpdatedSignal overviewUpdated)
    {
        rewardList.SetAdapter(adapter = new OwnGuildTournamentRewardScrollViewAdapter(rewardTemplate, settings, infos));
        Subscribe(overviewUpdated, () =>
        {
            loadingBlocker.SetActive(false);
            UpdateView();
        });
    }

    private void UpdateView()
    {
        var hasContributors = overview.GetTournamentContributorsWithArchive().Count > 0;
        noContributorsBanner.SetActive(!hasContributors);
        contributorsList.SetActive(hasContributors);
        treasureProgress.SetActive(hasContributors);
        if (!hasContributors)
        {
            noRewardsInfo.SetActive(true);
            return;
        }

        if (tournament.GetRewards() is not { } rewards)
        {
            loadingBlocker.SetActive(true);
            requestOverview.Execute();
            return;
        }

        adapter?.UpdateData(rewards);
        noRewardsInfo.SetActive(rewards.Count == 0);
    }
}
