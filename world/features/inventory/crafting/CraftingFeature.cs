using Tessary.World.Content;

namespace Tessary.World.Features;

internal sealed class CraftingFeature : Feature
{
    public const string Chest = "crafting_chest";

    private const int FragmentEffect = 200, PaybackEffect = 201;

    private static readonly Pool ChestPool = Pool.OfChest(
        Chest, (40, Reward.Item("INS_TR_AMT_3", 2)), (25, Reward.Of(Resources.Catalyst, 2)), (10, Reward.Item("INS_RF_CN_2", 2)),
        (10, Reward.Of(Crafting.RefreshTicket, 1)), (10, Reward.Building("Culture3")), (5, Reward.Item("INS_EX_1")));

    public override IEnumerable<StaticTables.Table> Tables =>
    [
        StaticTables.Of("effects.EffectConfigs", (EffectConfigVO[])
        [
            OfAcademy(FragmentEffect, "craft_spell_fragments_bonus", level => Crafting.FragmentFactors[level - 1]),
            OfAcademy(PaybackEffect, "crafting_payback_bonus", level => Math.Max(0, level - 2)),
        ]),
    ];

    public override IEnumerable<Resource> AddedResources =>
    [
        Resources.Plain(Crafting.Payback, "Craftsmanship", "Every finished piece fills the chest a little more.", "crafting"),
        Resources.Plain(Crafting.RefreshTicket, "Fresh Ideas", "Brings new recipes to your academy.", "crafting"),
    ];

    public override IEnumerable<Pool> AddedPools => [ChestPool];

    public static CraftVO Describe(Turn turn)
    {
        var city = turn.City;
        var bench = city.Workbench;
        return new CraftVO
        {
            craftingSlots = [.. bench.Offer.Select(Recipe.Get).Select(recipe => new CraftingSlotVO
            {
                recipeId = recipe.Id,
                state = StateOf(city, recipe.Id),
                craftingTime = recipe.Hours * 3600,
                rarity = recipe.Rarity,
                rewards = [recipe.Reward.Record(city), Reward.Of(Crafting.Payback, recipe.Payback).Record(city)],
                costs = Resources.Record(recipe.Costs),
            })],
            recipesRefreshTimer = (int)Math.Max(0, bench.RefreshDue - city.Now),
            activeRecipe = new ActiveRecipeVO
            {
                recipeId = bench.Active,
                remainingTime = bench.Active == 0 ? 0 : Crafting.Remaining(city),
            },
            progress = new ProgressVO
            {
                currentValue = city.Stock[Crafting.Payback],
                rewards = [.. ChestPool.Chances.Select(each => Chance(each.Percent, each.Reward.Record<RewardChanceVO>(city)))],
            },
        };
    }

    public override void Found(City city, StartingWorld start, Random chance)
    {
        city.Workbench = new Workbench();
        if (start != StartingWorld.Advanced)
            return;
        city.Stock.Add(Resources.Fragments, 600);
        city.Stock.Add(Resources.Catalyst, 6);
        city.Stock.Add(Crafting.Payback, 96);
        city.Stock.Add(Crafting.RefreshTicket, 1);
    }

    public override void CatchUp(Turn turn) => Crafting.CatchUp(turn);

    public override bool UseOn(Turn turn, InstantItem item, TargetVO target)
    {
        if (target is not CraftingTargetVO || item.SecondsSaved == 0 || Crafting.Remaining(turn.City) == 0)
            return false;
        Crafting.Reduce(turn.City, item.SecondsSaved);
        return true;
    }

    public override void StartUp(Turn turn, StartupVO data) => data.craftingSettings = new CraftingSettingsVO
    {
        refreshCost = Crafting.RefreshPrice,
        progressChestCost = Crafting.ChestCost,
        shardsPerPremium = 10,
    };

    public override IEnumerable<EffectVO> Effects(Turn turn) =>
        turn.City.Find(Role.Academy) is { Finished: { } academy, IsConnected: true } site
        ? (Crafting.PaybackBonus(turn.City) > 0 ? (int[])[FragmentEffect, PaybackEffect] : [FragmentEffect]).Select(
            effect => new EffectVO
            {
                confId = effect,
                ownerId = $"{site.Id}",
                owner = academy.Design.BaseName,
                level = academy.Level,
                permanent = true,
            })
        : [];

    public override IEnumerable<ServerResponse> Totals(Turn turn) => Crafting.IsOpen(turn.City)
        ? [new ResponseCraftServiceGetCraftingData { ResponseData = Describe(turn) }]
        : [];

    private static string StateOf(City city, int recipe) =>
        city.Workbench.Collected.Contains(recipe) ? "collected"
        : city.Workbench.Active != recipe ? "available"
        : Crafting.Remaining(city) > 0 ? "active"
        : "ready";

    private static EffectConfigVO OfAcademy(int id, string action, Func<int, double> value) => new()
    {
        effectId = id,
        action = action,
        modifier = "factor",
        origins = [.. People.Both.Select(people => Blueprints.Get(people, "MagicAcademy").Design.BaseName)],
        targets = [],
        values = Enumerable.Range(1, Crafting.FragmentFactors.Length).ToDictionary(level => level, value),
    };

    private static RewardChanceVO Chance(int percent, RewardChanceVO record)
    {
        record.percentage = percent;
        return record;
    }
}
