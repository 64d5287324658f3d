/*
 * Checks that mana decays by a tenth for each morning that passed, even when several are caught up
 * at once.
 */
using Tessary.World.Features;

namespace Tessary.World.Tests.Features;

public sealed class ManaTests() : WorldTest(StartingWorld.Advanced)
{
    [Fact]
    public async Task A_tenth_of_the_mana_is_gone_each_morning_however_seldom_the_player_looks()
    {
        var player = await NewPlayerAsync();
        var start = await player.StartupAsync();
        Assert.Equal(800, (await player.StockAsync())["mana"]);

        // Two mornings pass unseen: the first after decayTimer seconds, the second a day later, so
        // 800 becomes 720 and then 648.
        Pass(start.decayTimer + 86_400);

        Assert.Equal(648, (await player.StockAsync())["mana"]);
        Assert.Equal(648, (await player.StockAsync())["mana"]);

        // The strongest potion keeps all mana, but does not add any.
        World.Visit(player.Guest.playerId, turn => turn.City.Kettle.Potions.Add(
            new Potion(1, "tide", 0.2, 2 * 86_400, true, turn.Now + 2 * 86_400)));
        // With the potion at work this third morning takes nothing, so 648 stays.
        Pass(86_400);
        Assert.Equal(648, (await player.StockAsync())["mana"]);
    }
}
