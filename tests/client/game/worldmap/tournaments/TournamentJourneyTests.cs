using Tessary.Client.Engine.Cameras;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Progress;
using Tessary.Client.Game.Fellowships;
using Tessary.Client.Game.Inventory.InstantItems;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Social.Players;
using Tessary.Client.Game.WorldMap;
using Tessary.Client.Game.WorldMap.Encounters;
using Tessary.Client.Game.WorldMap.Provinces;
using Tessary.Client.Game.WorldMap.Tournaments;
using Tessary.World;
using Tessary.World.Features;

namespace Tessary.Client.Tests.Game;

/// <summary>A week of tournament with a fellowship of the real world.</summary>
public sealed class TournamentJourneyTests : IDisposable
{
    private readonly Mayor mayor = new(StartingWorld.Advanced);

    private TestClient Client => mayor.Client;

    private Core.Accounts.Player Player => mayor.Player;

    private ITournamentDataProvider Tournament => mayor.Get<ITournamentDataProvider>();

    public void Dispose() => mayor.Dispose();

    [Fact]
    public void The_intro_leads_to_the_map_where_a_province_is_won_and_the_fellowship_gets_its_chests()
    {
        Enter();
        Player.Photograph("tournament-map");
        Player.Click("Tournament");
        Player.Until(() => Player.CanUse("selectButton"));
        Player.Photograph("tournament-provinces");
        Player.Click("selectButton");
        Player.See(DialogConstants.TournamentEncounter);
        Player.Photograph("tournament-encounter");
        var relic = ResourceType.GetResourceTypeForString("relic_" + Tournament.GoodType())!;
        var relics = mayor.Has(relic);
        Player.Click("negotiateButton");
        Player.See(DialogConstants.RewardScreen);
        Player.Photograph("tournament-won");
        CloseAll();
        Player.Until(() => Tournament.GetTournamentPoints() >= 20 && mayor.Has(relic) == relics + 2);
        Client.Host.RunFor(2);
        Player.Photograph("tournament-level");

        Score(TournamentChest.All[9].Points);
        Client.Host.RunFor(2);
        Player.Photograph("tournament-bonus-bar");
        Client.Host.Click(Client.Find<TournamentStatusHUDView>());
        Player.See(DialogConstants.TournamentBonusReached);
        Player.Photograph("tournament-bonus");
        Player.Click("closeButton");
        Client.Host.RunFor(3);
        Assert.False(Tournament.ShouldOpenBonusReachedDialog() || Tournament.ShouldPlayChestAnimation());

        Player.Photograph("tournament-ranking");
        CloseAll();
        Score(TournamentChest.All[^1].Points);
        Client.Host.RunFor(1);
        Player.Photograph("tournament-full-bar");
        Client.Host.Click(Client.Find<TournamentStatusHUDView>());
        Player.Until(() => Player.Reads($"{TournamentChest.All[^1].Points - 20}"));
        Client.Host.RunFor(2);
        Player.Photograph("tournament-all-chests");
        CloseAll();
        Assert.Equal("", string.Join('\n', Client.Problems));
    }

    [Fact]
    public void The_sixth_victory_finishes_a_province_and_the_map_moves_on_to_the_next()
    {
        Enter();
        Client.World.Visit(mayor.Get<IOwnPlayerModelDataProvider>().Id, turn =>
        {
            var first = Tournaments.Provinces(turn)[0];
            turn.City.Tournament!.Provinces.Add(first with { Level = 5 });
            foreach (var (good, amount) in Tournaments.CostsOf(turn, first with { Level = 5 }))
                turn.City.Stock.Add(good, amount);
        });
        var map = mayor.Get<IWorldMapDataProvider>();
        var province = map.GetNextTournamentProvince()!;
        WinProvince();
        Client.Host.RunFor(4);
        Player.Photograph("tournament-finished");

        Assert.True(
            map.GetProvinceAt(province.CellPosition)
            is ITournamentProvince { IsFinishedAtMaxLevel: true, NumberOfCompletedEncounters: 1 });
        var next = map.GetNextTournamentProvince()!;
        Assert.NotEqual(province.CellPosition, next.CellPosition);
        Assert.True(Vector2.Distance(next.Position, mayor.Get<IWorldMapCameraController>().GetCamera()!.Node.Position) < 0.1f);
        Assert.Equal("", string.Join('\n', Client.Problems));
    }

    [Fact]
    public void The_end_takes_the_bar_away_and_brings_the_prizes_to_the_city()
    {
        Enter();
        WinProvince();
        Score(TournamentChest.All[2].Points);

        mayor.Wait(5 * 86_400);
        Player.Until(() => !Tournament.IsRunning());
        Client.Host.RunFor(1);
        Assert.DoesNotContain(Client.Stage.Scenes.FindAll<TournamentStatusHUDMediator>(), hud => hud.IsActiveAndEnabled);
        Assert.False(Player.CanUse("Tournament"));

        // The window was on its way when the time was up.
        mayor.Get<OpenDialogCommand>().Execute(
            DialogConstants.TournamentEncounterWindow, contentToShow: DialogConstants.TournamentResultOverviewContent);
        Player.Until(() => Client.Stage.Scenes.FindAll<TournamentRewardProgressMediator>().Any());
        CloseAll();
        Assert.Equal("", string.Join('\n', Client.Problems));

        Player.Click("backToCityButton");
        Player.Reach(GameStateId.City);
        List<DialogBase> seen = [];
        Player.Until(() =>
        {
            if (Player.Window is not { FinishedAnimating: true, IsClosing: false } window)
                return seen.Contains(DialogConstants.TournamentEnd) && seen.Contains(DialogConstants.RewardScreen);
            seen.Add(window.Dialog);
            Player.Photograph($"tournament-over-{window.Dialog.Name}");
            mayor.Get<CloseDialogCommand>().Execute(window);
            return false;
        });
    }

    [Fact]
    public void Each_hourglass_shortens_the_wait_that_its_window_shows_until_the_tournament_ends()
    {
        Enter();
        mayor.Wait(5 * 86_400 - 8 * 3600);
        mayor.CloseGreetings();
        WinProvince();
        var map = mayor.Get<IWorldMapDataProvider>();
        Player.Until(() => map.GetProvinces().OfType<ITournamentProvince>().Any(each => each.Level > 0));
        mayor.Get<OpenTimeReductionWindowForTournamentCommand>()
            .Execute(map.GetProvinces().OfType<ITournamentProvince>().First(each => each.Level > 0));
        Player.See(DialogConstants.ReduceTime);
        Client.World.Visit(mayor.Get<IOwnPlayerModelDataProvider>().Id, turn =>
            Assert.Equal(Tournaments.SecondsToOpenIn(turn.City), Tournament.GetTotalTournamentProvinceUpgradeTime()));
        var bar = Client.Find<DoubleProgressComponent>();
        Client.Host.Click(Client.Stage.Scenes.FindAll<InstantItemView>().First(card => card.Node.Read().Contains("1h")));
        for (var use = 0; use < 2; use++)
        {
            var before = bar.RemainingValue;
            Player.Click("useItemButton");
            Player.Until(() => bar.RemainingValue <= before - 3600);
        }

        mayor.Wait(8 * 3600);
        Player.Until(() => !Tournament.IsRunning());
        Assert.True(bar.RemainingValue > 3600);
        mayor.AwaitNoWindow();
    }

    [Fact]
    public void A_province_keeps_its_way_out_when_a_won_encounter_changes_the_fellowship()
    {
        Enter();
        Player.Until(() => mayor.Get<IWorldMapDataProvider>().GetProvinceAt(new(0, -1)) is IGoodProvince);
        mayor.Get<WorldMapVisitProvinceCommand>()
            .Execute((IGoodProvince)mayor.Get<IWorldMapDataProvider>().GetProvinceAt(new(0, -1))!);
        var encounters = mayor.Get<IEncountersModelDataProvider>();
        Player.Until(() => encounters.ProvinceEncounters.Count > 0 && Player.CanUse("exitButton"));
        var first = encounters.ProvinceEncounters.ToList().FindIndex(encounter => !encounter.IsSolved);
        var isFellowshipTold = false;
        Client.Get<OwnGuildChangedSignal>().Listen(() => isFellowshipTold = true);

        Client.Host.Click(Client.Stage.Scenes.FindAll<GoodsEncounterButton>().ElementAt(first));
        Player.Click("negotiateButton");
        Player.Until(() => isFellowshipTold);
        Player.See(DialogConstants.RewardScreen);
        mayor.CloseGreetings();

        Assert.False(Player.Shows("Tournament"));
        Player.Click("exitButton");
        Player.Until(() => Player.CanUse("Tournament") && Player.CanUse("backToCityButton"));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_province_that_is_loaded_late_does_not_open_over_the_city(bool isLoadedOnTheWay)
    {
        Enter();
        Player.Click("Tournament");
        Player.Until(() => Player.CanUse("selectButton"));
        var answer = mayor.Faults.Hold("WorldMapService.getProvinceInformation");
        Player.Click("selectButton");
        Player.Until(() => answer.Reached.IsCompleted);

        if (isLoadedOnTheWay)
            answer.Release();
        Player.Press(Key.Escape);
        Player.Reach(GameStateId.City);
        answer.Release();

        Client.Host.RunFor(1);
        Assert.False(mayor.Get<IDialogModelDataProvider>().HasOpenDialog(DialogConstants.TournamentEncounter));
    }

    private void Enter()
    {
        Client.World.Visit(
            mayor.Get<IOwnPlayerModelDataProvider>().Id,
            turn => Membership.Enter(turn, turn.Player, turn.Players.Fellowships.First(each => each.Members.Count > 4)));
        Player.Until(() =>
        {
            if (Player.Window is { FinishedAnimating: true } window && window.Dialog != DialogConstants.TournamentEventIntro)
                mayor.Get<CloseDialogCommand>().Execute(window);
            return Player.Window is { FinishedAnimating: true } intro && intro.Dialog == DialogConstants.TournamentEventIntro;
        });
        Player.Photograph("tournament-intro");
        Player.Click("openEventButton");
        Player.Reach(GameStateId.WorldMap);
        Player.Until(() => Tournament.IsActive());
        Client.Host.RunFor(2);
    }

    private void WinProvince()
    {
        Player.Click("Tournament");
        Player.Until(() => Player.CanUse("selectButton"));
        Player.Click("selectButton");
        Player.See(DialogConstants.TournamentEncounter);
        Player.Click("negotiateButton");
        Player.See(DialogConstants.RewardScreen);
        CloseAll();
    }

    private void CloseAll() => Player.Until(() =>
    {
        mayor.Get<CloseAllDialogsCommand>().Execute();
        return Player.Window is null;
    });

    /// <summary>Has the other fellows win until the fellowship has so many points.</summary>
    private void Score(int total)
    {
        Client.World.Visit(mayor.Get<IOwnPlayerModelDataProvider>().Id, turn =>
        {
            Assert.NotNull(turn.City.Tournament);
            var standing = turn.Shared<TournamentStanding>(turn.Player.Fellowship);
            var fellow = turn.Players.FindFellowship(turn.Player.Fellowship)!.Members.Keys.First(id => id != turn.PlayerId);
            standing.Points[fellow] = standing.Points.GetValueOrDefault(fellow) + total - standing.Total;
        });
        Player.Until(() => Tournament.GetTournamentPoints() >= total);
    }
}
