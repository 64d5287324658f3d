/*
 * Supplies the tooltips of the challenge overview: a tooltip class carries a parameter, and a
 * content mediator fills the window from it in Init. For milestones, ChallengeEventMilestoneView
 * picks the window by reward type, and three mediators extend a shared base that writes the
 * required medals. The building and portrait mediators check the reward type again and record an
 * error if it does not fit. For slots, one mediator adds a row for each suitable product, or a
 * single row for a spell.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Tooltips;
using Tessary.Client.Game.Inventory.Spells;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Rewards.Infos;

namespace Tessary.Client.Game.Events.Challenges;

/// <summary>
/// Carries the milestone for its effort and reward type, and the RewardInfo for icon, text and
/// amount, so the mediators need not convert the reward again.
/// </summary>
public sealed record ChallengeEventMilestoneTooltipParameter(ChallengeEventMilestone Milestone, IRewardInfo RewardInfo);

/// <summary>
/// The tooltip with a milestone's reward. Buildings, portraits and other rewards each have a different tooltip window.
/// </summary>
public sealed class ChallengeEventMilestoneTooltip : BaseTooltipWithParam<ChallengeEventMilestoneTooltipParameter>;

public sealed class ChallengeEventSlotTooltip()
    : BaseTooltipWithParam<ChallengeEventSlot>(DialogConstants.ChallengeEventSlotTooltip);

public abstract class ChallengeEventMilestoneTooltipContentMediator
    : TooltipContentWithParamMediator<ChallengeEventMilestoneTooltipParameter>
{
    [Wired] private readonly Text requiredMedals = null!;

    /// <summary>
    /// The subclasses call this first, so the medals are shown even when their check of the reward
    /// fails.
    /// </summary>
    public override void Init(ChallengeEventMilestoneTooltipParameter parameter) =>
        requiredMedals.Text = $"{parameter.Milestone.EffortNeeded}";

    /// <summary>
    /// A null reward leaves the type name blank in the message.
    /// </summary>
    protected static void RecordWrongReward(string error, IReward? reward, Type expected) =>
        ErrorTracking.RecordException(error, $"Unable to cast type {reward?.GetType().Name} to {expected.Name}");
}

public sealed class ChallengeEventMilestoneBuildingTooltipContentMediator : ChallengeEventMilestoneTooltipContentMediator
{
    [Wired] private readonly CityEntityItemTooltipView building = null!;

    public override void Init(ChallengeEventMilestoneTooltipParameter parameter)
    {
        base.Init(parameter);
        // The pattern asks for both the type and a BuildingConfig, so a building reward without a
        // config also takes the error path.
        if (parameter.Milestone.Reward is ReceiveBuildingReward { BuildingConfig: { } config })
            building.Init(config);
        else
            RecordWrongReward("UnableToCastToReceiveBuildingReward", parameter.Milestone.Reward, typeof(ReceiveBuildingReward));
    }
}

public sealed class ChallengeEventMilestoneItemTooltipContentMediator : ChallengeEventMilestoneTooltipContentMediator
{
    [Wired] private readonly Image icon = null!;
    [Wired] private readonly Text description = null!, count = null!;

    /// <summary>
    /// Needs no check of the reward type, since it reads only what IRewardInfo offers for whatever
    /// reward; this window is the default for rewards with no window of their own.
    /// </summary>
    public override void Init(ChallengeEventMilestoneTooltipParameter parameter)
    {
        base.Init(parameter);
        var info = parameter.RewardInfo;
        icon.Sprite = info.GetIcon();
        description.Text = info.GetLowerText();
        count.Text = $"{info.GetAmount()}";
    }
}

public sealed class ChallengeEventMilestonePortraitTooltipContentMediator : ChallengeEventMilestoneTooltipContentMediator
{
    [Wired] private readonly Image portrait = null!;

    public override void Init(ChallengeEventMilestoneTooltipParameter parameter)
    {
        base.Init(parameter);
        // The reward type serves only as a check here; the picture comes from RewardInfo.
        if (parameter.Milestone.Reward is UnlockPortraitReward)
            portrait.Sprite = parameter.RewardInfo.GetIcon();
        else
            RecordWrongReward("UnableToCastToReceivePortraitReward", parameter.Milestone.Reward, typeof(UnlockPortraitReward));
    }
}

/// <summary>Shows which products the player can make, or which spell the player can use, to earn medals.</summary>
public sealed class ChallengeEventSlotTooltipContentMediator : TooltipContentWithParamMediator<ChallengeEventSlot>
{
    [Wired] private readonly Text headline = null!;
    [Wired] private readonly Node rows = null!;
    [Wired] private readonly Template rowTemplate = null!;

    [Inject] private readonly ISpellsModelDataProvider spells = null!;
    [Inject] private readonly ISpellSpriteResolver spellSprites = null!;
    [Inject] private readonly IResourceSpriteResolver resourceSprites = null!;
    [Inject] private readonly ICityEntityConfigsModelDataProvider buildings = null!;

    public override void Init(ChallengeEventSlot slot)
    {
        headline.Text = slot.Title;
        // A slot that is not Produce is looked up as a spell by its SubType. If no spell is found,
        // only the headline is set.
        if (slot.TypeId != ChallengeEventSlotTypeId.Produce)
        {
            if (spells.GetSpellById(slot.SubType) is { } spell)
                AddRow(spellSprites.GetSpriteForSpell(spell), spell.Name, slot.Medals, true);
            return;
        }

        // Lists only the premium workshops of the elves. All other workshops, of elves and humans, make the same products.
        var names = (slot.BaseNames ?? []).Where(name => name.Contains("Elves") && name.Contains("Premium_Workshop"));
        // The index counts the filtered names and gives every second row a dark background,
        // beginning with the first. A building that yields no row still uses up its index.
        foreach (var (index, name) in names.Index())
        {
            var products = buildings.GetCityEntityConfigForEntityBaseName(name)?.Production?.Products;
            // SubType counts from 1 and the list from 0, so "2" picks the second product. SubType
            // must be a whole number here, as int.Parse throws on other text. An unknown building,
            // an option beyond the list or a product without RevenueResource adds no row.
            if (products?.ElementAtOrDefault(int.Parse(slot.SubType) - 1) is { RevenueResource: { } revenue } product)
                AddRow(resourceSprites.GetSpriteForResource(revenue.Type), product.Name, slot.Medals, index % 2 == 0);
        }
    }

    private void AddRow(Sprite? sprite, string description, int medals, bool isDark)
    {
        var row = Container.Instantiate<ChallengeEventSlotTooltipRow>(rowTemplate, rows);
        row.SetRow(sprite, description, medals);
        row.SetDarkBackgroundActive(isDark);
    }
}

public sealed class ChallengeEventSlotTooltipRow : Component
{
    [Wired] private readonly Image productionImage = null!;
    [Wired] private readonly Text productionName = null!, medalCount = null!;
    [Wired] private readonly Node darkBackground = null!;

    public void SetRow(Sprite? sprite, string description, int medals)
    {
        productionImage.Sprite = sprite;
        productionName.Text = description;
        medalCount.Text = $"{medals}";
    }

    public void SetDarkBackgroundActive(bool isActive) => darkBackground.SetActive(isActive);
}
