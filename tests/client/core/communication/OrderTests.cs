/*
 * Runs a whole client against a test world, loses one request on the way and checks which wish
 * survives a restart. Each test arms the loss before it executes a command, because the drop must
 * already wait when the request leaves. After Restart, the player has to reach the city again
 * before IsFavourite can be read.
 */
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Buildings.Wonders;
using Tessary.Client.Tests.Game;
using Tessary.World;

namespace Tessary.Client.Tests.Core.Communication;

/// <summary>What the player wished last is what holds, whichever request gets lost.</summary>
public sealed class OrderTests : IDisposable
{
    private const string Request = "AncientWonderService.setFavourite";

    private readonly Mayor mayor = new(StartingWorld.Advanced);

    public OrderTests() => mayor.CloseGreetings();

    /// <summary>
    /// Looked up at each use, so that after a restart it comes from the entities loaded then.
    /// </summary>
    private ICityEntity Wonder => mayor.Entities.First(entity => entity.Type == CityEntityType.ANCIENT_WONDER);

    private bool IsFavourite =>
        mayor.Get<IAncientWondersDataProvider>().GetPhase(Wonder.CityEntityConfig.BaseEntityName)!.IsFavourite;

    public void Dispose() => mayor.Dispose();

    [Theory]
    [InlineData(0)]
    [InlineData(0.4)]
    public void An_older_wish_that_was_lost_does_not_win(double secondsBetween)
    {
        mayor.Faults.DropRequest(Request);
        mayor.Get<SetFavouriteAncientWonderCommand>().Execute(Wonder.CityEntityConfig);
        mayor.Client.Host.RunFor(secondsBetween);
        mayor.Get<RemoveFavouritedAncientWonderCommand>().Execute(Wonder.CityEntityConfig);

        // Two commands were given, so waiting for a third sighting leaves time for something to be
        // sent again.
        mayor.Client.RunUntil(() => mayor.Faults.Seen(Request) >= 3);
        mayor.Client.Restart();
        mayor.Player.Reach(GameStateId.City);
        Assert.False(IsFavourite);
    }

    [Fact]
    public void What_was_lost_is_sent_again_before_the_program_ends()
    {
        mayor.Faults.DropRequest(Request);
        mayor.Get<SetFavouriteAncientWonderCommand>().Execute(Wonder.CityEntityConfig);
        // The loss must have happened before the restart; otherwise nothing would need sending
        // again.
        mayor.Client.RunUntil(() => mayor.Faults.Seen(Request) == 1);
        mayor.Client.Host.RunFor(0.2);

        mayor.Client.Restart();

        mayor.Player.Reach(GameStateId.City);
        Assert.True(IsFavourite);
    }
}
