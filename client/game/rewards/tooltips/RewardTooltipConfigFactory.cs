/*
 * Chooses a tooltip dialog and its payload for a reward. GetRewardTooltipConfig passes this
 * factory to the reward's ApplyOn, and the reward calls back the receiver method for its kind.
 * That method stores a config in returnData, mostly through Explain, and GetRewardTooltipConfig
 * then returns it. The field is shared state, so a factory handles one reward at a time. A reward
 * whose callbacks store nothing yields null. Buildings go through GetBuildingRewardTooltipData,
 * which callers can also use directly because it leaves the field alone.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Army;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Evolving;
using Tessary.Client.Game.Buildings.Sets;
using Tessary.Client.Game.Events;
using Tessary.Client.Game.Events.Shuffle;
using Tessary.Client.Game.Hud.Tooltips;
using Tessary.Client.Game.Inventory;
using Tessary.Client.Game.Inventory.Spells;
using Tessary.Client.Game.Research;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Rewards.Kits;
using Tessary.Client.Game.Social.Portraits;

namespace Tessary.Client.Game.Rewards.Tooltips;

public interface IRewardTooltipConfigFactory
{
    /// <summary>
    /// Returns null if the reward has no tooltip. For a bundle of resources, returns the tooltip of the last resource.
    /// </summary>
    ITooltipConfig? GetRewardTooltipConfig(IReward reward);

    /// <summary>
    /// Gives a config even for a null building; the config then has a null payload.
    /// </summary>
    ITooltipConfig GetBuildingRewardTooltipData(ICityEntityConfig? cityEntityConfig);
}

public class RewardTooltipConfigFactory(
    ISetBuildingsDataProvider setBuildings, IPetBuildingsDataProvider petBuildings, IResourceConfigurationModel resourceConfigs,
    IPortraitAssetProvider portraits) : RewardReceiver, IRewardTooltipConfigFactory
{
    /// <summary>
    /// Carries the result from a receiver callback back to GetRewardTooltipConfig; a later callback
    /// overwrites an earlier one.
    /// </summary>
    private ITooltipConfig? returnData;

    public ITooltipConfig? GetRewardTooltipConfig(IReward reward)
    {
        // Without this reset, a reward that stores nothing would get the tooltip of the previous
        // reward.
        returnData = null;
        reward.ApplyOn(this);
        return returnData;
    }

    public ITooltipConfig GetBuildingRewardTooltipData(ICityEntityConfig? cityEntityConfig)
    {
        // This dialog serves ordinary buildings and null. The set check comes first, so a building
        // that is both a set building and a pet building gets the set tooltip.
        DialogBase tooltip = DialogConstants.EventDailyPriceBuildingTooltip;
        if (cityEntityConfig is not null && setBuildings.IsSetBuilding(cityEntityConfig))
            tooltip = DialogConstants.EventDailyPriceSetTooltip;
        else if (cityEntityConfig is not null && petBuildings.IsPetBuilding(cityEntityConfig))
            tooltip = DialogConstants.PetBuildingTooltip;
        return new TooltipConfig<ICityEntityConfig?>(cityEntityConfig, tooltip);
    }

    public override void ReceiveDailyResource(ReceiveDailyResourceReward reward) =>
        Explain(reward, DialogConstants.DailyRewardTextTooltip);

    /// <summary>
    /// The explicit type argument makes the payload type IItemConfig, whatever the declared type of
    /// the property is.
    /// </summary>
    public override void ReceiveItem(ReceiveItemReward reward) =>
        Explain<IItemConfig>(reward.ItemConfig, DialogConstants.EventDailyPriceInstantsTooltip);

    public override void ReceiveResource(Resource resource) => Explain(resource, DialogConstants.ResourceTooltip);

    public override void ReceiveBuilding(ReceiveBuildingReward reward) =>
        returnData = GetBuildingRewardTooltipData(reward.BuildingConfig);

    public override void AddExpansion() => Explain(
        this._("City Expansion"),
        this._("With all this knowledge we can now safely expand our city. "
            + "You can find a new City Expansion in the Buildings menu."));

    public override void UpgradeClusterSizeBy(int sizeIncrease) => Explain(
        this._("Squad Size Upgrade"),
        this._("Allows you to fight with bigger armies which will make fights easier."));

    public override void UnlockBuildingLevel(ICityEntityConfig building) =>
        returnData = GetBuildingRewardTooltipData(building);

    public override void UnlockSpell(ISpell spell) => Explain(spell, DialogConstants.SpellTooltip);

    public override void UnlockUnit(IUnitConfig unit) => Explain(unit, DialogConstants.UnitInfoTooltip);

    /// <summary>
    /// A resource type without a configuration stores nothing and so has no tooltip.
    /// </summary>
    public override void UnlockResource(ResourceType resourceType)
    {
        if (resourceConfigs.GetResourceConfiguration(resourceType) is { } config)
            Explain(config.Name, config.Description);
    }

    public override void UnlockPortrait(IPortraitConfig portrait) => Explain(
        new PortraitTooltipParam(portrait, portraits.GetPlayerPortrait(portrait.Id)), DialogConstants.PortraitTooltip);

    /// <summary>
    /// Looks only at the kind of the hidden reward and doesn't apply it, so the text doesn't reveal
    /// which portrait it is. Other kinds store nothing.
    /// </summary>
    public override void UnlockObscuredReward(IReward rewardToObscure)
    {
        if (rewardToObscure is UnlockPortraitReward)
        {
            Explain(
                this._("PORTRAITS|Portrait"),
                this._("PORTRAITS|Once unlocked you can select this portrait in your profile."));
        }
    }

    public override void UnlockGoodBoost(string technologyId) => Explain(
        this._("Production Boost"),
        this._("With this technology, you can increase the Good's production boost by collecting Relics in Provinces "
            + "across the World Map."));

    public override void ImproveScoutCostPercentage(int oldCosts, int newCosts) => Explain(
        this._("Scouting"),
        this._("Reduces your Scouting Costs significantly. "
            + "Lower Scouting Costs decrease Negotiation Costs and enemy army sizes."));

    public override void ReceiveWeightedReward(IWeightedReward reward) => Explain(
        new SimpleWeightedRewardTooltip.Parameter(reward.RewardChances, ""), DialogConstants.WeightedRewardTooltip);

    /// <summary>
    /// Applies the inner reward to this same receiver, so the callback for that reward stores the
    /// tooltip. With no inner reward, nothing is stored.
    /// </summary>
    public override void ReceiveEpisodicReward(IEpisodicReward reward) => reward.Reward?.ApplyOn(this);

    public override void ReceiveShuffleEventSpecialReward(ShuffleEventSpecialPackageType packageType) =>
        Explain(packageType, DialogConstants.ShuffleEventSpecialPackageTooltip);

    /// <summary>
    /// Only season pass and royal pass tokens store a tooltip here. The first shows plain text, the
    /// second a title with a text below it.
    /// </summary>
    public override void ReceiveFeatureTokenReward(FeatureToken token)
    {
        if (token.TokenType == FeatureToken.FeatureTokenType.SeasonPass)
            Explain(this._("SEASON_PASS|Get the Season Pass to unlock special prizes!"), DialogConstants.TextTooltip);
        else if (token.TokenType == FeatureToken.FeatureTokenType.RoyalPass)
            Explain(token.TranslatedText, this._("ROYAL_PASS|Unlocks a new set of rewards for the duration of this event."));
    }

    public override void ReceiveFellowshipXpReward(int amount) => Explain(amount, DialogConstants.FellowshipExperienceTooltip);

    public override void ReceiveRewardSelectionKitReward(int chapter, string id, int amount) =>
        Explain(new RewardSelectionKitParam(chapter, id, amount), DialogConstants.RewardSelectionKitTooltip);

    public override void UnlockFeatureWithTech(ITechTreeTechnology technology) =>
        Explain(technology.TechTreeTechnologyConfig.Name, technology.TechTreeTechnologyConfig.Description);

    /// <summary>
    /// Derived factories store their result through this method, because returnData is private. T
    /// follows the argument's declared type unless the caller names it.
    /// </summary>
    protected void Explain<T>(T payload, DialogBase tooltip) => returnData = new TooltipConfig<T>(payload, tooltip);

    /// <summary>
    /// Null texts are replaced, so the dialog's parameters never hold null.
    /// </summary>
    private void Explain(string? title, string? body) =>
        Explain(new TextWithTitleTooltipParams(title ?? "", body ?? ""), DialogConstants.TextWithTitleTooltip);
}
