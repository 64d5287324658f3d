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
}
