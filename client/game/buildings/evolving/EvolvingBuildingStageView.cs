/*
 * Fills a card with one stage and drives its two animators. Setup compares the card's stage with
 * the one after the reached stage, and derives the button and the animator states from that. If
 * the card is inactive, Setup just stores the data, and OnEnable calls it again.
 * PlayEvolveItemUsedAnimation and DisableButtonDuringEvolving are for the time after the player
 * has confirmed; OnEvolveAnimationFinished then reports the end through the callback that came
 * with the data.
 */
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Game.Buildings.Tooltips;
using Tessary.Client.Game.City.Views;
using Tessary.Client.Game.Inventory;
using Tessary.Client.Game.Resources.Infos;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Rewards.Tooltips;

namespace Tessary.Client.Game.Buildings.Evolving;

/// <summary>A card that shows one stage of an evolving building.</summary>
public sealed class EvolvingBuildingStageView : Component
{
    /// <summary>How many benefits the card shows. Its tooltip shows all of them.</summary>
    private const int MostBenefits = 3;

    /// <summary>
    /// These names must match the parameters in the animators: EvoState is an integer,
    /// IsEvoPossible a flag, and the other two are triggers.
    /// </summary>
    private const string EvoState = "EvoState", ItemUsed = "ItemUsed", EvoConfirmed = "EvoConfirmed",
        IsEvoPossible = "IsEvoPossible";

    [Wired] private readonly Text stageHeadline = null!;
    [Wired] private readonly Image stageImage = null!, evolveItemImage = null!, evolveItemAnimatedImage = null!;
    [Wired] private readonly ButtonComponent stageEvolveButton = null!;
    [Wired] private readonly Animator stageAnimator = null!, evolveItemAnimator = null!;
    [Wired] private readonly Node evolveItemSection = null!;
    [Wired] private readonly CityEntityItemTooltip tooltip = null!;
    [Wired] private readonly RewardTooltip rewardTooltip = null!;
    [Wired] private readonly ResourceSlotMediator benefits = null!;

    [Inject] private readonly ICityEntityTemplateResolver looks = null!;
    [Inject] private readonly IItemSpriteResolver itemSprites = null!;
    [Inject] private readonly IResourceInfoFactory infos = null!;

    private Action? evolveAnimationFinished;
    /// <summary>
    /// Data that waits for the card to become active. A later Setup replaces it.
    /// </summary>
    private EvolvingBuildingStageViewData? cachedData;

    /// <summary>The values of the animator's parameter <c>EvoState</c>.</summary>
    public enum EvolveStageStatus
    {
        /// <summary>
        /// Setup casts these members to int, so their order decides that the animator gets 0, 1 or
        /// 2.
        /// </summary>
        IS_ALREADY_REACHED,
        CURRENT_EVO,
        EVO_NOT_POSSIBLE,
    }

    public void Setup(EvolvingBuildingStageViewData data)
    {
        // Waits until the card is active, because an animator loses its parameters while it is inactive.
        if (!Node.IsActiveInHierarchy)
        {
            cachedData = data;
            return;
        }

        var stage = data.CityEntityConfig.EvolveStage;
        // With stage 2 reached, `next` is 3: cards 1 and 2 count as reached, card 3 is the current
        // evolution if the player has the item, and card 4 is not possible yet.
        var next = data.ReachedStageNumber + 1;
        var isNext = stage == next;
        var hasItem = data.IsEvolveItemAvailable;
        stageHeadline.Text = data.StageHeadline;
        evolveAnimationFinished = data.EvolveAnimationFinished;
        stageImage.Sprite = looks.GetStaticImageForCityEntity(data.CityEntityConfig);
        evolveItemImage.Sprite = evolveItemAnimatedImage.Sprite =
            data.InventoryItemConfig is { } item ? itemSprites.GetBigSpriteForItemConfig(item) : null;
        // Without the item, the next stage can still show its button, but the button is inactive.
        stageEvolveButton.Node.SetActive(isNext && data.ShouldShowButton);
        // Replaces the listener instead of adding one, because Setup can run again on the same
        // card and an old listener would still use the earlier data.
        stageEvolveButton.OverwriteOnClickListener(() => data.EvolveButtonClicked?.Invoke(this));
        stageEvolveButton.SetButtonActive(isNext && hasItem);
        evolveItemAnimator.SetInt(EvoState, (int)(
            stage < next ? EvolveStageStatus.IS_ALREADY_REACHED
            : isNext && hasItem ? EvolveStageStatus.CURRENT_EVO
            : EvolveStageStatus.EVO_NOT_POSSIBLE));
        stageAnimator.SetBool(IsEvoPossible, isNext && hasItem);
        benefits.UpdateResourceSlots(
            [.. infos.CreateResourceInfosForBenefit(data.CityEntityConfig, resolveRandomProductions: false).Take(MostBenefits)],
            shouldHideIfNoneActive: false);
        tooltip.SetParam(data.CityEntityConfig);
        if (data.InventoryItemConfig is not null)
            rewardTooltip.SetReward(new ReceiveItemReward(data.InventoryItemConfig));
        evolveItemSection.SetActive(stage > 1);
    }

    public void PlayEvolveItemUsedAnimation()
    {
        stageAnimator.SetTrigger(EvoConfirmed);
        evolveItemAnimator.SetTrigger(ItemUsed);
    }

    public void DisableButtonDuringEvolving() => stageEvolveButton.DeactivateButton();

    /// <summary>
    /// Does nothing until Setup has stored a callback.
    /// </summary>
    [Callable]
    public void OnEvolveAnimationFinished() => evolveAnimationFinished?.Invoke();

    protected override void OnEnable()
    {
        if (cachedData is { } data)
            Setup(data);
        cachedData = null;
    }

    protected override void OnDisable() => cachedData = null;
}
