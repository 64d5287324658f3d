/*
 * Checks the pace of the whole story by playing it, and the costs of technologies by calculation.
 * The playthrough alternates visits of a simulated mayor with jumps of the clock until no quest is
 * left. The other test needs no world: it compares each technology's costs with what the
 * technologies in earlier columns unlock.
 */
using Tessary.World.Features;

namespace Tessary.World.Tests.Playthrough;

public sealed class PlaythroughTests() : WorldTest(StartingWorld.Fresh)
{
    private const int Minute = 60, Hour = 60 * Minute;

    [Theory]
    [InlineData("humans")]
    [InlineData("elves")]
    public async Task Without_diamonds_the_first_chapter_takes_an_hour_and_the_last_is_reached_in_half_a_year_or_so(string race)
    {
        var client = await NewPlayerAsync(race);
        await client.DoAsync(new RequestTutorialServiceComplete());
        var mayor = new Mayor(World, client);
        await mayor.SettleAsync();

        // Thirty visits, two minutes apart, make up the hour.
        for (var minutes = 0; minutes < 60; minutes += 2)
            await StayAsync(2 * Minute);
        Assert.True(mayor.LastChapter > 1, mayor.Quest);

        // The player comes for a moment, two or three times a day.
        for (var visits = 0; visits < 500 && mayor.Quest is not null; visits++)
            await StayAsync(10 * Hour);
        Assert.Equal((Chapter.All.Length, null), (mayor.LastChapter, mayor.Quest));

        async Task StayAsync(int seconds)
        {
            // The mayor acts first and is told how long the coming absence lasts; only then does
            // the time pass. 500 visits at 10 hours each limit the story to about 208 days.
            await mayor.VisitAsync(seconds);
            Pass(seconds);
        }
    }

    [Fact]
    public void No_technology_asks_for_goods_or_coins_that_a_city_cannot_have_by_then()
    {
        var people = People.Both[0];
        foreach (var technology in Technologies.All.Where(each => each.Column > 0))
        {
            Assert.All(
                Good.All.Where(good => technology.Costs.ContainsKey(good.Id)),
                good => Assert.True(IsKnown(Blueprints.Get(people, good.Label)), $"{technology.Key} asks for {good.Id}"));
            // Last relies on the order of the blueprints to find the best town hall that is known
            // by then.
            var hall = Blueprints.All.Last(each => each.People == people && each.Role == Role.TownHall && IsKnown(each));
            Assert.All(
                hall.Capacity, cap => Assert.True(technology.Costs.GetValueOrDefault(cap.Key) <= cap.Value, technology.Key));

            // A building of level 3 is known only if levels 1, 2 and 3 each need no technology or
            // one from an earlier column. The same column is not enough.
            bool IsKnown(Blueprint blueprint) => Enumerable.Range(1, blueprint.Level)
                .Select(level => Technologies.Unlocking(Blueprints.Get(people, blueprint.Design.Key, level)))
                .All(needed => needed is null || needed.Column < technology.Column);
        }
    }
}
