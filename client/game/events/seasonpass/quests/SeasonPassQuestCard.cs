/*
 * Fills a quest card from one quest and turns a tap on the claim button into a collect command.
 * Setup has to run before a tap or a call to GetQuest, because both use the quest that it stores.
 * It can run again on the same card, with another quest or with new progress, so it sets the claim
 * button and the progress bar for both the open and the accomplished state. A tap goes through
 * OnClaim, which subclasses can override, and then to the command.
 */
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Progress;
using Tessary.Client.Game.Hud.FlyingIcons;
using Tessary.Client.Game.Hud.Tooltips;
using Tessary.Client.Game.Quests;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Game.Events.SeasonPass.Quests;

/// <summary>The card of a daily quest. When the player collects the quest, a key flies to the daily chest.</summary>
public class SeasonPassQuestCard : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly Image[] conditionIcons = [];
    [Wired] private readonly Node[] questCompleteIndicators = [];
    [Wired] private readonly Text descriptionText = null!;
    [Wired] private readonly Node progressBarContainer = null!, rewardsContainer = null!;
    [Wired] private readonly ProgressBar progressBar = null!;
    [Wired] private readonly Template rewardRow = null!, flyingIcon = null!;
    [Wired] private readonly ButtonComponent claimButton = null!;
    [Wired] private readonly TextTooltip? hintTooltip;

    [Inject] private readonly IResourceInfoFactory resourceInfos = null!;
    [Inject] private readonly IQuestSpriteResolver questSprites = null!;
    [Inject] private readonly CollectQuestCommand collectQuest = null!;
    [Inject] private readonly UIFlyingBlimpCommand fly = null!;
    [Inject] private readonly ISeasonPassSpritesResolver seasonSprites = null!;

    private IQuest quest = null!;

    public IQuest GetQuest() => quest;

    public virtual void Setup(IQuest quest)
    {
        this.quest = quest;
        var isAccomplished = quest.IsAccomplished;
        claimButton.Node.SetActive(isAccomplished);
        // Overwrites the listener instead of adding one, because Setup can run many times on one
        // card and a tap must collect the quest only once.
        claimButton.OverwriteOnClickListener(OnClaimButtonTap);
        progressBarContainer.SetActive(!isAccomplished);
        var requirements = quest.GetRequirements();
        // Several requirements are only reported. The card still appears and shows the first of
        // them.
        if (requirements.Count > 1)
        {
            ErrorTracking.RecordException(
                "SeasonPassQuestHasTooManyRequirements", "SeasonPass quest has more than one requirement to display.");
        }

        // Binds the first requirement to condition. An empty list ends the setup here, when the
        // claim button and the bar's container have already been switched.
        if (requirements is not [var condition, ..])
        {
            ErrorTracking.RecordException("SeasonPassQuestHasNoProgress", "SeasonPass quest has no progress to display.");
            return;
        }

        hintTooltip?.Node.SetActive(!string.IsNullOrEmpty(condition.Hint));
        hintTooltip?.SetParam(condition.Hint ?? "");
        foreach (var icon in conditionIcons)
            icon.Sprite = questSprites.GetQuestProgressIcon(condition);
        descriptionText.Text = condition.Description ?? "";
        ShowRewards();
        foreach (var indicator in questCompleteIndicators)
            indicator.SetActive(isAccomplished);
        // With a progress of 3 out of 5, the bar runs from 0 to 5 and stands at 3. An accomplished
        // quest needs no values, because its bar is hidden.
        if (!isAccomplished)
        {
            progressBar.MinValue = 0;
            progressBar.MaxValue = condition.MaxProgress;
            progressBar.Value = condition.CurrentProgress;
        }
    }

    public virtual void SetInteractionActive(bool active) => claimButton.SetButtonActive(active);

    /// <summary>Called when the player taps the claim button, just before the quest is collected.</summary>
    protected virtual void OnClaim() => fly.Execute(new UIFlyingBlimpParameter(flyingIcon, claimButton.Node)
    {
        IconSprite = seasonSprites.GetSeasonResourceSprite(ResourceType.SEASON_DAILY_KEYS),
    });

    private void OnClaimButtonTap()
    {
        OnClaim();
        // Disabled before the command runs, so that a second tap cannot collect the same quest
        // while its card is still on the screen.
        SetInteractionActive(false);
        collectQuest.Execute(quest);
    }

    private void ShowRewards()
    {
        // Removes the rows of an earlier Setup, which would otherwise stay beside the new ones.
        // The copy keeps the loop independent of the child list, which changes as rows are
        // destroyed.
        foreach (var row in rewardsContainer.Children.ToArray())
            row.Destroy();
        foreach (var reward in quest.GetRewards())
        {
            // A reward for which the factory returns null gets no row.
            if (resourceInfos.CreateResourceInfoFromReward(reward, Color.White) is { } info)
                Container.Instantiate<ResourceSlotView>(rewardRow, rewardsContainer).SetResourceInfo(info);
        }
    }
}
