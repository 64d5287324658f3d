using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Rewards.Infos;
using Tessary.Client.Game.Rewards.Views;

namespace Tessary.Client.Game.Events.Leagues;

/// <summary>
/// Shows a league's rewards, its minimum points and its percentage, for example 10% for the best tenth of the players.
/// </summary>
public sealed class EventLeagueBannerMediator : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly float fullOpacity = 1, inactiveOpacity = 0.8f;
    [Wired]
    private readonly Text percentageText = null!, leagueNameText = null!, minimumPointsText = null!,
        currentPointsText = null!;
    [Wired] private readonly Node[] withPortrait = [], withoutPortrait = [];
    [Wired] private readonly Image portrait = null!;
    [Wired] private readonly Node rewardRoot = null!;
    [Wired] private readonly Template rewardTemplate = null!;
    [Wired] private readonly CanvasGroup canvasGroup = null!;

    [Inject] private readonly IMiniatureAmountBenefitRewardInfoFactory rewardInfos = null!;
    [Inject] private readonly IRewardInfoDataProvider rarities = null!;

    public void SetViewData(
        string percentage, string name, string minimumPoints, Sprite? playerPortrait, bool isOwn, IReadOnlyList<IReward> rewards,
        int points)
    {
        percentageText.Text = percentage;
        leagueNameText.Text = name;
        minimumPointsText.Text = minimumPoints;
        currentPointsText.Text = points.ToString();
        portrait.Sprite = playerPortrait;
        foreach (var node in withPortrait)
            node.SetActive(isOwn);
        foreach (var node in withoutPortrait)
            node.SetActive(!isOwn);
        canvasGroup.Alpha = isOwn ? fullOpacity : inactiveOpacity;
        if (rewards.Count == 0)
            return;
        rewardRoot.RemoveAllChildren();
        foreach (var reward in rewards)
        {
            Container.Instantiate<AmountBenefitRewardContainer>(rewardTemplate, rewardRoot).Setup(
                reward, rewardInfos.ConvertToRewardInfoOrGift(reward),
                rarities.GetRarityDefinition(reward)?.ShopResourceInfoColor ?? Color.White);
        }
    }
}
