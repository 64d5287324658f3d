/*
 * Create chooses a row by the runtime type of the payload, which is the content that
 * ResourceInfoRewardReceiver extracts from a reward. The private helpers build the rows for names,
 * amounts, kits and random rewards. Building and FellowshipXp are public because
 * ResourceInfoFactory also calls them directly, without a reward.
 */
using Tessary.Client.Core.Content.Sprites;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Events;
using Tessary.Client.Game.Events.Merge;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Rewards.Kits;
using Tessary.Client.Game.Social.Portraits;

namespace Tessary.Client.Game.Resources.Infos;

/// <summary>Creates the <see cref="IResourceInfo"/> that shows a reward in a window.</summary>
public sealed class RewardResourceInfoFactory(
    IResourceSpriteResolver resourceSprites,
    IResourceModelDataProvider resources,
    ItemResourceInfoFactory items,
    IBaseSpriteResolver icons,
    IRewardSpriteResolver rewardSprites,
    IPortraitAssetProvider portraits,
    IRewardSelectionKitDataProvider kits,
    IRewardSelectionKitSpriteResolver kitSprites,
    IMergeablesConfigDataProvider mergeables,
    IMergeEventSpriteResolver mergeSprites,
    IFeatureTokenSpriteResolver tokenSprites)
{
    /// <summary>Returns null if the payload, the content of a reward, cannot be shown.</summary>
    public IResourceInfo? Create(object? payload, Color color) => payload switch
    {
        ReceiveGeneratedMergeable { MergeableId: var id } =>
            Named(mergeSprites.GetMergeableSprite(id), mergeables.GetMergeableConfigById(id)?.Name, color),
        IWeightedReward weighted => Random(weighted, color),
        ReceiveFellowshipExperienceReward experience => FellowshipXp(experience.Amount, color),
        ReceiveDailyResourceReward { Resource: var daily, Iterations: var days } =>
            Amount(daily, $"{days}x{resources.GetResourceNameForResourceType(daily.Type)}", color, 1),
        ReceiveBuildingReward building => Building(building.BuildingConfig, building.Amount, color),
        ReceiveItemReward item => items.Create(item.ItemConfig, item.Amount, $"{item.Amount}", color),
        Resource resource => Amount(resource, resources.GetResourceNameForResourceType(resource.Type), color, resource.Value),
        IPortraitConfig portrait => Named(portraits.GetDefaultPortraitRewardIcon(), portrait.GetName(), color),
        ReceiveRewardSelectionKitReward kit => Kit(kits.GetConfig(kit.Id), kit.Amount, color),
        ReceiveFeatureTokenReward { Token: var token } =>
            new ResourceInfo(tokenSprites.GetIconForToken(token), token.TranslatedText, "", color),
        _ => null,
    };

    /// <summary>
    /// A null building still gives a row, with the general building icon and the amount but no
    /// name.
    /// </summary>
    public IResourceInfo Building(ICityEntityConfig? building, int amount, Color color) => new ResourceInfo(
        resourceSprites.GetSpriteForResource(ResourceType.Building.BUILDING), building?.Name, amount.AsFormattedAmount(), color);

    public IResourceInfo FellowshipXp(int amount, Color color) => new ResourceInfo(
        icons.GetUiIcon("ui_icon_fellowship_experience"), this._("Fellowship Experience"), amount.AsFormattedAmount(),
        color, amount: amount);

    /// <summary>
    /// The name doubles as the text, so portraits and mergeables show what they are in the place
    /// where other rows show an amount.
    /// </summary>
    private static ResourceInfo Named(Sprite? sprite, string? name, Color color) => new(sprite, name, name, color);

    /// <summary>
    /// The name and count come from the caller because daily rewards differ from plain resources. A
    /// daily reward of 100 over 5 days shows 100 as text, has "5x" and the resource name as its
    /// name, and a count of 1; a plain resource of 100 has a count of 100.
    /// </summary>
    private ResourceInfo Amount(Resource resource, string name, Color color, int count) =>
        new(resourceSprites.GetSpriteForResource(resource.Type), name, resource.AsFormattedAmount(), color, amount: count);

    /// <summary>
    /// If no config is found for the kit, the row keeps its amount but has neither sprite nor name;
    /// the check also keeps null away from the sprite resolver.
    /// </summary>
    private ResourceInfo Kit(IRewardSelectionKitConfig? kit, int amount, Color color) =>
        new(kit is null ? null : kitSprites.GetSpriteForKit(kit), kit?.Name, $"{amount}", color);

    /// <summary>
    /// The content is not known yet, so the row has no text and passes the possible rewards to a
    /// tooltip.
    /// </summary>
    private ResourceInfo Random(IWeightedReward reward, Color color)
    {
        var row = new ResourceInfo(rewardSprites.GetSpriteForRandomRewardChest(), this._("Random Reward"), null, color);
        // With its own tooltip set, the row does not get the name tooltip that ResourceSlotView
        // would otherwise show.
        row.SetTooltip(DialogConstants.WeightedRewardTooltipWithParams, new(reward.RewardChances, ""));
        return row;
    }
}
