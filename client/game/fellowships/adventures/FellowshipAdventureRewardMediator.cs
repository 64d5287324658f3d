/*
 * Shows a scrollable row of chests with the rewards of the focused one, and lets a permitted
 * member collect the active chest. Chest states are computed from the stage and the adventure
 * state whenever they are needed. Scrolling changes the focus at once, but the rewards are redrawn
 * by a callback from the fade animation. Collect stores the stage, and the next overview with a
 * higher stage starts a chain: the rewards pop in, the view scrolls on, the panel fades and the
 * next chest unlocks.
 */
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Popups;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Events;
using Tessary.Client.Game.Events.Calendar;
using Tessary.Client.Game.Rewards.Infos;
using Tessary.Client.Game.Rewards.Views;

namespace Tessary.Client.Game.Fellowships.Adventures;

/// <summary>
/// The reward chests of the adventure's stages. One member opens the current chest for all members who have contributed.
/// </summary>
public sealed class FellowshipAdventureRewardMediator : AbstractContent
{
    private static readonly AnimatorKey Fade = "Fade", PopInRewards = "PopInRewards";

    [Wired] private readonly FellowshipAdventureRewardChestView[] chests = [];
    [Wired] private readonly RewardView[] rewards = [];
    [Wired] private readonly PageView scrollView = null!;
    [Wired] private readonly ButtonComponent collectButton = null!;
    [Wired] private readonly Text descriptionText = null!;
    [Wired] private readonly Animator rewardPanel = null!;
    [Wired] private readonly Node contributorBanner = null!;
    [Wired] private readonly int rewardChestCount = 3;
    [Wired] private readonly float minScale = 0.3f;

    [Inject] private readonly IFellowshipAdventureDataProvider adventure = null!;
    [Inject] private readonly IOwnGuildDataProvider ownGuild = null!;
    [Inject] private readonly IBasicRewardInfoFactory rewardInfos = null!;
    [Inject] private readonly ISettings settings = null!;
    [Inject] private readonly OpenDialogCommand openDialog = null!;
    [Inject] private readonly FellowshipAdventureCollectRewardCommand collect = null!;

    /// <summary>
    /// The focused value is the index of the chest in view, from 0. The other holds the stage, from
    /// 1, whose collection was started here, and 0 means that none is pending.
    /// </summary>
    private int focused, collectedStage;
    /// <summary>
    /// Set when a collected chest has a successor, and used up by the next fade-in, so that
    /// ordinary scrolling plays no unlock animation.
    /// </summary>
    private bool isUnlocking;

    public enum FellowshipAdventureChestState
    {
        LOCKED,
        IN_PROGRESS,
        COLLECTABLE,
        COLLECTED,
    }

    // The last stage, the endless pit, has no chest. During that stage, the last chest counts as the active one.
    private int ActiveChest => Math.Clamp(adventure.Difficulty - 1, 0, rewardChestCount - 1);

    /// <summary>Called by the rewards' animation.</summary>
    [Callable]
    public void OnRewardFadeInAnimationStateEntered()
    {
        if (isUnlocking)
            chests[focused].StartUnlockTransition();
        isUnlocking = false;
        ShowFocused();
    }

    /// <inheritdoc cref="OnRewardFadeInAnimationStateEntered"/>
    [Callable]
    public void OnRewardPopInAnimationStateEntered() => scrollView.GoToPage(Math.Min(focused + 1, rewardChestCount - 1));

    protected override void SetupUI()
    {
        // The wired chests must match the count, because pages, scaling and ActiveChest are
        // calculated from it. On a mismatch, setup stops before any listener is added.
        if (chests.Length != rewardChestCount)
        {
            ErrorTracking.Log($"Number of chests ({chests.Length}) not as expected ({rewardChestCount})");
            return;
        }

        foreach (var (index, chest) in chests.Index())
        {
            ShowState(chest, StateOf(index));
            chest.SetButtonCallback(() => scrollView.GoToPage(index));
        }

        scrollView.ValueChanged += ScaleChests;
        scrollView.MovingTo += Focus;
        collectButton.OverwriteOnClickListener(OnCollect);
        // The focus is set before the jump to the page, so Focus sees no change and starts no
        // fade. ShowFocused therefore has to be called directly below.
        focused = scrollView.CurrentPage = ActiveChest;
        scrollView.GoToPage(focused, isAnimated: false);
        ScaleChests(scrollView.NormalizedPosition);
        ShowFocused();
    }

    [Inject]
    private void Listen(
        FellowshipAdventureOverviewUpdatedSignal overviewUpdated, SeasonalEventFinishedSignal finished,
        OwnGuildChangedSignal guildChanged)
    {
        Subscribe(overviewUpdated, OnOverviewUpdated);
        this.CloseWithEvent(finished, SeasonalEventType.FELLOWSHIP_ADVENTURE);
        Subscribe(guildChanged, () =>
        {
            if (!ownGuild.IsInGuild)
                Close();
        });
    }

    private static void ShowState(FellowshipAdventureRewardChestView chest, FellowshipAdventureChestState state)
    {
        Action show = state switch
        {
            FellowshipAdventureChestState.LOCKED => chest.SetLocked,
            FellowshipAdventureChestState.IN_PROGRESS => chest.SetSlightlyOpen,
            FellowshipAdventureChestState.COLLECTABLE => chest.SetOpenReady,
            _ => chest.SetOpenFinished,
        };
        show();
    }

    /// <summary>
    /// Compares the chest's index with the index of the current stage. At difficulty 2, chest 0 is
    /// collected, chest 1 is in progress or collectable, and chest 2 is locked. At difficulty 4,
    /// all three are collected.
    /// </summary>
    private FellowshipAdventureChestState StateOf(int chest) => (chest - (adventure.Difficulty - 1)) switch
    {
        > 0 => FellowshipAdventureChestState.LOCKED,
        < 0 => FellowshipAdventureChestState.COLLECTED,
        _ => adventure.State == FellowshipAdventureState.REWARD_COLLECTABLE
            ? FellowshipAdventureChestState.COLLECTABLE
            : FellowshipAdventureChestState.IN_PROGRESS,
    };

    private void OnOverviewUpdated()
    {
        // The signal can arrive while this content has no parent, and then nothing is drawn.
        if (ParentMediator is null)
            return;
        // Undoes the deactivation in Collect, whether or not the stage has moved on.
        collectButton.ActivateButton();
        // True only for a collection started here that has taken effect. If another member
        // collected, collectedStage is 0 and the chests simply jump to their new states.
        if (collectedStage > 0 && adventure.Difficulty > collectedStage)
        {
            // After a chest has been collected, the view moves on to the next one, if there is one.
            isUnlocking = collectedStage < rewardChestCount;
            // Cleared so that the next update does not start the chain again. The chest states are
            // not set in this branch, which leaves the running open animation alone.
            collectedStage = 0;
            if (isUnlocking)
                rewardPanel.SetTrigger(PopInRewards);
        }
        else
        {
            foreach (var (index, chest) in chests.Index())
                ShowState(chest, StateOf(index));
        }

        ShowButton();
    }

    private void ScaleChests(Vector2 position)
    {
        foreach (var (index, chest) in chests.Index())
        {
            // Spreads the chests evenly over 0 to 1, so three lie at 0, 0.5 and 1. The cast
            // prevents integer division, and the count must be at least 2 or the divisor is zero.
            var away = position.X - (float)index / (rewardChestCount - 1);
            // The size falls with the square of the distance. At position 0.5 the middle chest has
            // scale 1 and its neighbours 0.75; at position 0 the last chest would reach 0 and is
            // held at minScale.
            var scale = Math.Max(minScale, 1 - away * away);
            chest.SetLocalContentScale(scale, scale);
        }
    }

    private void Focus(int chest)
    {
        if (chest == focused)
            return;
        // The new focus counts at once, while the panel still shows the old rewards.
        // OnRewardFadeInAnimationStateEntered replaces them later.
        focused = chest;
        rewardPanel.SetTrigger(Fade);
    }

    private void ShowFocused()
    {
        // A stage without an entry gives an empty list, which hides all reward views. Rewards
        // beyond the number of views are not shown.
        var shown = adventure.StageRewards.ElementAtOrDefault(focused) ?? [];
        foreach (var (index, view) in rewards.Index())
        {
            view.Node.SetActive(index < shown.Count);
            if (index >= shown.Count)
                continue;
            if (rewardInfos.ConvertToRewardInfo(shown[index]) is { } info)
                view.SetReward(info);
            view.SetTooltip(shown[index]);
        }

        ShowButton();
    }

    private void ShowButton()
    {
        // In endless mode, all chests count as collected here, whatever the difficulty says.
        var state = adventure.IsEndlessMode ? FellowshipAdventureChestState.COLLECTED : StateOf(focused);
        // A member without the permission sees the description in place of the button, which is
        // why the text for COLLECTABLE speaks of a higher ranking member.
        var canCollect = state == FellowshipAdventureChestState.COLLECTABLE
            && ownGuild.HasPermission(GuildPermission.OPEN_MPE_CHEST);
        collectButton.Node.SetActive(canCollect);
        descriptionText.Node.SetActive(!canCollect);
        contributorBanner.SetActive(
            state is FellowshipAdventureChestState.IN_PROGRESS or FellowshipAdventureChestState.COLLECTABLE);
        descriptionText.Text = state switch
        {
            FellowshipAdventureChestState.LOCKED => this._(
                "MPE|This chest is not yet unlocked. You first have to reach its stage and complete one path across the map to earn it."),
            FellowshipAdventureChestState.IN_PROGRESS => this._(
                "MPE|The way is shut. You need to venture forth with your Fellowship and complete at least one path towards this chest."),
            FellowshipAdventureChestState.COLLECTABLE => this._(
                "MPE|A higher ranking member of your Fellowship can collect the rewards for all of you."),
            _ => this._("MPE|The riches are yours! Now continue your journey towards new challenges."),
        };
    }

    private void OnCollect()
    {
        // Scrolling changes the focus before the button is updated, so a click during the fade can
        // hit a chest that is not collectable.
        if (StateOf(focused) != FellowshipAdventureChestState.COLLECTABLE)
            return;
        // A null list is treated like an empty one: the rewards are collected without a question.
        if (adventure.GetNonContributors() is not { Count: > 0 } missing)
        {
            Collect();
            return;
        }

        var names = string.Join(", ", missing);
        // Keeps the first seven characters of the colour's text, as in #RRGGBB out of #RRGGBBAA.
        // Without font colours, the names stay plain.
        if (settings.GetFontColors() is { Negative: var color })
            names = $"<color={$"{color}"[..7]}>{names}</color>";
        openDialog.Execute(
            DialogConstants.ConfirmationPopup,
            new ConfirmationPopupParam(
                this._("FA|Do you really want to collect the rewards of this stage for your fellowship?"),
                $"{this._("FA|The following members have not yet contributed in this stage and will not receive rewards:")}\n{names}")
            {
                ConfirmText = this._("Proceed"),
                OnConfirm = Collect,
                CancelText = this._("Cancel"),
            });
    }

    private void Collect()
    {
        // Somebody else may have collected the chest while the player was asked to confirm.
        if (adventure.State != FellowshipAdventureState.REWARD_COLLECTABLE)
            return;
        // Blocks further clicks until the next overview update activates the button again.
        collectButton.DeactivateButton();
        // Stored before the command runs, so that OnOverviewUpdated can recognise the result by
        // its higher difficulty, for instance 2 after stage 1 was collected.
        collectedStage = adventure.Difficulty;
        chests[ActiveChest].StartOpenReadyToFinishedTransition();
        collect.Execute();
    }
}
