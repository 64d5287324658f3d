using Tessary.World.Features;

namespace Tessary.World.Tests.Features;

public sealed class SpellTests() : WorldTest(StartingWorld.Advanced)
{
    [Fact]
    public async Task Casting_a_spell_again_adds_to_the_time_that_is_left()
    {
        var player = await NewPlayerAsync();
        World.Grant(player.Guest.playerId, Spells.Knowledge, 2);

        await player.DoAsync(new RequestSpellServiceCastSpell(Spells.Knowledge));
        await player.DoAsync(new RequestSpellServiceCastSpell(Spells.Knowledge));

        var spell = Array.Find(Spells.All, each => each.Id == Spells.Knowledge)!;
        World.Visit(player.Guest.playerId, turn => Assert.Equal(
            turn.Now + 2 * spell.Seconds, turn.City.Enchantments.Single(each => each.Spell == spell.Id).Ends));
    }
}
