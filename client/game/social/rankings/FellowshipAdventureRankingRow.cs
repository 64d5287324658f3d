/*
 * Shows a fellowship's place in an adventure together with a fixed number of reward views. Setup
 * leaves name, ranking and banner to GuildBasedEventRankingRow and then spreads the rewards over
 * the wired views by index. A ClickableRewardView remembers its current reward, which its click
 * handler looks up at the time of the click.
 */
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Game.Rewards.Infos;

namespace Tessary.Client.Game.Social.Rankings;

public sealed class FellowshipAdventureRankingRow : GuildBasedEventRankingRow
{
    [Wired] private readonly ClickableRewardView[] rewardViews = [];

    public void Setup(
        ISettings settings, FellowshipAdventureRanking ranking, bool isOwn, IReadOnlyList<ClickableReward?> rewards,
        Action<FellowshipAdventureRanking> clickAction)
    {
        Show(settings, ranking, ranking.Guild, isOwn, () => clickAction(ranking));
        foreach (var (index, view) in rewardViews.Index())
        {
            // With 2 rewards and 4 views, views 0 and 1 are filled and views 2 and 3 switched off,
            // which also hides what a reused row showed before.
            view.Node.SetActive(index < rewards.Count);
            if (index < rewards.Count)
                view.Setup(rewards[index]);
        }

        // Surplus rewards are reported and not shown: with 4 views and 6 rewards, the last 2 are
        // missing from the row.
        if (rewards.Count > rewardViews.Length)
            ErrorTracking.RecordException(
                "TooManyFellowshipAdventureRankingRewards",
                $"{nameof(FellowshipAdventureRankingRow)} only supports {rewardViews.Length} rewards but {rewards.Count} were provided");
    }
}

public sealed class ClickableRewardView : Component
{
    [Wired] private readonly Image icon = null!;
    [Wired] private readonly Button button = null!;
    [Wired] private readonly Text amountText = null!;

    private ClickableReward? shown;

    /// <summary>
    /// Null empties the icon and the amount, and clicks then do nothing.
    /// </summary>
    public void Setup(ClickableReward? reward)
    {
        shown = reward;
        icon.Sprite = reward?.Icon;
        amountText.Text = reward?.Amount ?? "";
    }

    /// <summary>
    /// Attached here and not in Setup, so that filling the view again does not add a second
    /// handler.
    /// </summary>
    protected override void OnStart() => button.Clicked += () => shown?.Click(Node);
}
