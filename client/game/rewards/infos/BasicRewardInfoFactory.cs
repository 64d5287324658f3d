/*
 * Turns rewards into the infos that views show. The factory is itself the receiver:
 * ConvertToRewardInfos applies each reward on it, the reward calls back the method for its type,
 * and that method adds its infos to a shared list. The tooltip of the current reward waits in a
 * field, where Named picks it up. Because this state is shared and cleared at the end, conversions
 * on one factory must run one after another, never one inside another.
 */
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Army;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Events;
using Tessary.Client.Game.Events.Shuffle;
using Tessary.Client.Game.Inventory.Spells;
using Tessary.Client.Game.Research;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Social.Portraits;
using Tessary.Client.Game.Spire.Cauldron;

namespace Tessary.Client.Game.Rewards.Infos;

/// <summary>The paths of pictures for some kinds of rewards.</summary>
public static class RewardIcon
{
    public const string
        EXPANSION = "ui/rewards/ui_reward_map_expansion",
        CLUSTERSIZE = "ui/rewards/ui_reward_clustersize",
        SCOUTING = "ui/rewards/ui_reward_scout",
        TOURNAMENT = "ui/rewards/ui_reward_tournament";
}

/// <summary>
/// Decides how rewards are shown. Some types of rewards are not shown, and each resource of a bundle is shown separately.
/// </summary>
public interface IBasicRewardInfoFactory
{
    /// <summary>There can be more or fewer results than rewards.</summary>
    IRewardInfo[] ConvertToRewardInfos(IEnumerable<IReward> rewards);

    /// <summary>Returns only the first result if the reward gives several, and null if the reward is not shown.</summary>
    IRewardInfo? ConvertToRewardInfo(IReward? reward);

    /// <summary>
    /// Like <see cref="ConvertToRewardInfo"/>, but returns the picture of a gift with the text "Random Reward" instead of null.
    /// </summary>
    IRewardInfo ConvertToRewardInfoOrGift(IReward? reward);
}

/// <summary>
/// The usual way to show rewards. For screens that show some rewards differently, subclasses override methods such as
/// <see cref="GetItemInfo"/>.
/// </summary>
public class BasicRewardInfoFactory(RewardSources sources) : RewardReceiver, IBasicRewardInfoFactory
{
    private const string FOCUSMARKER_PORTRAITS = "focusmarker_portraits", FocusmarkerBundle = "focus_marker";

    /// <summary>
    /// Results of the conversion in progress; empty between conversions.
    /// </summary>
    private readonly List<IRewardInfo> infos = [];
    /// <summary>
    /// The building infos that are also in the results, kept here so that further levels can be
    /// merged into them.
    /// </summary>
    private readonly List<AccumulatedBuildingReward> buildings = [];
    /// <summary>
    /// The receiving methods often get only a part of the reward, such as its resource, so the
    /// tooltip is passed to them through this field.
    /// </summary>
    private ITooltipConfig? tooltip;

    protected RewardPictures Pictures => sources.Pictures;

    protected IResourceModelDataProvider Resources => sources.Resources;

    public IRewardInfo[] ConvertToRewardInfos(IEnumerable<IReward> rewards)
    {
        try
        {
            foreach (var reward in rewards)
            {
                // Must come before ApplyOn, which creates the infos that use the tooltip.
                tooltip = sources.Tooltips.GetRewardTooltipConfig(reward);
                reward.ApplyOn(this);
            }

            // Copies the results into a new array before the finally block empties the list.
            return [.. infos];
        }
        finally
        {
            // Also runs when a reward throws, so that a failed conversion leaves nothing behind
            // for the next one.
            infos.Clear();
            buildings.Clear();
        }
    }

    /// <summary>
    /// A null reward and a reward that adds no info both give null.
    /// </summary>
    public IRewardInfo? ConvertToRewardInfo(IReward? reward) =>
        reward is null ? null : ConvertToRewardInfos([reward]).FirstOrDefault();

    public IRewardInfo ConvertToRewardInfoOrGift(IReward? reward) => ConvertToRewardInfo(reward)
        ?? Named(Pictures.Base.GetUiIcon("ui_icon_random_reward_gift"), this._("Random Reward"));

    public override void ReceiveDailyResource(ReceiveDailyResourceReward reward) => Add(GetDailyResourceInfo(reward));

    public override void ReceiveItem(ReceiveItemReward reward) => Add(GetItemInfo(reward));

    public override void ReceiveResource(Resource resource) => Add(GetResourceInfo(resource));

    public override void ReceiveBuilding(ReceiveBuildingReward reward)
    {
        // A reward without a building config is left out without an error.
        if (reward.BuildingConfig is { } config)
            Add(GetBuildingRewardInfo(reward, config));
    }

    public override void AddExpansion() => Add(Fixed(RewardIcon.EXPANSION, this._("City Expansion")));

    /// <summary>
    /// A negative number stands for no expansions left; 3 asks for three more provinces. The icon
    /// type is set explicitly, because a picture of at most 128 by 128 would otherwise count as a
    /// small resource.
    /// </summary>
    public override void AddExpansionNeeded(int neededProvincesAmount) => Add(
        Fixed(
            RewardIcon.EXPANSION,
            neededProvincesAmount < 0
                ? this._("Congratulation! You have gained all available Province Expansions.")
                : this._(
                    "You need to complete %s more Province(s) to get the next Expansion for your city.",
                    neededProvincesAmount)) with
        { IconType = RewardViewIconType.Standard });

    /// <summary>
    /// Takes the maximum as already raised and works back to the old size: a maximum of 30 after an
    /// increase of 6 shows 24 and 30. The second text also gives the info its arrow header.
    /// </summary>
    public override void UpgradeClusterSizeBy(int sizeIncrease) => Add(
        Fixed(RewardIcon.CLUSTERSIZE, this._("Squad Size Upgrade")) with
        {
            UpperText = (sources.Army.MaxSquadSize - sizeIncrease).AsFormattedAmount(),
            SecondUpperText = sources.Army.MaxSquadSize.AsFormattedAmount(),
            Amount = sizeIncrease,
        });

    public override void UnlockBuildingLevel(ICityEntityConfig building)
    {
        // Accept does more than test: it adds the level to the info of the same building. Exists
        // stops at the first match, so a level is added to one info at most.
        if (buildings.Exists(known => known.Accept(building)))
            return;
        var info = new AccumulatedBuildingReward(
            building, sources.Tooltips.GetBuildingRewardTooltipData(building), Pictures.Buildings,
            Pictures.Resources.GetSpriteForResource(ResourceType.Building.LEVEL));
        // The same object goes into both lists. Levels 2 and 3 of one building thus give one
        // result, which shows "2-3" and keeps the place of the first.
        buildings.Add(info);
        Add(info);
    }

    public override void UnlockSpell(ISpell spell) => Add(Named(Pictures.Spells.GetSpriteForSpell(spell), spell.Name));

    public override void UnlockUnit(IUnitConfig unit) => Add(Named(Pictures.Units.GetSpriteForUnit(unit), unit.Name));

    public override void UnlockResource(ResourceType resourceType)
    {
        // A resource without a configuration or a name is not shown, and no error is reported.
        if (sources.ResourceConfigs.GetResourceConfiguration(resourceType)?.Name is not { } name)
            return;
        var isShard = Resources.IsResourceInResourceSet(resourceType, ResourceSetId.ANCIENT_WONDER_SHARDS);
        Add(Named(
            Pictures.Resources.GetSpriteForResource(resourceType), isShard ? this._("AW|Rune Shards: %s", name) : name));
    }

    public override void UnlockPortrait(IPortraitConfig portrait) => Add(GetPortraitRewardInfo(portrait));

    /// <summary>
    /// Only the kind of the hidden reward matters: a portrait gets its own marker, anything else
    /// the fallback picture. The text stays empty, so the info itself doesn't name the reward.
    /// </summary>
    public override void UnlockObscuredReward(IReward rewardToObscure) => Add(Named(
        rewardToObscure is UnlockPortraitReward
            ? Pictures.Assets.GetUISprite(FOCUSMARKER_PORTRAITS, FocusmarkerBundle)
            : Pictures.Base.GetFallbackSprite(),
        "") with
    { IconType = RewardViewIconType.Standard });

    public override void UnlockGoodBoost(string technologyId)
    {
        // Shows nothing if the technology is unknown or boosts no good.
        if (sources.TechTree.GetTechnologyWithId(technologyId) is not { BoostedGood: { } good } technology)
            return;
        Add(Named(
            Pictures.TechTree.GetTechnologyIcon(technology),
            this._("%s Production Boost", sources.ResourceConfigs.GetResourceConfiguration(good)?.Name ?? "")));
    }

    public override void UnlockTournaments() => Add(Fixed(RewardIcon.TOURNAMENT, this._("TOURNAMENTS|Tournaments")));

    /// <summary>
    /// The amount is the change in costs, so it is negative when they fall: from 100 to 80 gives
    /// -20.
    /// </summary>
    public override void ImproveScoutCostPercentage(int oldCosts, int newCosts) =>
        Add(Fixed(RewardIcon.SCOUTING, this._("Scouting Costs decrease")) with { Amount = newCosts - oldCosts });

    /// <summary>
    /// Old and new boost fill the two upper texts, which leads to the arrow header. The cast drops
    /// the fraction of the difference, so 2.5 becomes 2.
    /// </summary>
    public override void ReceiveResourceBoost(ResourceType resource, float oldValue, float newValue) => Add(
        Named(Pictures.Resources.GetSpriteForResource(resource), this._("Your production boost has increased!")) with
        {
            UpperText = "+" + oldValue.AsFormattedBoostPercentage(),
            SecondUpperText = "+" + newValue.AsFormattedBoostPercentage(),
            Amount = (int)(newValue - oldValue),
        });

    public override void ReceiveEpisodicReward(IEpisodicReward reward)
    {
        if (reward.Reward is { } current)
        {
            // Applies the actual reward on this same receiver, so its infos join the current
            // results under the tooltip of the episodic reward. Calling ConvertToRewardInfos here
            // would clear those results.
            current.ApplyOn(this);
            return;
        }

        // Without an actual reward the error is all that happens, and the reward is left out.
        ErrorTracking.RecordException(
            "EpisodicRewardsMissing", $"The actual reward for id {reward.Id} is not (yet) available");
    }

    public override void UnlockPortalProduction(ResourceType resourceType) => Add(
        Named(Pictures.Resources.GetSpriteForResource(resourceType), "") with { IconType = RewardViewIconType.Standard });

    public override void ReceiveShuffleEventSpecialReward(ShuffleEventSpecialPackageType packageType) => Add(Named(
        Pictures.ShuffleEvent.GetSpriteForSpecialPackageType(packageType),
        sources.ResourceConfigs.GetResourceConfiguration(packageType.ResourceType)?.Name));

    public override void ReceiveFeatureTokenReward(FeatureToken token)
    {
        // An unknown token is reported but still shown, like the others, with its text and an icon
        // or the fallback picture.
        if (token.TokenType == FeatureToken.FeatureTokenType.Unknown)
        {
            ErrorTracking.RecordException(
                "FeatureTokenRewardInfoMissing",
                $"Cannot handle feature token of subtype ${token.TokenType}. Showing fallback");
        }

        Add(Named(Pictures.FeatureTokens.GetIconForToken(token) ?? Pictures.Base.GetFallbackSprite(), token.TranslatedText));
    }

    public override void ReceiveFellowshipXpReward(int amount)
    {
        var icon = Pictures.Base.GetUiIcon("ui_icon_fellowship_experience");
        // A missing icon is reported, yet the info is still added, so the player sees the text and
        // the amount without a picture.
        if (icon is null)
        {
            ErrorTracking.RecordException(
                "FellowshipXpIconNotFoundDuringXpReward",
                "While giving out fellowship xp rewards, the XP icon was not found.");
        }

        Add(FellowshipXp(icon, amount));
    }

    /// <summary>
    /// The chapter plays no part in how the kit is shown.
    /// </summary>
    public override void ReceiveRewardSelectionKitReward(int chapter, string id, int amount) =>
        Add(GetRewardSelectionKitInfo(id, amount));

    public override void UnlockFeatureWithTech(ITechTreeTechnology technology) =>
        Add(Named(Pictures.TechTree.GetTechnologyIcon(technology), technology.TechTreeTechnologyConfig.Name));

    /// <summary>
    /// Adds no info, so such a reward is missing from the results, while the other rewards of the
    /// same call are still converted.
    /// </summary>
    public override void ReceiveGeneratedMergeable(string mergeableId, int amount) => ErrorTracking.RecordException(
        "MergeableRewardToResourceInfoFailed", "It is not intended to get a resource info for ReceiveGeneratedMergeable.");

    /// <summary>
    /// The only reward that this class marks as boosted.
    /// </summary>
    public override void UnlockPotionEffectReward(IPotionEffect potionEffect) =>
        Add(Named(Pictures.Cauldron.GetPotionEffectIcon(potionEffect.IconId), potionEffect.Name) with { HasBoost = true });

    public override void UnlockDonationReductionReward(double reductionAmount) => Add(
        Named(Pictures.Cauldron.GetCauldronIcon(), this._("CAULDRON|Donation Costs")) with
        {
            UpperText = reductionAmount.AsPercentage(),
        });

    public override void ReceiveResearchKpVideoAdReward(int kpAmount) => Add(
        Named(Pictures.VideoAds.GetResearchKpRewardIcon(),
            this._("Research")) with
        { UpperText = kpAmount.AsTimesFormattedAmount() });

    /// <summary>
    /// Both numbers, the iterations and the amount for each, go into the lower text, and the upper
    /// text stays empty.
    /// </summary>
    protected virtual BasicRewardInfo GetDailyResourceInfo(ReceiveDailyResourceReward reward) => Named(
        Pictures.Resources.GetSpriteForResource(reward.Resource.Type),
        reward.Iterations.AsAmountTimes() + reward.Resource.AsFormattedAmount());

    protected virtual BasicRewardInfo GetItemInfo(ReceiveItemReward reward) =>
        Counted(Pictures.Items.GetBigSpriteForItemConfig(reward.ItemConfig), reward.ItemConfig.Name, reward.Amount);

    /// <summary>
    /// The amount takes the place of a name in the lower text and is also stored as a number for
    /// views that format it themselves.
    /// </summary>
    protected virtual BasicRewardInfo GetResourceInfo(Resource resource) => Named(
        Pictures.Resources.GetSpriteForResource(resource.Type), resource.AsTimesFormattedAmount()) with
    {
        Amount = resource.Value,
    };

    protected virtual BasicRewardInfo GetBuildingRewardInfo(ReceiveBuildingReward reward, ICityEntityConfig config) =>
        Counted(Pictures.Buildings.GetStaticImageForCityEntity(config), config.Name, reward.Amount);

    /// <summary>
    /// Setting the icon type keeps a small portrait from being treated as a small resource.
    /// </summary>
    protected virtual BasicRewardInfo GetPortraitRewardInfo(IPortraitConfig portrait) =>
        Named(Pictures.Portraits.GetPlayerPortrait(portrait.Id), portrait.GetName()) with
        {
            IconType = RewardViewIconType.Standard,
        };

    /// <summary>
    /// An unknown id is reported but still shown, with the fallback picture and the id in place of
    /// the name.
    /// </summary>
    protected virtual BasicRewardInfo GetRewardSelectionKitInfo(string id, int amount)
    {
        var config = sources.Kits.GetConfig(id);
        if (config is null)
        {
            ErrorTracking.RecordException(
                "RSKConfigNotFound", $"Could not find reward selection kit config for '{id}'");
        }

        return Named(
            config is null ? Pictures.Base.GetFallbackSprite() : Pictures.Kits.GetSpriteForKit(config), config?.Name ?? id) with
        {
            UpperText = amount.AsTimesFormattedAmount(),
            Amount = amount,
        };
    }

    /// <summary>
    /// Sets the receiver to the fellowship, since an info otherwise counts as a reward for the
    /// player.
    /// </summary>
    protected BasicRewardInfo FellowshipXp(Sprite? icon, int amount) =>
        Named(icon, this._("FELLOWSHIPPROGRESS|Fellowship Experience")) with
        {
            UpperText = amount.AsTimesFormattedAmount(),
            ReceiverType = RewardViewReceiverType.Fellowship,
        };

    /// <summary>
    /// The common start of the infos built here; callers change the copy with "with". A null name
    /// becomes an empty text, and the tooltip is that of the reward being converted.
    /// </summary>
    protected BasicRewardInfo Named(Sprite? icon, string? name) =>
        new() { Icon = icon, LowerText = name ?? "", RewardTooltipConfig = tooltip };

    /// <summary>
    /// The only way into the results, for subclasses too, because the list is private.
    /// </summary>
    protected void Add(IRewardInfo info) => infos.Add(info);

    private BasicRewardInfo Fixed(string icon, string text) => Named(Pictures.Base.GetSpriteWithErrorTracking(icon), text);

    /// <summary>
    /// Shows a number only from 2 upwards: an amount of 1 leaves the upper text empty, but Amount
    /// still holds the 1.
    /// </summary>
    private BasicRewardInfo Counted(Sprite? icon, string name, int amount) =>
        Named(icon, name) with { UpperText = amount < 2 ? "" : amount.AsAmountTimes(), Amount = amount };
}
