/*
 * Builds display rows from resources: sprite, name, formatted amount and text colour. Nearly all
 * methods go through Row and end in CreateSimpleResourceInfoForResource, which looks up the sprite
 * and name. The variants differ in how they choose the colour, by stock or by sign, or in how they
 * format the text. The building and reward methods of this class share the same dependencies and
 * the Colors and ColorFor helpers.
 */
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Buildings.Production;
using Tessary.Client.Game.Buildings.Wonders;
using Tessary.Client.Game.City.Streets;
using Tessary.Client.Game.Inventory;
using Tessary.Client.Game.Research;
using Tessary.Client.Game.Resources.Provisions;

namespace Tessary.Client.Game.Resources.Infos;

public sealed partial class ResourceInfoFactory(
    IResourceSpriteResolver sprites,
    IResourceModelDataProvider resources,
    ISettings settings,
    IInstantItemDataProvider instantItems,
    IResourceInfoRewardReceiver rewardReceiver,
    RewardResourceInfoFactory rewardInfos,
    ItemResourceInfoFactory itemInfos,
    IEffectsModelDataProvider effects,
    IEffectConfigModelDataProvider effectConfigs,
    IEffectConfigTooltipModelDataProvider effectTooltips,
    IProvisionResourcesDataProvider provisions,
    ICitySpriteResolver citySprites,
    ITechnologySectionSpriteProvider chapterSprites,
    IAncientWonderSpriteResolver wonderSprites,
    Lazy<IBonusProvider> bonuses,
    Lazy<IProductionDataProvider> production) : IResourceInfoFactory
{
    /// <summary>
    /// Read from the settings on first use and then kept, so a later change of the font colours
    /// does not reach this instance. If the settings have none, a default set is kept instead.
    /// </summary>
    private FontColors Colors => field ??= settings.GetFontColors() ?? new FontColors();

    public IResourceInfo CreateResourceInfoForResource(Resource resource, Color? color = null) => Row(resource, color);

    public List<IResourceInfo> CreateResourceInfoListForResources(IEnumerable<Resource> amounts, Color? color = null) =>
        [.. amounts.Select(resource => Row(resource, color))];

    public IResourceInfo CreateResourceInfoForResourceTypeAndValue(ResourceType type, int value, Color? color = null) =>
        Row(new Resource(type, value), color);

    public IResourceInfo CreateResourceInfoForResourcePercentage(Resource resource, Color? color = null) =>
        CreateSimpleResourceInfoForResource(resource.Type, resource.Value.AsPercentageAmount(), color, amount: resource.Value);

    /// <summary>
    /// Instant items are counted by their own provider, other resources by the resource model.
    /// Owning exactly the needed amount is enough: a stock of 50 meets a cost of 50, while 49 gets
    /// the negative colour.
    /// </summary>
    public IResourceInfo CreateResourceInfoForResourceWithAvailability(
        Resource resource, Color? positiveColor = null, Color? negativeColor = null)
    {
        var stock = resources.IsResourceInResourceSet(resource.Type, ResourceSetId.INSTANT_ITEMS)
            ? instantItems.GetInstantItemAmount(resource.Type)
            : resources.GetResourceByType(resource.Type);
        return Row(resource, ColorFor(stock >= resource.Value, positiveColor, negativeColor));
    }

    public List<IResourceInfo> CreateResourceInfoFromResourceCollectionWithAvailability(
        ResourceCollection amounts, Color? positiveColor = null, Color? negativeColor = null) =>
        [.. amounts.Select(resource => CreateResourceInfoForResourceWithAvailability(resource, positiveColor, negativeColor))];

    /// <summary>
    /// Looks at the amount itself, not at the player's stock: 1 and above is positive, 0 and below
    /// is negative.
    /// </summary>
    public IResourceInfo CreateResourceInfoForResourceWithNegativeHighlighting(
        Resource resource, Color? positiveColor = null, Color? negativeColor = null) =>
        Row(resource, ColorFor(resource.Value >= 1, positiveColor, negativeColor));

    /// <summary>
    /// Only values above 0 get a plus sign, so 0 is shown without one.
    /// </summary>
    public IResourceInfo CreateResourceInfoForBlimpWithResourceTypeAndValue(ResourceType type, int value) =>
        CreateSimpleResourceInfoForResource(
            type, (value > 0 ? "+" : "") + new Resource(type, value).AsFormattedAmount(), amount: value);

    public IResourceInfo CreateBlimpResourceInfoForResourceTypeAndValue(ResourceType type, int value, Color? color = null) =>
        Row(new Resource(type, value), color);

    /// <summary>
    /// A null colour becomes the dark default. The amount is separate from the text and stays 1
    /// unless the caller passes one, as Row does with the resource's value.
    /// </summary>
    public IResourceInfo CreateSimpleResourceInfoForResource(
        ResourceType type, string? text, Color? color = null, bool useRichText = false, int amount = 1) => new ResourceInfo(
        sprites.GetSpriteForResource(type), resources.GetResourceNameForResourceType(type), text, color ?? Colors.Dark,
        useRichText, amount);

    private IResourceInfo Row(Resource resource, Color? color = null) =>
        CreateSimpleResourceInfoForResource(resource.Type, resource.AsFormattedAmount(), color, amount: resource.Value);

    /// <summary>
    /// A colour given by the caller wins over the default of its own case only: if the condition
    /// fails and just a positive colour was passed, the result is still Colors.Negative.
    /// </summary>
    private Color ColorFor(bool isMet, Color? positive = null, Color? negative = null) =>
        isMet ? positive ?? Colors.Dark : negative ?? Colors.Negative;
}
