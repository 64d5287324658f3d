/*
 * Changes a player's city, fellowship and portraits on the server while the client cannot hear of
 * it, and checks that the client catches up. Either the sockets are dropped before the changes, or
 * the world is killed after them and revived. The client must first reach the new state while
 * still running, and must then show it again after a restart.
 */
using Tessary.Api.Services;
using Tessary.Client.Game.Army;
using Tessary.Client.Game.Fellowships;
using Tessary.Client.Game.Social.Players;
using Tessary.Client.Game.Social.Portraits;
using Tessary.Client.Tests.Game;
using Tessary.World;
using Tessary.World.Features;

namespace Tessary.Client.Tests.Core.Communication;

/// <summary>Others go on while a player's line to the world is down, or the world dies with what it has yet to tell.</summary>
public sealed class MissedNewsTests
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_client_that_is_back_knows_what_others_have_changed(bool isWorldKilled)
    {
        using var mayor = new Mayor(StartingWorld.Advanced, keepsWorld: isWorldKilled);
        var (client, player) = (mayor.Client, mayor.Get<IOwnPlayerModelDataProvider>().Id);
        client.World.Visit(
            player, turn => Membership.Enter(turn, turn.Player, turn.Players.Fellowships.First(each => each.Members.Count > 4)));
        // Joining has to reach the client first; otherwise the final false could be the value from
        // before and prove nothing.
        client.RunUntil(() => mayor.Get<IOwnGuildDataProvider>().IsInGuild);
        mayor.CloseGreetings();
        var (before, portraits) = (Troops(), Portraits());

        // Dropped before the visits, so that their responses find no open line.
        if (!isWorldKilled)
            client.World.DropSockets();
        // Both visits add units, 30 and 12, hence the 42 below. Only the first finds a fellowship
        // to leave; the second returns early, so the portrait is given once and the count rises by
        // 1.
        Array.ForEach([30, 12], number => client.World.Visit(player, turn =>
        {
            turn.City.Stock.Add(Units.Of(turn.City).First().BaseName, number);
            if (turn.Players.FindFellowship(turn.Player.Fellowship) is not { } fellowship)
                return;
            Membership.Leave(turn, turn.Player, fellowship);
            turn.Responses.Add(new ResponseGuildServiceDisbandGuild { ResponseData = true });
            turn.Give(Reward.Portrait("champion"));
        }));
        if (isWorldKilled)
        {
            // Killed only after both visits, so the revived world has to know the changes from
            // what was kept.
            client.KillWorld();
            client.ReviveWorld();
        }

        // Waits without a restart, so this step passes only if the running client learns the
        // changes by itself.
        client.RunUntil(() => Known() == (before + 42, portraits + 1, false));
        client.Restart();
        client.RunUntil(GameStateId.City);
        Assert.Equal((before + 42, portraits + 1, false), Known());

        (int, int, bool) Known() => (Troops(), Portraits(), mayor.Get<IOwnGuildDataProvider>().IsInGuild);
        int Troops() => mayor.Get<IArmyModelDataProvider>().GetSquadIterator().Sum(squad => squad.UnitsNum);
        int Portraits() => mayor.Get<IPortraitDataProvider>().GetAllAvailablePortraitsForUser().Count;
    }
}
