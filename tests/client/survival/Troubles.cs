using Tessary.Client.Core.Api.Records;
using Tessary.World.Faults;

namespace Tessary.Client.Tests.Survival;

/// <summary>Drops, delays, repeats and refuses replies, cuts the push channel and lets days pass, as chance has it.</summary>
internal sealed class Troubles(TestClient client, Random chance, List<string> diary)
{
    private const string Game = "/game/json";

    private readonly List<Fault> faults = [], holds = [];

    private FaultSwitches Switches => client.World.Faults;

    public bool AreKeepingReplies => holds.Exists(hold => hold.Reached.IsCompleted);

    public void Happen()
    {
        switch (chance.Next(100))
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
            case < 25 when holds.Count > 0:
                diary.Add("let a reply go");
                holds[0].Release();
                holds.RemoveAt(0);
                break;
            case < 27:
                diary.Add("drop the sockets");
                client.World.DropSockets();
                break;
            case < 31:
                var hours = Math.Pow(10, chance.NextDouble() * 3 - 1);
                diary.Add($"let {hours:0.0} hours pass");
                client.Host.Skip(TimeSpan.FromHours(hours));
                break;
        }
    }

    public void End()
    {
        if (faults.Count + holds.Count > 0)
            diary.Add("all trouble ends");
        foreach (var fault in faults.Concat(holds))
            fault.Release();
        faults.Clear();
        holds.Clear();
    }

    private void Add(string what, Fault fault)
    {
        diary.Add(what);
        faults.Add(fault);
    }
}
