using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Fellowships.Adventures;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Social.Players;
using Tessary.Client.Game.WorldMap;
using Tessary.Client.Game.WorldMap.Provinces;
using Tessary.Client.Game.WorldMap.Scouting;
using Tessary.Client.Tests.Game;
using Tessary.World;
using Tessary.World.Features;
using Tessary.World.Game;

namespace Tessary.Client.Tests.Content;

/// <summary>Lets what can end do so while the player is asked about it, and goes home from there.</summary>
public sealed class EndingTests : IDisposable
{
    /// <summary>Each goes near an end, and leaves something open that will be pointless then.</summary>
    private static readonly Dictionary<string, Action<EndingTests>> Questions = new()
    {
        ["a fight left in the spire"] = test => test.ReturnTo(SpireSamples.WinFirstWave, "still in combat"),
        ["a talk left in the spire"] = test => test.ReturnTo(BeginTalk, "have not agreed"),
        ["a fight in the spire"] = test =>
        {
            test.ReturnTo(SpireSamples.WinFirstWave, "still in combat");
            test.Player.Click("accept");
            test.Player.See(DialogConstants.EncounterBattleResult);
        },
        ["an event's currency"] = test => test.Open(Recurring.CurrencyEvent, "TheaterZodiacShop", "purchaseButton"),
        ["an event's pass"] = test => test.Open(Recurring.CurrencyEvent, "RoyalPassOverview", "button"),
        ["an event's chest"] = test => test.Open(Recurring.CurrencyEvent, "TheaterZodiacMain", "buyButton"),
        ["a season"] = test => test.Open(Recurring.Season, "SeasonPassRewardsOverview"),
        ["a challenge"] = test => test.Open(Recurring.Challenge, "ThresholdEvent"),
        ["an adventure"] = test =>
        {
            test.GoTo(GameStateId.FellowshipAdventure, Recurring.FellowshipAdventure);
            test.Client.Host.Click(
                test.Client.Stage.Scenes.FindAll<WaypointView>().First(marker => marker.WaypointId == "green_1"));
            test.Player.Click("spendButton");
            test.Player.See(DialogConstants.ChestPayInPopup);
        },
        ["a tournament"] = test =>
        {
            test.GoTo(GameStateId.WorldMap, Recurring.Tournament);
            test.Player.Click("Tournament");
            test.Player.Click("selectButton");
            test.Player.Click("fightButton");
            test.Player.See(DialogConstants.ArmyDeploymentWindow);
        },
        ["a scout's way"] = test =>
        {
            test.GoTo(GameStateId.WorldMap);
            var province = test.Get<IWorldMapScoutingModelGetters>().ScoutableProvinceList
                .First(each => each.State == ScoutableProvinceState.UNLOCKED);
            test.Get<WorldMapStartScoutingCommand>().Execute(province);
            test.Player.Until(() => test.Get<IWorldMapScoutingModelGetters>().IsScouting);
            test.Visit(turn => test.end = turn.City.Scout!.Due);
            test.Get<ProvinceClickedSignal.Trigger>().Fire(province);
            test.Player.Click("confirmButton");
            test.Player.See(DialogConstants.BuyWithPremiumConfirmation);
        },
        ["troops in training"] = test =>
        {
            test.Visit(turn =>
            {
                var barracks = turn.City.Find(Role.Barracks)!;
                Production.Start(turn.City, barracks.Id, barracks.Blueprint.Products[0].Option, 1, withDiamonds: false);
                test.end = turn.City.Orders.First(order => order.BuildingId == barracks.Id).Due;
            });
            test.Player.Open(DialogConstants.CityEntityBarrack, test.mayor.First(CityEntityType.BARRACK));
            test.Player.Click("instantFinishButton");
            test.Player.See(DialogConstants.BuyWithPremiumConfirmation);
        },
    };

    private readonly Mayor mayor = new(StartingWorld.Advanced);

    private long end;

    private TestClient Client => mayor.Client;

    private Core.Accounts.Player Player => mayor.Player;

    public static IEnumerable<TheoryDataRow<string>> Names() => Questions.Keys.Select(name => new TheoryDataRow<string>(name));

    public void Dispose() => mayor.Dispose();

    [Theory]
    [MemberData(nameof(Names))]
    public void What_ends_takes_its_questions_with_it_and_the_way_leads_home(string name)
    {
        mayor.AwaitEvent();
        Visit(turn => Membership.Enter(turn, turn.Player, turn.Players.FindFellowship(7)!, Fellowship.Archmage));
        mayor.Grant(ResourceType.PREMIUM, 20_000);
        Questions[name](this);
        var (question, diamonds) = (Player.Window, mayor.Has(ResourceType.PREMIUM));

        SkipTo(end - 1);
        Client.Host.RunFor(6);

        // A question about diamonds may outlive what it would have bought, but then takes none.
        if (Player.Window?.Dialog == DialogConstants.BuyWithPremiumConfirmation)
            Player.Click("acceptButton");

        // What ended may already have paid its prizes, and diamonds with them.
        Assert.InRange(mayor.Has(ResourceType.PREMIUM), diamonds, int.MaxValue);
        Assert.DoesNotContain(
            Get<IDialogModelDataProvider>().GetOpenDialogs(),
            open => open == question || open.Dialog == DialogConstants.ConfirmationPopup);
        for (var i = 0; i < 10 && (Player.Window is not null || Client.State != GameStateId.City); i++)
        {
            Player.Press(Key.Escape);
            Client.Host.RunFor(1);
        }

        Assert.Equal((GameStateId.City, null), (Client.State, Player.Window));
        Player.Click("inventoryButton");
        Player.Until(() => Player.Window is not null);
        Assert.Equal("", string.Join('\n', Client.Problems));
    }

    private static void BeginTalk(Turn turn)
    {
        SpireTalkRules.Describe(turn, turn.City.Climb!.Point);
        turn.City.Climb.State = SpireClimb.Diplomacy;
    }

    private T Get<T>() where T : class => mayor.Get<T>();

    private void Visit(Action<Turn> act) => Client.World.Visit(Get<IOwnPlayerModelDataProvider>().Id, act);

    private void SkipTo(long time)
    {
        Visit(turn => time -= turn.Now);
        Client.Host.Skip(TimeSpan.FromSeconds(time));
    }

    private void GoNear(Recurring kind)
    {
        Visit(turn => end = turn.Calendar.Running(kind)!.End);
        SkipTo(end - 300);
        mayor.CloseGreetings();
    }

    private void GoTo(GameStateId place, Recurring? kind = null)
    {
        if (kind is { } soon)
            GoNear(soon);
        Get<OpenGameStateCommand>().Execute(place);
        Player.Reach(place);
        Client.Host.RunFor(2);
    }

    private void ReturnTo(Action<Turn> leave, string question)
    {
        GoNear(Recurring.Spire);
        Visit(leave);
        Client.Restart();
        Player.Until(() => Player.Reads(question));
        Client.Host.RunFor(1);
    }

    private void Open(Recurring kind, string window, string? button = null)
    {
        GoNear(kind);
        var opened = EveryWindow.Open(Client, window);
        Player.Until(() => opened.FinishedAnimating);
        if (button is null)
            return;
        var view = Get<IDialogSystemDataProvider>().GetMediatorForOpenDialogData(opened)!.Node;
        Client.Host.Click(view.GetAllInChildren<Button>().First(each => each.Node.Name == button));
        Player.Until(() => Player.Window is { FinishedAnimating: true } top && top != opened);
    }
}
