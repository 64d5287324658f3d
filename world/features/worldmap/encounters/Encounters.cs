namespace Tessary.World.Features;

/// <summary>
/// The encounters in a province: their enemies, their costs and their rewards. Enemies and costs grow with the distance from the
/// city.
/// </summary>
internal static class Encounters
{
    // The limits between the five difficulties: the enemies' strength, as a fraction of the strongest army that the city can
    // send.
    private static readonly double[] Strengths = [0.15, 0.35, 0.6, 0.9];

    /// <summary>How strong a province's enemies are for this city, from 1 (very easy) to 5.</summary>
    public static int DifficultyOf(City city, int column, int row)
    {
        if (Territory.Distance(column, row) <= 1)
            return 1;
        var theirs = EnemiesOf(new Province(column, row, []), Province.Encounters / 2)
            .Sum(squad => (double)squad.Size * squad.Unit.HitPoints);
        var ours = (double)Warfare.MaxSquads * Research.SquadSizeOf(city) * Units.HitPointsPerWeight;
        return 1 + Strengths.Count(strength => theirs > strength * ours);
    }

    public static Province Get(City city, int column, int row, int encounter)
    {
        var province = Find(city, column, row);
        if (encounter is < 0 or >= Province.Encounters)
            throw new RefusalException("No such encounter", "There is nothing like that in this province.");
        return province.SolvedEncounters.Contains(encounter)
            ? throw new RefusalException("All clear", "Nobody stands in your way there any more.")
            : province;
    }

    public static Province Find(City city, int column, int row) =>
        city.Provinces.Find(province => (province.Column, province.Row) == (column, row))
        ?? throw new RefusalException("Unknown land", "Your scouts have not explored that province yet.");

    /// <summary>The price for clearing an encounter without a battle.</summary>
    public static Amounts CostsOf(Province province, int encounter)
    {
        var distance = Territory.Distance(province.Column, province.Row);
        var best = Math.Clamp((distance + 1) / 2, 1, 3);
        var costs = new Amounts { [Resources.Supplies] = 40 * distance * distance + 12 * encounter * distance };
        for (var quality = Math.Max(1, best - 1); quality <= best; quality++)
        {
            var good = Good.Of(
                quality, distance == 1 ? 1 : Territory.Lot(province.Column, province.Row, encounter + 10 * quality) % 3 + 1);
            costs[good.Id] = (3 + encounter / 2) * distance * (distance + 1) / 2;
        }

        return costs;
    }

    public static List<BattleSquad> EnemiesOf(Province province, int encounter)
    {
        var distance = Territory.Distance(province.Column, province.Row);
        var level = Math.Clamp((distance + 1) / 3 + 1, 1, 3);
        var count = Math.Clamp(1 + (distance + encounter / 3) / 2, 1, 5);
        return [.. Outlaws.Band(
            Territory.Lot(province.Column, province.Row, 31 * encounter), count, level, SquadSizeOf(province, encounter))];
    }

    public static int SquadSizeOf(Province province, int encounter)
    {
        var distance = Territory.Distance(province.Column, province.Row);
        return 4 + 4 * distance * distance + encounter * distance;
    }

    /// <summary>Marks an encounter as cleared, and gives the player its rewards.</summary>
    public static UnlockEncounterResultVO Solve(Turn turn, Province province, int encounter)
    {
        var city = turn.City;
        var boostsBefore = Boosts.Of(city).ToList();
        var solved = province with { SolvedEncounters = [.. province.SolvedEncounters, encounter] };

        // Moves a cleared province to the end, because tournaments number the provinces in the order in which they were cleared.
        var place = city.Provinces.IndexOf(province);
        city.Provinces.RemoveAt(place);
        city.Provinces.Insert(solved.IsCleared ? city.Provinces.Count : place, solved);
        var result = new UnlockEncounterResultVO
        {
            r = province.Column,
            q = province.Row,
            encounterNumber = encounter,
            encounterRewards = turn.Give(RewardsOf(province)),
            provinceRewards = solved.IsCleared ? Complete(turn, province) : [],
            premiumCosts = Enumerable.Range(0, Province.Encounters).Except(solved.SolvedEncounters)
                .ToDictionary(other => other, other => PremiumFor(city, CostsOf(solved, other))),
        };
        result.provincesNeeded = ProvincesToNextExpansion(city);
        result.encounterRewards.AddRange(
            from boost in Boosts.Of(city)
            let before = boostsBefore.Find(old => old.Resource == boost.Resource && old.Category == boost.Category).Percent
            where boost.Category == "relics" && boost.Percent > before
            select new ModifierRewardVO
            {
                type = "relic_boost_modifier",
                subType = boost.Resource,
                amount = 1,
                oldValue = 1 + before / 100.0,
                newValue = 1 + boost.Percent / 100.0,
            });
        city.Did(new Solved($"province {province.Column},{province.Row}"));
        return result;
    }

    public static IEnumerable<Reward> RewardsOf(Province province) =>
        [Reward.Of(Territory.GoodOf(province.Column, province.Row).Relic, 1)];

    public static EncounterVO Describe(City city, int number, Amounts costs, int squadSize, List<BattleSquad> enemies)
    {
        var record = Resources.Record(costs);
        if (PremiumFor(city, costs) is > 0 and var premium)
            record.resources[Resources.Premium] = premium;
        return new EncounterVO
        {
            number = number,
            costs = record,
            enemyWaves =
            [
                new BattleEnemyWaveVO
                {
                    waveIndex = 1,
                    squadSize = squadSize,
                    army = enemies.ConvertAll(squad => new UnitSquadVO { unitTypeId = squad.Unit.Id, size = squad.Size }),
                },
            ],
        };
    }

    /// <summary>The price in diamonds for the resources that the city lacks to pay these costs.</summary>
    public static int PremiumFor(City city, Amounts costs) => Prices.OfMissing(city.Stock.MissingFor(costs));

    /// <summary>
    /// How many city expansions the player gets in total for this number of cleared provinces. Later expansions take more and
    /// more provinces.
    /// </summary>
    public static int ExpansionsFor(int cleared) => cleared < 2 ? cleared : 2 + (int)Math.Floor(Math.Sqrt(2 * (cleared - 2)));

    public static int ProvincesToNextExpansion(City city)
    {
        var next = city.ProvincesCleared + 1;
        while (ExpansionsFor(next) == ExpansionsFor(city.ProvincesCleared))
            next++;
        return next - city.ProvincesCleared;
    }

    private static List<RewardVO> Complete(Turn turn, Province province)
    {
        var distance = Territory.Distance(province.Column, province.Row);
        var rewards = turn.Give(Reward.Of(Resources.Money, 500 * distance * distance), Reward.Of(Resources.Knowledge, 1));
        var had = ExpansionsFor(turn.City.ProvincesCleared++);
        rewards.Add(ExpansionsFor(turn.City.ProvincesCleared) > had
            ? new RewardVO { type = "expansionUnlocked", amount = 1 }
            : new RewardVO { type = "provincesNeeded", amount = ProvincesToNextExpansion(turn.City) });
        return rewards;
    }
}
