/*
 * Casts knowledge spells until the challenge's milestones are passed, counting reward replies,
 * then lets the challenge end and checks that the medals are gone.
 */
using Tessary.World.Features;

namespace Tessary.World.Tests.Features;

public sealed class ChallengeTests() : WorldTest(StartingWorld.Advanced)
{
    [Fact]
    public async Task Each_milestone_is_rewarded_once_and_the_next_challenge_begins_without_medals()
    {
        var player = await NewPlayerAsync();
        await player.StartupAsync();
        World.Grant(player.Guest.playerId, Spells.Knowledge, 40);
        var (rewards, medals) = (0, 0);

        for (var i = 0; i < 30; i++)
        {
            var reply = await player.DoAsync(new RequestSpellServiceCastSpell(Spells.Knowledge));
            // Rewards are summed over the casts, while medals keeps just the latest stock. A
            // milestone paid twice would push the sum above Milestones.Length.
            rewards += reply.OfType<ResponseChallengeEventServiceGetMilestoneRewards>().Count();
            medals = (await player.StockAsync())[Challenge.Medals];
        }

        Assert.Equal(Challenge.Milestones.Length, rewards);
        Assert.InRange(medals, Challenge.Milestones[^1].Medals, Challenge.Milestones[^1].Medals + 25);
        Pass(10 * 86_400);
        Assert.Equal(0, (await player.StockAsync()).GetValueOrDefault(Challenge.Medals));
    }
}
