/*
 * Builds the display rows for buildings: costs, requirements, products, set bonuses and benefits,
 * each as an icon, a text and a colour. Most methods turn one value into one row through Nameless
 * or CreateSimpleResourceInfoForResource, with ColorFor marking unmet requirements.
 * CreateResourceInfosForBenefit is the widest entry point: it joins provision amounts, the product
 * list and the bonus rows into one list. The production and bonus providers are Lazy, so they are
 * resolved only when a method that needs them first runs.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Buildings.Production;
using Tessary.Client.Game.Buildings.Sets;
using Tessary.Client.Game.Buildings.Wonders;
using Tessary.Client.Game.City.Streets;

namespace Tessary.Client.Game.Resources.Infos;

public sealed partial class ResourceInfoFactory
{
    public static string GetSpaceString(int width, int length) => $"{width}x{length}";

    public IResourceInfo CreateResourceInfoForConnectionStrategy(ConnectionStrategy strategy) =>
        new ResourceInfo(citySprites.GetConnectionStrategySprite(strategy), null, this._("Yes"), Colors.Dark);

    public IResourceInfo CreateResourceInfoForConstructionTime(ICityEntityConfig config)
    {
        var seconds = config.ConstructionTime;
        // The help effect counts only for configs flagged IsNHChargable; for others the plain time
        // is shown, even while the effect is active.
        var isHelped = config.IsNHChargable && effects.HasEffect(EffectActionName.LIMITED_HELP);
        // The effect's value is a number of seconds to take off, worked out from the base time
        // passed in. With 3600 seconds and a returned value of 900, the row shows 2700 seconds in
        // the boosted colour.
        if (isHelped)
            seconds = (int)MathF.Round(seconds - effects.GetFirstEffectAdditionalValue(EffectActionName.LIMITED_HELP, seconds));
        return Nameless(
            ResourceType.Building.TIME, TimeFormatting.GetRunningTimeDisplay(seconds), isHelped ? Colors.Boosted : Colors.Dark);
    }

    public IResourceInfo CreateResourceInfoForTilesSize(int width, int length, bool spaceAvailable) =>
        Nameless(ResourceType.Building.TILES, GetSpaceString(width, length), ColorFor(spaceAvailable));

    public IResourceInfo CreateResourceInfoForWorkers(int workers, bool isAvailable) =>
        CreateSimpleResourceInfoForResource(ResourceType.Building.WORKER, workers.AsFormattedAmount(), ColorFor(isAvailable));

    public IResourceInfo CreateResourceInfoForChapter(int chapter, bool isAvailable) => new ResourceInfo(
        chapterSprites.GetSmallSpriteForSection(chapter), this._("Chapter"), chapter.AsFormattedAmount(), ColorFor(isAvailable));

    /// <summary>
    /// Shows the number of products as text and hands one row per product to the tooltip. The array
    /// keeps the order and length of the products, with null for a product that has no revenue
    /// resource, so whoever reads the payload has to allow for null.
    /// </summary>
    public IResourceInfo CreateResourceInfoForUnits(IReadOnlyList<IEntityProduct> products)
    {
        var row = new ResourceInfo(sprites.GetUnitsIcon(), null, $"{products.Count}", Colors.Dark);
        var units = products.Select(product =>
            product.RevenueResource is { } unit ? CreateSimpleResourceInfoForResource(unit.Type, "") : null);
        row.SetTooltip(DialogConstants.ResourceInfoTooltip, units.ToArray());
        return row;
    }

    /// <summary>
    /// Rich text has to be on because Progress returns a colour tag, which would otherwise appear
    /// as plain characters.
    /// </summary>
    public IResourceInfo CreateRuneRequirement(IRunesPhase phase) => new ResourceInfo(
        wonderSprites.GetRuneCircleIcon(), this._("Runes"), Progress(phase.NumInsertedRunes, AncientWonderConstants.MAX_RUNES),
        Colors.Dark, useRichText: true);

    public IResourceInfo CreateKnowledgePointsRequirement(IResearchPhase phase) => CreateSimpleResourceInfoForResource(
        ResourceType.KNOWLEDGE_POINTS, Progress(phase.InvestedKnowledgePoints, phase.RequiredKnowledgePoints), useRichText: true);

    /// <summary>
    /// The tooltip is set only if a config is given, that config has an expiring effect and a
    /// tooltip exists for the bonus's effect. The null check on config comes first because the
    /// later conditions use it.
    /// </summary>
    public IResourceInfo CreateResourceInfoFromBonus(IBonus bonus, ICityEntityConfig? config)
    {
        var row = new ResourceInfo(bonus.Icon, bonus.Name, bonus.FormattedValue, Colors.Dark);
        if (config is not null && effectConfigs.GetExpiringEffect(config) is not null
            && effectTooltips.GetEffectConfigTooltip(bonus.EffectConfigId) is { } tooltip)
            row.SetTooltip(DialogConstants.BuildingBonusRowTooltip, new(tooltip, config));
        return row;
    }

    /// <summary>
    /// Products without a revenue resource give no row. With resolveRandomProductions, a random
    /// product is replaced by one row per possible reward, so three chances give three rows; if
    /// there is no chance list, it adds nothing. Without the flag it stays a single ordinary row.
    /// </summary>
    public List<IResourceInfo> CreateResourceInfoListForProducingCityEntity(
        ICityEntityConfig config, bool resolveRandomProductions)
    {
        List<IResourceInfo> rows = [];
        foreach (var product in production.Value.GetCityEntityProducts(config))
        {
            if (product.RevenueResource is not { } revenue)
                continue;
            if (resolveRandomProductions && revenue.Type == ResourceType.RANDOM)
                rows.AddRange(
                    production.Value.GetRandomProductionChances(config)?.Select(CreateResourceInfoFromRewardChance) ?? []);
            else
                rows.Add(ProductRow(product, revenue, config));
        }

        return rows;
    }

    public List<IResourceInfo> CreateResourceInfosForBenefit(ICityEntityConfig config, bool resolveRandomProductions)
    {
        Resource[] amounts =
        [
            new(ResourceType.RANKING_POINTS, config.RankingPoints),
            config.Provisions.GetResource(ResourceType.CULTURE),
            config.Provisions.GetResource(ResourceType.POPULATION),
        ];
        // The list order is the display order: ranking points, culture, population, products,
        // bonuses. Amounts below 1 are dropped, so a building with 0 culture or a negative
        // population gets no row for them.
        return
        [
            .. amounts.Where(amount => amount.Value >= 1)
                .Select(amount => Row(amount).WithProvisionTooltip(amount.Type, provisions)),
            .. CreateResourceInfoListForProducingCityEntity(config, resolveRandomProductions),
            .. bonuses.Value.CreateBonuses(config, false, null).Select(bonus => CreateResourceInfoFromBonus(bonus, config)),
        ];
    }

    /// <summary>
    /// Rows follow the order of the bonuses, and null gives an empty list. Bonuses of type MULTIPLE
    /// add up, while every other type is calculated from baseProduction alone and leaves the
    /// running factor untouched.
    /// </summary>
    public List<IResourceInfo> GetResourceInfoForBuildingSet(
        IEnumerable<ISetBonus>? setBonuses, Resource baseProduction, int adjacencyBonus)
    {
        List<IResourceInfo> rows = [];
        var factor = 0f;
        foreach (var bonus in setBonuses ?? [])
        {
            if (bonus.Type != SetBonusType.MULTIPLE)
            {
                rows.Add(Row(bonus.CalculateBonus(baseProduction)));
                continue;
            }

            // Each row shows the total so far, not its own share: factors 0.25 and 0.5 give rows
            // for 0.25 and 0.75. The bonuses must therefore arrive in ascending order of required
            // neighbours for the totals to make sense.
            factor += bonus.Factor;
            // Only an exact match is highlighted: with an adjacencyBonus of 2, the row that
            // requires 2 is boosted, and those for 1 and 3 stay dark.
            var color = bonus.RequiredAdjacencyCount == adjacencyBonus ? Colors.Boosted : Colors.Dark;
            rows.Add(new ResourceInfo(citySprites.GetBuildingBoostIcon(), "", factor.AsFormattedExtraPercentage(), color));
        }

        return rows;
    }

    /// <summary>
    /// A value of 0 leaves the text empty instead of showing a zero rate. A product with an item
    /// config gets an item row, and the others get the sprite of their revenue type.
    /// </summary>
    private IResourceInfo ProductRow(IEntityProduct product, Resource revenue, ICityEntityConfig config)
    {
        var rate = revenue.Value == 0
            ? ""
            : ProductionHelper.GetShortFormattedProductionValue(revenue.Value, product.ProductionTime, config);
        return production.Value.GetProducedItemConfig(product) is { } item
            ? itemInfos.Create(item, revenue.Value, rate, Colors.Dark)
            : Nameless(revenue.Type, rate, Colors.Dark);
    }

    /// <summary>
    /// The name stays null, so ResourceSlotView has no name to offer as its default tooltip.
    /// </summary>
    private ResourceInfo Nameless(ResourceType icon, string text, Color color) =>
        new(sprites.GetSpriteForResource(icon), null, text, color);

    /// <summary>
    /// Only the current number is coloured, and reaching the needed number exactly counts as met: 3
    /// of 7 gives a 3 in the negative colour, 7 of 7 a dark one. Callers must turn rich text on.
    /// </summary>
    private string Progress(int current, int needed) => $"<color={ColorFor(current >= needed)}>{current}</color>/{needed}";
}
