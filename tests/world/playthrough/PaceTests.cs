/*
 * Plays a simulated newcomer through a first evening in steps of 20 seconds and measures how long
 * nothing useful is left to do. Stay alternates one step of the player with Pass, so that the
 * world's clock moves between decisions, and the theory asserts on the stretch that it returns.
 * With hasPlans, the same player comes back for seven short stays before the chapter is checked.
 */
namespace Tessary.World.Tests.Playthrough;

public sealed class PaceTests() : WorldTest(StartingWorld.Fresh)
{
    /// <summary>
    /// Evening counts minutes; the other three are in seconds.
    /// </summary>
    private const int Minute = 60, Hour = 60 * Minute, Tutorial = 8 * Minute, Evening = 120;

    protected override TimeSpan PauseBetweenEvents => TimeSpan.FromMinutes(1);

    protected override int IntroductionsADay => 2;

    [Theory]
    [InlineData("humans", false)]
    [InlineData("elves", false)]
    [InlineData("humans", true)]
    [InlineData("elves", true)]
    public async Task The_first_evening_has_no_empty_stretch_and_who_plays_well_soon_sees_the_third_chapter(
        string race, bool hasPlans)
    {
        var client = await NewPlayerAsync(race);
        await client.DoAsync(new RequestTutorialServiceComplete());
        var player = new Newcomer(World, client.Guest.playerId, hasPlans);
        player.Settle();
        Pass(Tutorial);

        var (longest, when) = Stay(player, Evening, 9 * Hour);
        Assert.True(longest <= 10, $"{longest} minutes of nothing but collecting from minute {when} on, with {player.Asked}");
        // The pauses of 9, 6, 6, 9, 6, 6 and 9 hours add up to 51 hours.
        for (var visit = 0; hasPlans && visit < 7; visit++)
        {
            Pass(visit % 3 == 0 ? 9 * Hour : 6 * Hour);
            Stay(player, 15, 6 * Hour);
        }

        Assert.True(!hasPlans || player.Chapter >= 3, player.Asked);
    }

    /// <summary>Returns the longest time without anything useful to do, and when it began, both in minutes.</summary>
    private (int Longest, int When) Stay(Newcomer player, int minutes, int secondsAway)
    {
        var (empty, longest) = (0, (Longest: 0, When: 0));
        for (var minute = 0; minute < minutes; minute++)
        {
            var isEmpty = true;
            for (var second = 0; second < Minute; second += 20)
            {
                // One deed in three steps makes the minute count as filled. The first argument is
                // the time left in the stay, from 7200 down to 20 seconds in an evening.
                isEmpty &= player.Step((minutes - minute) * Minute - second, secondsAway) != Act.Deed;
                Pass(20);
            }

            empty = isEmpty ? empty + 1 : 0;
            // If minutes 4, 5 and 6 are empty, minute 6 yields (3, 4). A later stretch of equal
            // length does not replace the first.
            if (empty > longest.Longest)
                longest = (empty, minute - empty + 1);
        }

        return longest;
    }
}
