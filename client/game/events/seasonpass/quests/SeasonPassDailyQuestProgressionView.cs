/*
 * Turns a key count and a claimed flag into one chest state and plays the matching animation. Both
 * setters store their value and call UpdateChest, which acts only when the state has changed. Once
 * IsInitialized is true, newly opened locks are animated after a delay; before that, the final
 * pose appears at once. A tap on the button runs the claim command, and the claimed look follows
 * when SetChestClaimed is called.
 */
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Game.Events.Chests;

namespace Tessary.Client.Game.Events.SeasonPass.Quests;

/// <summary>The daily chest. Each key opens one of its four locks. With four keys, the player can claim the chest.</summary>
public sealed class SeasonPassDailyQuestProgressionView : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly SkeletalAnimation chestGraphic = null!;
    [Wired] private readonly float animationDelay = 1;
    [Wired]
    private readonly string xLocksOpenedAnimation = "", openLockXAnimation = "", openChestAnimation = "",
        chestOpenedAnimation = "",
        chestClaimedAnimation = "";
    [Wired] private readonly ButtonComponent claimButton = null!;
    [Wired] private readonly EventChestTooltip dailyChestTooltip = null!;

    [Inject] private readonly ClaimSeasonPassDailyChestCommand claim = null!;
    [Inject] private readonly ISeasonPassDataProvider seasonPass = null!;

    /// <summary>
    /// Both start as Undefined, so the first valid state counts as a change and is drawn.
    /// </summary>
    private ChestState chestState, previousState;
    private Routine? delayed;
    private int locksUnlocked;
    private bool isClaimed;

    /// <summary>
    /// The order matters: UpdatedChestState casts the key count plus one to this enum.
    /// </summary>
    public enum ChestState
    {
        Undefined,
        ZeroLocksOpened,
        OneLockOpened,
        TwoLocksOpened,
        ThreeLocksOpened,
        Unlocked,
        Claimed,
    }

    /// <summary>Whether changes of the chest are animated. While false, the new state appears without an animation.</summary>
    public bool IsInitialized { get; set; }

    public void SetLocksUnlocked(int count)
    {
        locksUnlocked = count;
        UpdateChest();
    }

    public void SetChestClaimed(bool claimed)
    {
        isClaimed = claimed;
        UpdateChest();
    }

    /// <summary>Shows how many locks of the chest are open, or that the chest has been claimed.</summary>
    public void UpdateChest()
    {
        UpdatedChestState();
        // An Undefined state leaves the chest as it is, and a repeated state does not restart its
        // animation.
        if (chestState == ChestState.Undefined || chestState == previousState)
            return;
        previousState = chestState;
        // Cancels an animation still waiting for its delay. For example, if the count becomes 4
        // and the chest is then marked as claimed, the opening must not play over the claimed
        // pose.
        delayed?.Stop();
        switch (chestState)
        {
            case ChestState.Claimed:
                ShowClaimed();
                break;
            case ChestState.Unlocked:
                ShowUnlocked();
                break;
            default:
                ShowLocks();
                break;
        }
    }

    /// <summary>
    /// Claimed wins over any key count. Otherwise 0 keys give 1, ZeroLocksOpened, and 4 keys give
    /// 5, Unlocked. A negative count or one above the required keys gives Undefined.
    /// </summary>
    public void UpdatedChestState() => chestState = isClaimed ? ChestState.Claimed
        : locksUnlocked is >= 0 and <= SeasonPassConstants.REQUIRED_DAILY_KEYS ? (ChestState)(locksUnlocked + 1)
        : ChestState.Undefined;

    protected override void OnStart()
    {
        claimButton.OverwriteOnClickListener(OnClaimTap);
        dailyChestTooltip.SetParam(seasonPass.GetDailyChestId() ?? "");
        chestGraphic.Completed += animation =>
        {
            // In the animated case the button appears only here, after the chest has visibly
            // opened.
            if (animation == openChestAnimation)
                SetClaimable(true);
        };
    }

    // If the chest could not be opened, makes the button active again.
    [Inject]
    private void Listen(ChestNotOpenedSignal notOpened) => Subscribe(notOpened, _ => claimButton.SetButtonActive(true));

    private void ShowLocks()
    {
        SetClaimable(false);
        dailyChestTooltip.Node.SetActive(true);
        // Idle animations are numbered from 1 for no open lock, so 2 open locks use number 3.
        var idle = string.Format(xLocksOpenedAnimation, locksUnlocked + 1);
        // With no open lock there is no lock opening to play, so the idle animation starts
        // directly.
        if (!IsInitialized || locksUnlocked == 0)
        {
            chestGraphic.SetAnimation(idle, loop: true);
            return;
        }

        PlayLater(() => chestGraphic.AddAnimation(idle, loop: true));
    }

    private void ShowUnlocked()
    {
        dailyChestTooltip.Node.SetActive(true);
        if (!IsInitialized)
        {
            chestGraphic.SetAnimation(chestOpenedAnimation, loop: true);
            SetClaimable(true);
            return;
        }

        // Queued behind the opening of the last lock: the chest opens once, then stays in its open
        // loop.
        PlayLater(() =>
        {
            chestGraphic.AddAnimation(openChestAnimation, loop: false);
            chestGraphic.AddAnimation(chestOpenedAnimation, loop: true);
        });
    }

    private void ShowClaimed()
    {
        chestGraphic.SetAnimation(chestClaimedAnimation, loop: true);
        SetClaimable(false);
        dailyChestTooltip.Node.SetActive(false);
    }

    private void PlayLater(Action continuation)
    {
        // Built before the wait, so it names the lock that caused this call. Unlike the idle
        // animations, it uses the count itself: the second key plays number 2.
        var opening = string.Format(openLockXAnimation, locksUnlocked);
        delayed = StartRoutine(Wait());

        IEnumerator Wait()
        {
            yield return new WaitForSeconds(animationDelay);
            // SetAnimation replaces what is playing; the continuation then adds what follows, so
            // it must run afterwards.
            chestGraphic.SetAnimation(opening, loop: false);
            continuation();
        }
    }

    private void SetClaimable(bool isClaimable)
    {
        claimButton.Node.SetActive(isClaimable);
        claimButton.SetButtonActive(isClaimable);
    }

    private void OnClaimTap()
    {
        // Switched off before the command runs, so that a second tap does not send another claim.
        claimButton.SetButtonActive(false);
        claim.Execute();
    }
}
