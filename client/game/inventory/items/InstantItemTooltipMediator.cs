/*
 * Fills the tooltip from an item config when Init runs, using the data providers that Initialize
 * received by injection. Init writes the texts, then turns each pair from BenefitsOf into a
 * resource slot. BenefitsOf picks the calculation by the config's interface, so a new kind of item
 * needs its own case there.
 */
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Army;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Game.Inventory.Items;

/// <summary>A tooltip that describes an item and shows what the player would get for using the item now.</summary>
public sealed class InstantItemTooltipMediator : TooltipContentWithParamMediator<IItemConfig?>
{
    [Wired] private readonly Text instantName = null!, itemRarity = null!, itemDescription = null!;
    [Wired] private readonly Template resourceSlotViewTemplate = null!;
    [Wired] private readonly Node resourceSlotContainer = null!;

    private ISettings settings = null!;
    private IResourceModelDataProvider resources = null!;
    private IResourceSpriteResolver sprites = null!;
    private IUnitConfigDataProvider units = null!;
    private ISquadSizeDataProvider squadSizes = null!;

    public override void Init(IItemConfig? item)
    {
        // Without an item, the texts and the slot container stay as they are.
        if (item is null)
            return;
        if (settings.GetRarityDefinition(item.Rarity) is { } rarity)
        {
            itemRarity.Text = this._("INVENTORY_ITEMS|%s Instant", this._(rarity.TranslationKey));
            itemRarity.Color = rarity.FontColor;
        }

        instantName.Text = item.Name;
        itemDescription.Text = item.Description;
        foreach (var (type, text) in BenefitsOf(item))
        {
            var info = new ResourceInfo(sprites.GetSpriteForResource(type), null, text, settings.GetFontColors()!.Boosted);
            Container.Instantiate<ResourceSlotView>(resourceSlotViewTemplate, resourceSlotContainer).SetResourceInfo(info);
        }

        // Hides the slot area if it has no children, as happens for items without a benefit to
        // show.
        resourceSlotContainer.SetActive(resourceSlotContainer.Children.Count > 0);
    }

    [Inject]
    private void Initialize(
        ISettings gameSettings, IResourceModelDataProvider resourceModel, IResourceSpriteResolver resourceSprites,
        IUnitConfigDataProvider unitConfigs, ISquadSizeDataProvider squads)
    {
        settings = gameSettings;
        resources = resourceModel;
        sprites = resourceSprites;
        units = unitConfigs;
        squadSizes = squads;
    }

    private IEnumerable<(ResourceType Type, string Text)> BenefitsOf(IItemConfig item)
    {
        switch (item)
        {
            // These kinds are listed so that they end in an empty result and not in the default
            // case, which reports an error.
            case IExpansionItemConfig or IEvolveItemConfig or IUnitHealingItemConfig:
                return [];
            case IResourceItemConfig share:
                // Takes the share from each current cap and drops the fraction. With a Factor of
                // 0.25, a cap of 1500 gives 375, while a cap of 3 gives 0.75, which becomes 0 and
                // gets no row. Empty ResourceTypes give no rows.
                return from cap in resources.GetCurrentResourceCaps()
                       let benefit = (int)(cap.Value * share.Factor)
                       where benefit != 0 && share.ResourceTypes.Contains(cap.Type)
                       select (cap.Type, benefit.ToString());
            case ITimeReductionItemConfig time:
                return [(ResourceType.Building.TIME, TimeFormatting.GetStaticTimeDisplay(time.Seconds))];
            case IKnowledgePointItemConfig knowledge:
                return [(ResourceType.KNOWLEDGE_POINTS, knowledge.KnowledgePoints.AsTimesAmount())];
            case IUnitItemConfig troops:
                // Each base name gets its own row with the full number of squads: a squad size of
                // 12 and 5 Squads show 60 for every unit named.
                return troops.UnitConfigIds.Select(id => units.GetUnitConfigByBaseName(id, 1)).Select(unit => (
                    ResourceType.GetResourceTypeForString(unit.BaseName)!,
                    (squadSizes.GetRegularSquadMaxUnits(unit) * troops.Squads).FormattedValue()));
            // An unknown kind is reported, but the tooltip still opens with its texts and no
            // benefits.
            default:
                ErrorTracking.RecordException(
                    "InstantItemNoValidAction", $"Instant Item Config has invalid action for tooltip: {item.Name}");
                return [];
        }
    }
}
