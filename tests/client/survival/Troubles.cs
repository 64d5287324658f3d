/*
 * Makes the trouble of a survival run. A call of Happen rolls the given chance once, and the roll
 * picks at most one trouble: a fault in the traffic with the game, an act on the world or one on
 * the client. Faults and held replies are kept in two lists, since a held reply may be let go
 * midway while the other faults stay until End releases them. Each trouble leaves a line in the
 * diary. Changes to the player's stock or fellowship pass through Visit, which drops them when the
 * world is dead or the tutorial runs.
 */
using Tessary.Client.Core.Accounts;
using Tessary.Client.Game.Social.Players;
using Tessary.Client.Game.Tutorial;
using Tessary.World.Faults;
using Tessary.World.Features;
using Tessary.World.Game;

namespace Tessary.Client.Tests.Survival;

/// <summary>
/// Drops, delays, repeats and refuses replies, cuts the push channel, logs in anew, lets days pass, and makes the player rich, or
/// poor behind the client's back, so that the world's rules refuse what the client allows. All as chance has it.
/// </summary>
internal sealed class Troubles(TestClient client, Random chance, List<string> diary)
{
    private const string Game = "/game/json";

    private readonly List<Fault> faults = [], holds = [];

    /// <summary>
    /// Growing rich and growing poor both go through this list. Units and wonder shards are not in
    /// it, so GrowRich adds them and nothing here takes them away.
    /// </summary>
    private static readonly string[] Riches =
    [
        Resources.Money, Resources.Supplies, Resources.Premium, Resources.Knowledge, Resources.Catalyst, Resources.Fragments,
        Resources.Orcs, Wonders.BrokenShards, Resources.Mana, Brewing.WitchPoints, Studying.Diplomas, SpireRewards.Joker,
        .. Good.All.Select(good => good.Id),
        .. GuestPeople.All.SelectMany(people => people.Goods), EventChest.Currency, EventChest.Charges,
        .. AdventurePlace.Items, .. TileTool.All.Select(tool => tool.Id),
    ];

    private FaultSwitches Switches => client.World.Faults;

    public void Happen()
    {
        // Rolls from 60 to 199, seven in ten, match no case and bring no trouble, and neither does
        // a roll whose guard fails.
        switch (chance.Next(200))
        {
            case < 4:
                Add("lose a request", Switches.DropRequest(Game));
                break;
            case < 8:
                Add("lose a reply", Switches.DropReply(Game));
                break;
            case < 12:
                holds.Add(Switches.Hold(Game));
                diary.Add("hold a reply back");
                break;
            case < 15:
                Add("repeat a reply", Switches.Repeat(Game));
                break;
            case < 17:
                Add("fail", Switches.Refuse(Game, 500));
                break;
            // The oldest hold goes first. With none held, rolls 17 to 24 do nothing.
            case < 25 when holds.Count > 0:
                diary.Add("let a reply go");
                holds[0].Release();
                holds.RemoveAt(0);
                break;
            case 25 or 26:
                diary.Add("drop the sockets");
                client.World.DropSockets();
                break;
            case > 26 and < 31:
                // Spreads the waits evenly over the powers of ten, from 0.1 to just under 100
                // hours: a draw of 0.5 gives 10 to the power of 0.5, about 3.2 hours.
                var hours = Math.Pow(10, chance.NextDouble() * 3 - 1);
                diary.Add($"let {hours:0.0} hours pass");
                client.Host.Skip(TimeSpan.FromHours(hours));
                break;
            case > 30 and < 33:
                GrowRich();
                break;
            case > 32 and < 35:
                diary.Add("grow poor unheard");
                // The push channel is cut before the stock shrinks, so that it does not carry the
                // loss to the client.
                client.World.DropSockets();
                // Takes three quarters, rounded down: of 10 pieces 7 go and 3 stay, and a single
                // piece stays.
                Visit(turn => Array.ForEach(Riches, each => turn.City.Stock.Add(each, -turn.City.Stock[each] * 3L / 4)));
                break;
            case 35:
                Join();
                break;
            // Must stand above the case that kills the world: so 37 and 38 revive a dead world and
            // kill only a living one. With 23 rolls in 200, a dead world comes back after about
            // nine calls on average.
            case > 36 and < 60 when client.IsWorldDead:
                Revive();
                break;
            case 37 or 38 when client.KeepsWorld:
                diary.Add("kill the world");
                client.KillWorld();
                break;
            case 36 when client.Get<IMarketModelDataProvider>().IsLoggedIntoWorld():
                diary.Add("log in anew");
                client.Get<RelogCommand>().Execute();
                break;
        }
    }

    /// <summary>Much can only be done by the rich.</summary>
    public void Prepare(Outing outing)
    {
        if (outing.Habits.Length > 0)
            GrowRich();
        if (outing.Beforehand is { } act)
            Visit(act);
    }

    /// <summary>Much is only for those who are in a fellowship.</summary>
    public void Join()
    {
        diary.Add("join a fellowship");
        Visit(turn =>
        {
            // Zero stands for no fellowship, so a member stays where he is. First throws if no
            // fellowship has more than four members.
            if (turn.Player.Fellowship == 0)
                Membership.Enter(
                    turn, turn.Player, turn.Players.Fellowships.First(each => each.Members.Count > 4), Fellowship.Archmage);
        });
    }

    public void End()
    {
        if (client.IsWorldDead)
            Revive();
        if (faults.Count + holds.Count > 0)
            diary.Add("all trouble ends");
        // Holds are faults too, so one loop frees both. The lists are emptied afterwards, and a
        // second call finds nothing to release.
        foreach (var fault in faults.Concat(holds))
            fault.Release();
        faults.Clear();
        holds.Clear();
    }

    private void Revive()
    {
        diary.Add("revive the world");
        client.ReviveWorld();
    }

    private void GrowRich()
    {
        diary.Add("grow rich");
        Visit(turn =>
        {
            // Adds 0 to 1999 to what is there. The draws are made inside the visit, so a visit
            // that is dropped uses up none of the chance.
            Array.ForEach(Riches, each => turn.City.Stock.Add(each, chance.Next(2000)));
            Array.ForEach(Units.Of(turn.City.People), unit => turn.City.Stock.Add(unit.BaseName, chance.Next(2000)));
            Array.ForEach(
                WonderDesigns.Of(turn.City.People),
                wonder => turn.City.Stock.Add(WonderDesigns.ShardsOf(wonder), chance.Next(20)));
        });
    }

    /// <summary>In the tutorial nothing of the world reaches the client.</summary>
    private void Visit(Action<Turn> act)
    {
        // Returns silently when the world cannot be visited, though the caller's diary line
        // already stands.
        if (!client.IsWorldDead && !client.Get<ITutorialModelDataProvider>().IsTutorialCurrentlyActive)
            client.World.Visit(client.Get<IOwnPlayerModelDataProvider>().Id, act);
    }

    private void Add(string what, Fault fault)
    {
        diary.Add(what);
        faults.Add(fault);
    }
}
