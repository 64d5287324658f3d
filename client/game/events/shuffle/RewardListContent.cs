/*
 * Hands the window's data to the rewards view and makes the accept button close the window.
 */
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Events.Theater;
using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.Events.Shuffle;

/// <summary>Shows a list of rewards, and a button that closes the window.</summary>
public sealed class RewardListContent : AbstractContent<IReadOnlyList<IReward>>
{
    [Wired] private readonly RewardsView rewardsView = null!;
    [Wired] private readonly Button acceptButton = null!;

    protected override void UpdateUIWithData(IReadOnlyList<IReward> data)
    {
        rewardsView.SetRewards(data);
        // Clears the button first, because each run of this method adds Close again and one click
        // would then call it several times.
        acceptButton.RemoveAllListeners();
        acceptButton.Clicked += Close;
    }
}
