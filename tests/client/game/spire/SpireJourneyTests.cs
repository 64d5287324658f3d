/*
 * Climbs the spire through its windows: entering it, fighting or negotiating at a guard, taking
 * the chest, paying at a gate and being led home when the spire closes. Most routes begin with
 * AwaitSpire, which clears the city of windows, and Enter, which changes to the spire's game
 * state. OpenGuard, Fight, Offer and TakeChest then play single steps. To reach a late stage
 * quickly, Visit alters the climb in the world, after which the client has to fetch its data again
 * or restart. Faults and skipped days provoke refusals and closings.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Army.Battles;
using Tessary.Client.Game.City.Cameras;
using Tessary.Client.Game.City.Views;
using Tessary.Client.Game.Events.Calendar;
using Tessary.Client.Game.Fellowships;
using Tessary.Client.Game.Hud.Settings;
using Tessary.Client.Game.Hud.SidePanels;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Social.Players;
using Tessary.Client.Game.Social.Rankings;
using Tessary.Client.Game.Spire;
using Tessary.Client.Game.Spire.City;
using Tessary.Client.Game.Spire.Map;
using Tessary.Client.Game.Spire.Negotiation;
using Tessary.Client.Game.Spire.Progress;
using Tessary.World;
using Tessary.World.Features;
using Tessary.World.Game;

namespace Tessary.Client.Tests.Game;

/// <summary>The way up, played through its windows against the real world.</summary>
public sealed class SpireJourneyTests : IDisposable
{
    /// <summary>
    /// Read once for the class; without the variable Photograph does nothing.
    /// </summary>
    private static readonly string? PictureFolder = Environment.GetEnvironmentVariable("TESSARY_PICTURES");

    private readonly Mayor mayor = new(StartingWorld.Advanced);

    private Core.Accounts.Player Player => mayor.Player;

    private TestClient Client => mayor.Client;

    private IDialogModelDataProvider Windows => Client.Get<IDialogModelDataProvider>();

    private ISpireDataProvider Spire => Client.Get<ISpireDataProvider>();

    /// <summary>
    /// Problems are not checked here: the tests that must run without any do so themselves at their
    /// end.
    /// </summary>
    public void Dispose() => mayor.Dispose();

    [Fact]
    public void The_spire_opens_once_it_was_introduced()
    {
        Client.RunUntil(() => Spire.GetSpireState().IsSpireRunning());
        // The spire already runs, but its button stays off until AwaitSpire has closed the windows
        // that come up in the city.
        Assert.False(IsButtonOn());
        AwaitSpire();
        Assert.True(IsButtonOn());

        Enter();
        Photograph("map");
        Player.Click(Guard(1));
        Client.RunUntil(() => Windows.HasOpenDialog(DialogConstants.SpireEncounter), 8);
        Client.Host.RunFor(1);
        Photograph("encounter");
        Assert.Empty(Client.Problems);
    }

    [Fact]
    public void Each_time_the_spire_closes_its_button_counts_down_to_the_next_opening()
    {
        AwaitSpire();
        // The first countdown of two seconds runs out during the three that follow, so the second
        // must start anew after the spire was active. 7200 seconds are two hours, and no frame
        // runs before the text is read, so the signal itself has to update it.
        Tell("coming", 2);
        Client.Host.RunFor(3);
        Tell("active", 0);
        Tell("coming", 7200);
        Assert.Equal("2h 00m", Client.Find<SpireNavigationButton>().Node.Named("timerText").Require<Text>().Text);

        // Sets the state in the client's model and fires the update by hand, without involving the
        // world.
        void Tell(string state, int remainingTime)
        {
            Client.Get<ISpireManipulator>().SetSpireState(new() { eventId = 1, state = state, remainingTime = remainingTime });
            Client.Get<SpireDataUpdatedSignal.Trigger>().Fire();
        }
    }

    [Fact]
    public void What_a_guard_says_covers_no_other()
    {
        Enter();
        // All guards are collected, but only those with an active bubble speak. Each bubble is
        // compared with the images of the other guards and not with the speaker's own.
        var guards = Client.Stage.Scenes.FindAll<SpireMapPointEncounterView>().Select(view => view.Node).ToList();
        var speakers = guards.FindAll(guard => guard.Find("bubble")!.IsActiveInHierarchy);
        Assert.Equal(2, speakers.Count);
        Assert.All(speakers, speaker => Assert.DoesNotContain(
            guards, other => other != speaker && other.Find("ghost/encounterButton/mapPointImage")!.WorldRect.Overlaps(speaker.Find("bubble")!.WorldRect)));
    }

    [Fact]
    public void A_spire_that_cannot_be_opened_leads_back_to_a_city_with_all_its_buildings()
    {
        AwaitSpire();
        // Refuses one of the calls needed on the way into the spire, so that the change of game
        // state fails midway.
        mayor.Faults.Refuse("SpireService.getEncounter", new SoftGameExceptionVO { title = "No", message = "Not now." });
        Client.Get<OpenGameStateCommand>().Execute(GameStateId.Spire);
        Client.RunUntil(() => Client.Tracker.ErrorNames.Contains("GameStateTransitionFailed"));
        // The current state may be null for a while after the failure. Once it runs again, each
        // entity of the city must have its view back.
        Client.RunUntil(() => Client.Get<IGameStateModelDataProvider>().CurrentGameState?.Status == GameStateStatus.RUNNING);
        Assert.All(mayor.Entities, entity => Assert.NotNull(Client.Find<CityMapView>().GetView(entity)));
    }

    [Fact]
    public void Troops_drive_a_guard_away_and_its_chest_opens_the_next_stair()
    {
        Enter();
        OpenGuard();
        Player.Click("fightButton");
        Client.Host.RunFor(1);
        Fight();
        // The point turns to Rewarding and the windows close at different moments; the chest can
        // be clicked only after both.
        Client.RunUntil(() => At(1)?.StatePointState == SpirePointState.Rewarding && !Windows.HasOpenDialogs);
        Client.Host.RunFor(2);
        Photograph("chest");
        TakeChest();
        // It is the chest, not the victory alone, that has to make the second point the active
        // one.
        Assert.Equal(2, Spire.GetActiveSpirePoint()?.Id);
        Photograph("next");
        Assert.True(Client.Problems.Count == 0, string.Join('\n', Client.Problems));
    }

    [Fact]
    public void Wave_after_wave_defends_the_top_from_where_the_way_leads_home()
    {
        Enter();
        // Puts the climb at the last guard of the highest level and adds 5000 to each unit already
        // in stock, so that the army can last through the waves. This comes after Enter because
        // Climb is used without a null check.
        Visit(turn =>
        {
            (turn.City.Climb!.Level, turn.City.Climb.Point, turn.City.Climb.Won) = (SpireTower.Levels, 19, 47);
            foreach (var unit in Units.Of(turn.City.People).Where(unit => turn.City.Stock[unit.BaseName] > 0))
                turn.City.Stock.Add(unit.BaseName, 5000);
        });
        // The climb was altered in the world only, so the client has to fetch it before the map
        // shows point 19.
        Client.Get<SpireGetDataCommand>().Execute();
        Client.RunUntil(() => Spire.GetActiveSpirePoint()?.Id == 19);
        Client.Host.RunFor(2);
        Photograph("top");
        OpenGuard(19);
        Photograph("boss");
        Player.Click("fightButton");
        Client.Host.RunFor(1);
        foreach (var slot in Client.Stage.Scenes.FindAll<DeploySlotView>().Take(5))
            Client.Host.Click(slot);
        Player.Click("fightButton");
        // The result of each wave names the next: "Wave 2 / 3" after the first, "Wave 3 / 3" after
        // the second and "Victory!" after the third. OK leads on to the next wave or out of the
        // battle.
        for (var wave = 1; wave <= 3; wave++)
        {
            Player.Click("skipAnimationButton");
            Player.Reachable("okButton");
            Client.Host.RunFor(1);
            Photograph($"wave {wave}");
            Assert.True(Player.Reads(wave < 3 ? $"Wave {wave + 1} / 3" : "Victory!"));
            Player.Click("okButton");
        }

        Client.RunUntil(() => At(19)?.StatePointState == SpirePointState.Rewarding && !Windows.HasOpenDialogs);
        TakeChest();
        Player.See(DialogConstants.SpireEnd);
        Photograph("end");
        Player.Click("backToCityButton");
        // Leaving counts as reached either in the city or at the reminder of a chest left behind,
        // whichever comes first.
        Player.Until(() => Client.State == GameStateId.City || Player.Reads("You forgot your Mystery Chest!"));
        Assert.True(Client.Problems.Count == 0, string.Join('\n', Client.Problems));
    }

    [Fact]
    public void A_battle_that_is_taken_up_again_and_lost_is_over()
    {
        TakeUpBattle();
        Visit(turn =>
        {
            // Leaves a single squad of size 1, so that the next wave is lost. RemoveRange keeps
            // the first squad, which means the army must not be empty.
            var army = turn.City.Climb!.Fight!.Army;
            army.RemoveRange(1, army.Count - 1);
            army[0] = army[0] with { Size = 1 };
        });
        Player.Click("okButton");
        Player.Until(() => Player.Reads("Defeat!"));
        Player.Click("okButton");
        Client.RunUntil(() => !Windows.HasOpenDialogs);

        // The change to the city must not bring up the battle again; "still in combat" is the text
        // with which TakeUpBattle was offered it.
        Client.Get<OpenGameStateCommand>().Execute(GameStateId.City);
        Client.RunUntil(GameStateId.City);
        Client.Host.RunFor(2);
        Assert.False(Player.Reads("still in combat"));
        Assert.Empty(Client.Problems);
    }

    [Fact]
    public void Who_wins_a_battle_that_was_taken_up_again_stands_before_the_guard()
    {
        TakeUpBattle();
        // OK is pressed as often as waves are left, until the model says that point 19 gives its
        // reward.
        while (At(19)?.StatePointState != SpirePointState.Rewarding)
            Player.Click("okButton");

        var guard = Client.Get<ISettings>().GetSpireEncounterImageData(Spire.GetAssetId(), 19);
        // The figure must stand exactly beside the guard of point 19, although the battle began
        // before the restart and not by a click on the map.
        Assert.Equal(guard.GetNextToEncounterPosition(), Client.Find<SpireCharacterMediator>().Node.Position);
    }

    [Fact]
    public void Spirits_that_get_what_they_want_let_the_player_pass()
    {
        Enter();
        OpenGuard();
        Player.Click("diplomacyButton");
        Client.RunUntil(() => Windows.HasOpenDialog(DialogConstants.DiplomacyScreen));
        Client.Host.RunFor(1);
        Photograph("talk");
        var talk = Client.Get<IDiplomacyDataProvider>();
        // The number of turns needed is not fixed. If the talk is lost, another turn is bought,
        // and the next offer waits until the talk is in progress and the popup has gone; otherwise
        // it would click into a covered window.
        while (talk.CurrentSpireDiplomacyData?.State != DiplomacyState.Won)
        {
            if (talk.CurrentSpireDiplomacyData is { State: DiplomacyState.Lost })
            {
                Client.RunUntil(() => Windows.HasOpenDialog(DialogConstants.BuyAdditionalTurnPopup));
                Client.Host.RunFor(1);
                Photograph("lost");
                Player.Click("addTurnButton");
                Player.Click("acceptButton");
                Client.RunUntil(() => talk.CurrentSpireDiplomacyData.State == DiplomacyState.InProgress
                    && !Windows.HasOpenDialog(DialogConstants.BuyAdditionalTurnPopup));
            }

            Offer(talk);
        }

        Photograph("won");
        Client.RunUntil(() => !Windows.HasOpenDialogs);
        TakeChest();
        Assert.Equal(2, Spire.GetActiveSpirePoint()?.Id);
        Assert.True(Client.Problems.Count == 0, string.Join('\n', Client.Problems));
    }

    [Fact]
    public void A_talk_that_was_left_waits_at_its_guard_and_another_turn_for_its_diamonds()
    {
        Enter();
        OpenGuard();
        // Refuses the first request for the talk. After the message is closed, a second click at
        // the same guard has to open it.
        mayor.Faults.Refuse("SpireDiplomacyService.getData", new SoftGameExceptionVO { title = "No", message = "Not yet." });
        Player.Click("diplomacyButton");
        Player.Until(() => Player.Reads("Not yet."));
        Player.Press(Key.Escape);
        Player.Click("diplomacyButton");
        Player.See(DialogConstants.DiplomacyScreen);
        // The loop further down relies on this wish: it makes offers until the talk is lost and
        // would not end if the spirits were won.
        Visit(turn => turn.City.Climb!.Talk!.Wanted = [.. Enumerable.Repeat("peace", SpireTalk.Spirits)]);
        ChooseGoods();
        Player.Click("filledButton");
        Client.Host.RunFor(1);
        // Escape must close only the choice of goods, since the talk goes on below.
        Player.Press(Key.Escape);
        Player.Until(() => !Client.Stage.Scenes.FindAll<DiplomacyOptionSlotView>().Any());
        // The refused submission must leave the turn open: the Offer that follows has to get
        // through in the same talk.
        mayor.Faults.Refuse("SpireDiplomacyService.submit", new SoftGameExceptionVO { title = "No", message = "Not now." });
        Player.Click("submitButton");
        Player.Until(() => Player.Reads("Not now."));
        Player.Press(Key.Escape);
        Offer(Client.Get<IDiplomacyDataProvider>());

        Player.Press(Key.Escape);
        // Declining to leave returns to the talk with its slots, and the next Escape asks again.
        Player.Click("noButton");
        Player.Until(() => Client.Stage.Scenes.FindAll<DiplomacyOptionSlotView>().Any());

        Player.Press(Key.Escape);
        Player.See(DialogConstants.DiplomacyLeavePopup);
        // Taken before the restart, so the check covers what was logged while the client closed
        // with the leave popup open.
        var log = Client.Host.Log;
        Client.Restart();
        Assert.DoesNotContain(log.Lines, line => line.StartsWith("A routine cannot start"));
        Player.Until(() => Player.Reads("We have not agreed"));
        Client.Host.RunFor(1);
        // Declines the talk that is offered after the restart; the click on the guard must then
        // offer it once more.
        Player.Press(Key.Escape);
        Enter();
        Player.Click(Guard(1));
        Player.Until(() => Player.Reads("We have not agreed"));
        Player.Click("accept");
        Player.See(DialogConstants.DiplomacyScreen);
        var talk = Client.Get<IDiplomacyDataProvider>();
        while (talk.CurrentSpireDiplomacyData!.State != DiplomacyState.Lost)
            Offer(talk);

        Player.See(DialogConstants.BuyAdditionalTurnPopup);
        // The windows open at this moment are the measure for each detour below: the confirmation,
        // the shop and the refused purchase must all lead back to them.
        var offered = Player.Windows;
        Player.Click("addTurnButton");
        Player.See(DialogConstants.BuyWithPremiumConfirmation);
        Player.Press(Key.Escape);
        Player.See(DialogConstants.BuyAdditionalTurnPopup);
        // Granting the negative of what the player has brings the diamonds to zero, so that the
        // next attempt leads to the shop.
        mayor.Grant(ResourceType.PREMIUM, -mayor.Has(ResourceType.PREMIUM));
        Player.Click("addTurnButton");
        Player.See(DialogConstants.ConfirmationPopup);
        Player.Click("accept");
        Player.See(DialogConstants.ShopWindow);
        Client.Get<CloseDialogCommand>().Execute(Player.Window!);
        Client.Host.RunFor(3);
        Assert.Equal(offered, Player.Windows);

        mayor.Grant(ResourceType.PREMIUM, 100);
        mayor.Faults.Refuse("SpireDiplomacyService.buyExtraTurn", new SoftGameExceptionVO { title = "No", message = "Not now." });
        BuyTurn();
        Player.Until(() => Player.Reads("Not now."));
        Player.Press(Key.Escape);
        Client.Host.RunFor(3);
        Assert.Equal(offered, Player.Windows);

        BuyTurn();
        Client.Host.RunFor(3);
        // Of the 100 diamonds 75 are left: the refused purchase took nothing, and the one that
        // succeeded cost 25.
        Assert.Equal((DiplomacyState.InProgress, 75), (talk.CurrentSpireDiplomacyData.State, mayor.Has(ResourceType.PREMIUM)));
        Assert.Equal(offered.Except([nameof(DialogConstants.BuyAdditionalTurnPopup)]), Player.Windows);

        void BuyTurn()
        {
            Player.Click("addTurnButton");
            Player.Click("acceptButton");
        }
    }

    [Fact]
    public void One_click_too_many_on_the_last_squad_buys_no_other()
    {
        Visit(turn =>
        {
            // Brings each unit to exactly one squad, whether it had more or less: with a squad
            // size of 20 and 50 in stock, -30 is added.
            foreach (var unit in Units.Of(turn.City.People))
                turn.City.Stock.Add(unit.BaseName, Recruits.SquadSizeOf(turn.City, unit) - turn.City.Stock[unit.BaseName]);
        });
        Client.Restart();
        Player.Reach(GameStateId.City);
        // Without the confirmation a click can spend diamonds at once, which is the case that the
        // test needs.
        Client.Get<SettingsUpdateShowPremiumConfirmationSettingCommand>().Execute(false);
        Enter();
        OpenGuard();
        Player.Click("fightButton");
        Client.Host.RunFor(1);
        var (diamonds, portrait) = (mayor.Has(ResourceType.PREMIUM), Client.Find<DeploySlotView>().Node);

        // This click deploys the last squad. The tap a tenth of a second later must not buy
        // another, whereas the tap a second after that must.
        Client.Host.Click(portrait);
        Client.Host.RunFor(0.1);
        Client.Host.Tap(portrait);
        Client.Host.RunFor(1);

        Assert.Equal(diamonds, mayor.Has(ResourceType.PREMIUM));
        Client.Host.Tap(portrait);
        Client.RunUntil(() => mayor.Has(ResourceType.PREMIUM) < diamonds);

        // A price must never look lower than it is.
        Client.Find<DeploySlotView>().SetState(isActive: true, price: 12_399);
        Assert.Contains("12399", portrait.Read());
    }

    [Fact]
    public void Fellows_climb_beside_the_player_and_a_gate_gives_way_to_diamonds()
    {
        AwaitSpire();
        // Unlike a change to the climb, the membership reaches the running client by itself, so a
        // wait is enough.
        Visit(turn => Membership.Enter(turn, turn.Player, turn.Players.FindFellowship(7)!, Fellowship.Archmage));
        Client.RunUntil(() => Client.Get<IOwnGuildDataProvider>().IsInGuild);
        mayor.CloseGreetings();
        ShowCrystals();
        Show(DialogConstants.Ranking, "RankingSpire_content", () => Client.Stage.Scenes.FindAll<SpireRankingListRow>().Any());
        Enter();
        // Places the player before the gate at point 5, which would open by itself only after 1800
        // seconds, with two chests in hand and a share entered in the fellowship's stand.
        Visit(turn =>
        {
            var climb = turn.City.Climb!;
            (climb.Point, climb.Won, climb.Orbs, climb.GateOpensAt) = (5, 4, 5, turn.Now + 1800);
            climb.Chests.AddRange([new(1, "epic"), new(3, "rare")]);
            turn.Shared<SpireStand>(7).Shares[turn.PlayerId] = new(4, 5);
        });
        // The climb and the ranking are fetched separately, as both were changed in the world.
        Client.Get<SpireGetDataCommand>().Execute();
        Client.Get<GetSpireRankingCommand>().Execute();
        Client.RunUntil(() => Spire.GetActiveSpirePoint()?.Id == 5);
        Client.Get<ISpireCameraController>().PanToAvailablePoint();
        Client.Host.RunFor(2);
        Photograph("gate");
        Player.Click("closedChestButton");
        Client.RunUntil(() => Windows.HasOpenDialogs);
        Client.Host.RunFor(1);
        Photograph("mystery");
        Client.Get<CloseAllDialogsCommand>().Execute();
        Client.RunUntil(() => !Windows.HasOpenDialogs);
        // Pays diamonds instead of waiting half an hour; the active point must move from 5 to 6.
        Player.Click("instantFinishButton");
        Player.Click("acceptButton");
        Client.RunUntil(() => Spire.GetActiveSpirePoint()?.Id == 6);
        Client.Host.RunFor(2);
        Photograph("gate open");
        Client.Get<CloseAllDialogsCommand>().Execute();
        Client.RunUntil(() => Client.Stage.Scenes.FindAll<SpireProgressPanelHandleMediator>().Any());

        // Presses the handle directly instead of through the mouse; the second press, after the
        // picture, closes the panel again.
        Client.Stage.Scenes.FindAll<SpireProgressPanelHandleMediator>().Single().FireHandlePressed();
        Client.Host.RunFor(3);
        Photograph("panel of a fellow");
        Client.Stage.Scenes.FindAll<SpireProgressPanelHandleMediator>().Single().FireHandlePressed();
        Client.Host.RunFor(1);
        // Crystals and ranking are shown a second time because the player now has a share in them.
        ShowCrystals();
        Show(DialogConstants.Ranking, "RankingSpire_content", () => Client.Stage.Scenes.FindAll<SpireRankingListRow>().Any());
        Client.Get<OpenDialogCommand>().Execute(DialogConstants.SpireArchiveConfirm);
        Player.Until(() => Player.Reads("has no archive yet"));
        Client.Host.RunFor(1);
        Photograph("archive");
        Assert.True(Client.Problems.Count == 0, string.Join('\n', Client.Problems));
    }

    [Fact]
    public void The_way_leads_home_when_the_spire_closes_and_its_crystals_pay()
    {
        AwaitSpire();
        Visit(turn => Membership.Enter(turn, turn.Player, turn.Players.FindFellowship(7)!, Fellowship.Archmage));
        Enter();
        Visit(turn => (turn.City.Climb!.Level, turn.City.Climb.Point, turn.City.Climb.Won) = (2, 1, 16));
        // Six days carry the client past the closing of the spire, which must bring it back to the
        // city without a command.
        Client.Host.Skip(TimeSpan.FromDays(6));
        Client.RunUntil(GameStateId.City);
        // The condition acts as well as checks: it closes each window that has finished its
        // animation until the awaited text appears. The text is tested first so that the wanted
        // window itself stays open.
        Client.RunUntil(() =>
        {
            if (Windows.CurrentOpenedDialog is { FinishedAnimating: true, IsClosing: false } window
                && !Player.Reads("Didad iv Ovorevur"))
                Client.Get<CloseDialogCommand>().Execute(window);
            return Player.Reads("Didad iv Ovorevur");
        });
        Client.Host.RunFor(1);
        Photograph("crystals");
        Assert.True(Client.Problems.Count == 0, string.Join('\n', Client.Problems));
    }

    [Fact]
    public void A_spire_that_closes_on_the_way_there_leads_back()
    {
        AwaitSpire();
        // Holds the request on its way, so that the spire can close in the middle of the change of
        // state. Reached shows that the client has really asked; after Release the transition has
        // to end in the city.
        var data = Client.World.Faults.Hold("SpireService.getData");
        Client.Get<OpenGameStateCommand>().Execute(GameStateId.Spire);
        Client.RunUntil(() => data.Reached.IsCompleted);
        Client.Host.Skip(TimeSpan.FromDays(6));

        data.Release();
        Client.RunUntil(() => !Client.Get<IGameStateMachine>().IsInTransition());

        Assert.Equal(GameStateId.City, Client.State);
        Assert.True(Client.Problems.Count == 0, string.Join('\n', Client.Problems));
    }

    [Fact]
    public void The_side_panel_shows_the_whole_way_up_with_its_crystals()
    {
        Enter();
        Client.Stage.Scenes.FindAll<SpireProgressPanelHandleMediator>().Single().FireHandlePressed();
        Client.Host.RunFor(3);
        Photograph("panel");
        Assert.True(Client.Problems.Count == 0, string.Join('\n', Client.Problems));
    }

    /// <summary>Leaves a battle after its first wave and goes on with it after a restart.</summary>
    private void TakeUpBattle()
    {
        AwaitSpire();
        // The wave is won in the world without the client, so the restarted client finds a battle
        // under way and offers to resume it.
        Visit(SpireSamples.WinFirstWave);
        Client.Restart();
        Player.Until(() => Player.Reads("still in combat"));
        Player.Click("accept");
        Client.RunUntil(GameStateId.Spire);
    }

    /// <summary>
    /// Shown only when there is a view for each crystal of the tower, not as soon as the first
    /// appears.
    /// </summary>
    private void ShowCrystals() => Show(
        DialogConstants.OwnGuildWindow, "SpireContributorsTab_content",
        () => Client.Stage.Scenes.FindAll<SpireCrystalView>().Count() == SpireTower.Crystals.Length);

    /// <summary>
    /// Opens a window at the given tab, waits for its content, takes a picture named after the tab
    /// and closes everything, so that the next step starts without windows.
    /// </summary>
    private void Show(Dialog window, string tab, Func<bool> isShown)
    {
        Client.Get<OpenDialogCommand>().Execute(window);

        // An event's greeting may have come first.
        Client.RunUntil(() => Windows.CurrentOpenedDialog is { FinishedAnimating: true } top && top.Dialog == window);
        // The tab is opened through the window's mediator, which is why the window must first be
        // on top and done with its animation.
        Client.Get<IDialogSystemDataProvider>().GetMediatorForOpenDialogData(Windows.CurrentOpenedDialog!)!
            .OpenTab(Dialog.CreateNonModal(tab));
        Client.RunUntil(isShown);
        Client.Host.RunFor(2);
        Photograph(tab);
        Client.Get<CloseAllDialogsCommand>().Execute();
        Client.RunUntil(() => !Windows.HasOpenDialogs);
    }

    /// <summary>
    /// Changes the world in a turn of the player's own city; the client learns of changes to its
    /// climb only when it fetches them or restarts.
    /// </summary>
    private void Visit(Action<Turn> act) => Client.World.Visit(Client.Get<IOwnPlayerModelDataProvider>().Id, act);

    private ISpireMapPoint? At(int point) => Spire.GetSpireMapPoint(point);

    /// <summary>
    /// Plays one turn of a talk. The turn's number is kept before submitting and the wait is for a
    /// higher one, so the talk must be in progress when this is called.
    /// </summary>
    private void Offer(IDiplomacyDataProvider talk)
    {
        var turn = talk.CurrentSpireDiplomacyData!.CurrentTurn;
        ChooseGoods();
        Photograph($"turn {turn}");
        Player.Click("submitButton");
        Client.RunUntil(() => talk.CurrentSpireDiplomacyData.CurrentTurn > turn);
        Client.Host.RunFor(1);
        Photograph($"answer {turn}");
    }

    private void ChooseGoods()
    {
        Client.Host.RunFor(1);
        // Clicks the first slot that can still be used until the offer can be submitted or paid
        // for. If the goods are chosen already, nothing is clicked.
        while (!Player.CanUse("submitButton") && !Player.CanUse("premiumButton"))
        {
            Client.Host.Click(Client.Stage.Scenes.FindAll<DiplomacyOptionSlotView>()
                .First(slot => slot.Node.GetInChildren<Button>() is { IsInteractable: true }));
            Client.Host.RunFor(0.6);
        }
    }

    /// <summary>
    /// Waits until the encounter window is open and has had a second to settle. The guard's point
    /// must be reachable on the map.
    /// </summary>
    private void OpenGuard(int point = 1)
    {
        Player.Click(Guard(point));
        Client.RunUntil(() => Windows.HasOpenDialog(DialogConstants.SpireEncounter), 8);
        Client.Host.RunFor(1);
    }

    /// <summary>
    /// Expects the deploy view to be open, fills up to five squads and returns after OK on the
    /// victory; a defeat would leave it waiting.
    /// </summary>
    private void Fight()
    {
        foreach (var slot in Client.Stage.Scenes.FindAll<DeploySlotView>().Take(5))
            Client.Host.Click(slot);
        Photograph("army");
        Player.Click("fightButton");
        Player.Until(() => Player.Reads("Victory!"));
        Client.Host.RunFor(2);
        Photograph("battle");
        Player.Click("okButton");
    }

    /// <summary>
    /// Needs a point that is Rewarding and no open window: the wait after the click takes any
    /// window for the reward, which is then closed.
    /// </summary>
    private void TakeChest()
    {
        Client.Host.RunFor(1.5);
        Player.Click("chestButton");
        Client.RunUntil(() => Windows.HasOpenDialogs);
        Client.Host.RunFor(2);
        Photograph("reward");
        Client.Get<CloseDialogCommand>().Execute(Windows.CurrentOpenedDialog!);
        Client.RunUntil(() => !Windows.HasOpenDialogs);
        Client.Host.RunFor(1);
    }

    /// <summary>
    /// Inactive buttons are included so that a button switched off is found and reported as off,
    /// instead of as null.
    /// </summary>
    private bool IsButtonOn() =>
        Client.Find<SpireNavigationButton>().Node.GetInChildren<Button>(includeInactive: true)!.Interactable;

    /// <summary>
    /// Sorts the guards by height, so the lowest is the guard of point 1, and takes the one that
    /// SpireNumber names.
    /// </summary>
    private Button Guard(int point) => Client.Stage.Scenes.FindAll<SpireMapPointEncounterView>()
        .OrderBy(view => view.Node.Position.Y).ElementAt(SpireNumber(point)).Node.GetAllInChildren<Button>().First();

    /// <summary>
    /// Turns a point into the index of its guard. Each fifth point is a gate without a guard:
    /// points 4 and 6 give 3 and 4, and point 19 gives 18 - 3 = 15. Do not call it for a gate, as
    /// point 5 gives the index of point 6.
    /// </summary>
    private static int SpireNumber(int point) => point - 1 - (point - 1) / 5;

    /// <summary>
    /// Closes windows one after another as their animations end, and returns when the event is
    /// active, the spire runs and no window is left. A window that is already closing is passed
    /// over, so it is not closed twice.
    /// </summary>
    private void AwaitSpire() => Client.RunUntil(() =>
    {
        if (Windows.CurrentOpenedDialog is { FinishedAnimating: true, IsClosing: false } window)
        {
            Photograph("window " + window.DialogName);
            Client.Get<CloseDialogCommand>().Execute(window);
        }

        return Client.Get<ISeasonalEventsModelDataProvider>().IsSeasonalEventActiveByType(SeasonalEventType.SPIRE)
            && Spire.GetSpireState().IsSpireRunning() && !Windows.HasOpenDialogs;
    });

    /// <summary>
    /// Awaits the spire itself, so it may be called with or without AwaitSpire before it, and
    /// returns a second after the spire's state is reached.
    /// </summary>
    private void Enter()
    {
        AwaitSpire();
        Client.Get<ICityMapCameraController>().ZoomOut();
        Client.Host.RunFor(1);
        Photograph("city");
        Client.Get<OpenGameStateCommand>().Execute(GameStateId.Spire);
        Client.RunUntil(GameStateId.Spire);
        Client.Host.RunFor(1);
    }

    private void Photograph(string name)
    {
        if (PictureFolder is not null)
            Client.Host.SavePicture(Path.Combine(Directory.CreateDirectory(PictureFolder).FullName, $"spire-{name}.png"));
    }
}
