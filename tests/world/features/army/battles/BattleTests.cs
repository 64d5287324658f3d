using Tessary.World.Features;

namespace Tessary.World.Tests.Features;

public sealed class BattleTests() : WorldTest(StartingWorld.Advanced)
{
    [Fact]
    public async Task The_map_says_how_hard_a_province_is_for_this_city()
    {
        var player = await NewPlayerAsync();
        World.Visit(player.Guest.playerId, turn =>
        {
            var city = turn.City;
            List<BattleSquad> army =
            [
                .. Units.Of(city.People).Where(unit => unit.Home == Units.OwnHome)
                    .Select(unit => new BattleSquad(unit, Recruits.SquadSizeOf(city, unit))),
            ];
            for (var distance = 1; distance <= 8; distance++)
            {
                var difficulty = Encounters.DifficultyOf(city, 0, -distance);
                var enemies = Encounters.EnemiesOf(new Province(0, -distance, []), Province.Encounters / 2);
                Assert.Equal(Math.Min(distance, 5), difficulty);
                Assert.All(Enumerable.Range(0, 20), seed =>
                    Assert.Equal(difficulty < 5, Battle.Fight(army, enemies, new Random(seed)).IsWon));
            }
        });
    }

    [Fact]
    public void No_kind_of_troops_is_the_right_answer_to_every_band_and_one_of_each_never_is()
    {
        Unit[] kinds = [.. Units.Of(People.Both[0]).Where(unit => unit.Home == Units.OwnHome)];
        var best = Enumerable.Range(0, kinds.Length).Select(lot =>
        {
            var answer = kinds.MaxBy(kind => Left(lot, [.. Enumerable.Repeat(kind, Warfare.MaxSquads)]))!;
            Assert.True(Left(lot, kinds) < Left(lot, [.. Enumerable.Repeat(answer, Warfare.MaxSquads)]), $"{lot}: {answer.Name}");
            return answer;
        });

        Assert.True(best.Distinct().Count() > 2);

        // How much of the army is left on average.
        static double Left(int lot, Unit[] army) => Enumerable.Range(0, 20).Average(seed => Battle
            .Fight(
                army.Select(unit => new BattleSquad(unit, 600 / unit.Weight)), Outlaws.Band(lot, Warfare.MaxSquads, 1, 400),
                new Random(seed))
            .Fighters.Where(fighter => fighter.IsPlayers).Sum(fighter => fighter.HitPoints));
    }
}
