/*
 * Opens the overview of season rewards and keeps the button's icon and animation in step with what
 * is waiting for the player. UpdateUI runs at the start and after updates of resources or seasonal
 * events, because experience and blessings are resources, while the pass and the claimed levels
 * belong to the event.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Events.SeasonPass;

/// <summary>
/// A button that opens the season's rewards. An icon shows when the player can claim a reward or use a blessing.
/// </summary>
public sealed class SeasonPassEnterRewardWindowButton : SceneObjectWithSignalSubscriber
{
    private const string HasUnclaimedReward = "HasUnclaimedReward";

    [Wired] private readonly Button button = null!;
    [Wired] private readonly Node notificationIcon = null!;
    [Wired] private readonly Animator animator = null!;

    [Inject] private readonly OpenDialogCommand openDialog = null!;
    [Inject] private readonly ISeasonPassDataProvider seasonPass = null!;
    [Inject] private readonly IResourceModelDataProvider resources = null!;

    protected override void OnStart()
    {
        button.Clicked += () => openDialog.Execute(DialogConstants.SeasonPassRewardsOverview);
        UpdateUI();
    }

    [Inject]
    private void Listen(ResourcesUpdateSignal resourcesUpdated, SeasonalEventsUpdatedSignal eventsUpdated)
    {
        Subscribe(resourcesUpdated, _ => UpdateUI());
        Subscribe(eventsUpdated, UpdateUI);
    }

    private void UpdateUI()
    {
        // Blessings count only once the player has reached the last regular level, the same
        // condition under which the blessings panel shows its active view.
        var isSomethingWaiting = seasonPass.GetNextRewardToClaim() is not null
            || (seasonPass.HasReachedSeasonBlessings() && resources.GetResourceByType(ResourceType.SEASON_BLESSING) > 0);
        notificationIcon.SetActive(isSomethingWaiting);
        animator.SetBool(HasUnclaimedReward, isSomethingWaiting);
    }
}
