using Tessary.Api.Records;
using Tessary.World.Faults;

namespace Tessary.Client.Tests.Core.Accounts;

/// <summary>
/// Every request on the road to the city meets every kind of fault. A fault lasts until the player is offered something to
/// press, and pressing whatever is offered must lead to the city. A delay lasts twenty seconds of the game's time.
/// </summary>
public sealed class NoDeadEndTests
{
    private const int Always = FaultSwitches.Always;
    private const string Delayed = "delayed", PasswordLogin = "mobilemaster/login";

    private static readonly TimeSpan LongFrame = TimeSpan.FromMilliseconds(250);

    /// <summary>The city waits for these, so each has a start of its own. All other requests share one.</summary>
    private static readonly string[] Gates =
    [
        "/version", "/register-guest", "mobilegame/login", "/frontend/static/",
        "ManifestService.getManifests", "StartupService.getData",
    ];

    private static readonly string[] WaysOn =
        ["retryButton", "buttonComponent", "accept", "buttonChosePlayNow", "buttonSelectHumans"];

    private static readonly Dictionary<string, Func<FaultSwitches, string, Fault>> Kinds = new()
    {
        ["failed"] = (faults, target) => faults.Refuse(target, 500, Always),
        ["refused"] = (faults, target) => faults.Refuse(target, new ClientExceptionVO { title = "No", message = "No." }, Always),
        ["dropped"] = (faults, target) => faults.DropReply(target, Always),
        [Delayed] = (faults, target) => faults.Hold(target, Always),
        ["garbled"] = (faults, target) => faults.CutOff(target, Always),
        ["empty"] = (faults, target) => faults.Answer(target, "[]", Always),
    };

    public static TheoryData<string> EveryKind => [.. Kinds.Keys];

    public static MatrixTheoryData<string, string> EveryGateAndKind => new(Gates, Kinds.Keys);

    /// <summary>Taken from an untroubled start, so that a new request joins by itself; without their time stamps.</summary>
    private static string[] OtherTargets => field ??= FindOtherTargets();

    [Theory]
    [MemberData(nameof(EveryGateAndKind))]
    public void A_request_that_the_city_waits_for_leaves_a_way_on(string gate, string kind)
    {
        List<Fault> faults = [];
        using var player = Start(client => faults.Add(Kinds[kind](client.World.Faults, gate)));

        PressOn(player, faults, kind);
    }

    [Theory]
    [InlineData("/version")]
    [InlineData("/re-login")]
    [InlineData(PasswordLogin)]
    [InlineData("mobilegame/login")]
    public void A_step_of_the_automatic_login_leaves_a_way_on(string step)
    {
        using var player = Start(null);
        player.Click("buttonSelectHumans");
        player.Until(player.Markets.IsLoggedIntoWorld);
        foreach (var (kind, spoil) in Kinds)
        {
            TestContext.Current.TestOutputHelper?.WriteLine(kind);
            if (step == PasswordLogin)
                player.Client.World.ExpireSessions(marketsToo: true);
            var fault = spoil(player.Faults, step);

            player.Client.Restart();

            PressOn(player, [fault], kind);
            fault.Release();
        }
    }

    [Theory]
    [MemberData(nameof(EveryKind))]
    public void A_game_method_beside_them_leaves_a_way_on(string kind)
    {
        List<Fault> faults = [];
        var methods = OtherTargets.Where(target => !target.StartsWith('/')).ToList();
        using var player = Start(client => faults.AddRange(methods.Select(method => Kinds[kind](client.World.Faults, method))));

        PressOn(player, faults, kind);
    }

    [Theory]
    [MemberData(nameof(EveryKind))]
    public void The_city_opens_although_tracking_downloads_and_the_push_channel_never_work(string kind)
    {
        var paths = OtherTargets.Where(target => target.StartsWith('/')).ToList();
        using var player = Start(client => paths.ForEach(path => Kinds[kind](client.World.Faults, path)));

        PressOn(player, []);
    }

    private static Player Start(Action<TestClient>? prepare)
    {
        var client = TestClient.WithWorld(prepare: prepare);
        client.Host.FrameLength = LongFrame;
        return new Player(client);
    }

    private static string[] FindOtherTargets()
    {
        using var player = Start(null);
        PressOn(player, []);
        player.Until(() => player.Faults.Seen("/socket") > 0 && player.Faults.Seen(".zip") > 0);
        return
        [
            .. player.Faults.SeenTargets()
                .Where(target => !Gates.Any(target.Contains))
                .Select(target => target.TrimEnd("0123456789".ToCharArray())),
        ];
    }

    /// <summary>Until all the faults have struck and the city is free of windows. Each popup ends one that has struck.</summary>
    private static void PressOn(Player player, List<Fault> faults, string? kind = null)
    {
        var client = player.Client;
        client.Host.FrameLength = LongFrame;
        List<string> pressed = [];
        var held = TimeSpan.Zero;
        while (NextWayOn() is { } wayOn)
        {
            if (player.Window is not null || client.State == GameStateId.Login)
                EndOneFault();
            pressed.Add(wayOn);
            Assert.True(pressed.Count < 20, $"Round in circles: {string.Join(", ", pressed)}");
            player.Click(wayOn);
            client.Host.RunFrames(2);
        }

        string? NextWayOn()
        {
            string? wayOn = null;
            client.RunUntil(() =>
            {
                held = kind == Delayed && faults.Exists(HasStruck) ? held + client.Host.FrameLength : TimeSpan.Zero;
                if (held.TotalSeconds >= 20)
                    EndOneFault();
                return HasArrived() || (wayOn = WaysOn.FirstOrDefault(player.CanUse)) is not null;
            });
            return wayOn;
        }

        void EndOneFault()
        {
            if (faults.Find(HasStruck) is not { } fault)
                return;
            fault.Release();
            faults.Remove(fault);
        }

        bool HasArrived() => faults.TrueForAll(HasStruck) && player.Window is null
            && client.State == GameStateId.City && !client.Get<IGameStateMachine>().IsInTransition();
    }

    private static bool HasStruck(Fault fault) => fault.Reached.IsCompleted;
}
