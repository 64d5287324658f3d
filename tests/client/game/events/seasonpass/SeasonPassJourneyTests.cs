/*
 * Plays a season through its windows, with a Mayor that holds both the client and the world behind
 * it. Tests reach a window through Open, act with Press and take what they win with CloseReward,
 * which also proves that a reward was shown. Between steps the client runs on until its providers
 * report the change, since answers and animations take time. What would need days of play is
 * brought about in the world instead, by waiting, granting or fulfilling quests.
 */
using Tessary.Api.Records;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Events.SeasonPass;
using Tessary.Client.Game.Events.SeasonPass.Quests;
using Tessary.Client.Game.Events.Theater;
using Tessary.Client.Game.Hud.FlyingIcons;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Rewards.Views;
using Tessary.Client.Game.Shop;
using Tessary.Client.Game.Shop.Payment;
using Tessary.Client.Game.Social.Players;
using Tessary.World;
using Tessary.World.Features;

namespace Tessary.Client.Tests.Game;

/// <summary>A season, played through its windows against the real world.</summary>
public sealed class SeasonPassJourneyTests : IDisposable
{
    /// <summary>
    /// In seconds, the unit in which the tests hand time to the mayor.
    /// </summary>
    private const int Day = 86_400;

    private readonly Mayor mayor = new(StartingWorld.Advanced);
    /// <summary>
    /// Problems noted before the test acts, which AssertNoProblems leaves out.
    /// </summary>
    private readonly IReadOnlyList<string> problemsOfStart;

    public SeasonPassJourneyTests() => problemsOfStart = Client.Problems;

    /// <summary>
    /// Asked of the mayor on each use, as are the providers below, so that code after a Restart
    /// does not hold on to a provider fetched before it.
    /// </summary>
    private TestClient Client => mayor.Client;

    private IDialogModelDataProvider Windows => Client.Get<IDialogModelDataProvider>();

    private ISeasonPassDataProvider Season => Client.Get<ISeasonPassDataProvider>();

    private int PlayerId => Client.Get<IOwnPlayerModelDataProvider>().Id;

    public void Dispose() => mayor.Dispose();

    [Fact]
    public void Four_daily_quests_open_the_locks_of_the_chest_and_the_next_day_brings_new_ones()
    {
        Open(DialogConstants.SeasonPassQuestsOverview);
        Client.Host.RunFor(2);
        Fulfil();
        Client.Snap("season-done");

        // The counter is also the expected stock of keys: each claim has to bring exactly one
        // before the next is made.
        for (var keys = 1; keys <= 4; keys++)
        {
            // The weekly card is a kind of SeasonPassQuestCard and would be found as well, so it
            // is ruled out by its type.
            Press(
                "claimButton", Client.Stage.Scenes.FindAll<SeasonPassQuestCard>()
                    .First(card => card is not SeasonPassWeeklyQuestCard).Node);
            // Short enough to catch the blimp in flight. The 2.5 seconds at the end of the round
            // give it time to be gone, or the next round could find two and fail.
            Client.Host.RunFor(0.4);
            Assert.Single(Client.Stage.Scenes.FindAll<FlyingBlimpView>());
            Client.Snap($"season-key-{keys}");
            Client.RunUntil(() => mayor.Has(ResourceType.SEASON_DAILY_KEYS) == keys);
            Client.Host.RunFor(2.5);
        }

        Assert.Equal(4, Client.Stage.Scenes.FindAll<SeasonPassCompletedDailyQuestCard>().Count());
        Client.Snap("season-chest");
        Press("claimButton", Client.Find<SeasonPassDailyQuestProgressionView>().Node);
        CloseReward("season-chest-reward");
        Client.RunUntil(() => Season.GetSeasonPassEventProperty()!.HasClaimedDailyChest);
        Client.Host.RunFor(1);
        Client.Snap("season-chest-claimed");

        mayor.Wait(Day);
        // The new quests and the loss of the old keys have to be seen together. The cards are
        // awaited separately afterwards, because the window follows the data.
        Client.RunUntil(() => Season.GetDailyQuests().Count == 4 && mayor.Has(ResourceType.SEASON_DAILY_KEYS) == 0);
        Client.RunUntil(
            () => Client.Stage.Scenes.FindAll<SeasonPassQuestCard>().Count(card => card is not SeasonPassWeeklyQuestCard) == 4);
        Assert.Equal(
            "locks_1", Client.Find<SeasonPassDailyQuestProgressionView>().Node.GetInChildren<SkeletalAnimation>()!.Current);
        AssertNoProblems();
    }

    [Fact]
    public void A_claim_that_was_refused_can_be_made_again()
    {
        Open(DialogConstants.SeasonPassRewardsOverview);
        Press("scrollBackButton", Client.Find<SeasonPassRewardLaneMediator>().Node);
        Client.Host.RunFor(2);
        // Has to be in place before the first press, whose claim it refuses; the second press goes
        // through.
        mayor.Faults.Refuse("SeasonPassService.claimReward", new SoftGameExceptionVO { title = "No", message = "No." });
        var lane = Client.Find<SeasonPassRewardsOverviewMediator>().Node;

        // The name carries the level and the index of the reward: level 1, reward 0. The last line
        // expects that same 0 as the claimed index.
        Press("ClaimButton_1_0", lane);
        // Either sign shows that the refusal has arrived: a noted problem or a request for fresh
        // events. Without the wait the second press could come while the first claim is still
        // open.
        Client.RunUntil(() => Client.Problems.Count > 0 || mayor.Faults.Seen("SeasonalEventsService.requestEventsUpdate") > 0);
        mayor.Player.Click("buttonComponent");

        Press("ClaimButton_1_0", lane);
        CloseReward("season-claimed");
        Assert.Equal(0, Season.GetClaimedIndex(1));
    }

    [Fact]
    public void The_pass_makes_the_rewards_of_levels_already_reached_claimable()
    {
        Open(DialogConstants.SeasonPassRewardsOverview);
        // The state before the purchase: level 26 is held back for want of the pass, while level 1
        // has a reward that can be claimed without it.
        Assert.Equal(RewardClaimState.Unavailable, Season.GetRewardClaimState(26, 0));
        Assert.Equal(1, Season.GetNextRewardToClaim());

        Press("premiumBuyButton/button", Client.Find<SeasonPassRewardsOverviewMediator>().Node);
        Client.RunUntil(() => Windows.HasOpenDialog(DialogConstants.BuyWithPremiumConfirmation));
        Client.Host.RunFor(0.5);
        mayor.Player.Click("acceptButton");
        Client.RunUntil(() => Windows.HasOpenDialog(DialogConstants.SeasonPassBuyingReward));
        Client.Host.RunFor(1);
        Client.Snap("season-bought");
        Client.Find<OpenCurrencyEventChestRewardContent>().Close();
        Client.RunUntil(() => Season.HasSeasonPass());
        Client.Host.RunFor(1);
        Client.Snap("season-lane-with-pass");

        // Assert.Single hands back the one element, so this checks both that there is just one
        // bonus and that it is worth 2.
        Assert.Equal(2, Assert.Single(Season.GetSeasonPassDailyChestBonusRewards()).Value);
        Press("ClaimButton_26_0", Client.Find<SeasonPassRewardsOverviewMediator>().Node);
        CloseReward("season-reward");
        Client.RunUntil(() => Season.GetClaimedIndex(26) == 0);
        // The restarted client has to learn its state from the world again, so the checks after it
        // show that the pass and the claim were kept there and not merely displayed.
        Client.Restart();
        mayor.Player.Reach(GameStateId.City);
        Client.RunUntil(() => Season.IsSeasonActive());
        Assert.Equal((true, RewardClaimState.ClaimedThis), (Season.HasSeasonPass(), Season.GetRewardClaimState(26, 0)));
        AssertNoProblems();
    }

    [Fact]
    public void While_the_shop_has_the_pass_on_offer_its_button_leads_there()
    {
        // The sale is awaited only after four days have gone by in the world, and the window is
        // opened after that, so that it shows the offer from the start.
        mayor.Wait(4 * Day);
        Client.RunUntil(() => Season.IsSeasonPassSaleActivated());
        Open(DialogConstants.SeasonPassQuestsOverview);
        Client.Snap("season-sale");

        Press("storeBuyButton/button", Client.Find<SeasonPassQuestOverviewMediator>().Node);
        mayor.Player.See(DialogConstants.ShopWindow);
        mayor.Player.Until(() => mayor.Get<IShopService>().CurrentState == ShopStates.Opened);
        Client.Host.RunFor(1);
        Client.Snap("season-shop");
        var model = mayor.Get<IPremiumShopModelDataProvider>();
        // Single throws on no match as well as on several, so exactly one product in the shop has
        // to belong to the current sale.
        mayor.Get<PremiumShopBuyProductCommand>().Execute(
            model.GetAllCashShopGroups().SelectMany(group => group.Products)
                .Single(product => Season.IsCurrentSale(product.OfferId)));
        mayor.Player.Click("successful");
        mayor.Player.See(DialogConstants.PaymentSuccessPopup);

        // The purchase has to do two things: give the pass and take the offer away.
        Client.RunUntil(() => Season.HasSeasonPass() && !Season.IsSeasonPassSaleActivated());
        AssertNoProblems();
    }

    [Fact]
    public void Beyond_the_last_level_petals_bring_blessings_that_open_chests()
    {
        Client.RunUntil(() => Season.IsSeasonActive());
        Client.World.Grant(PlayerId, "season_xp", 1800);
        Client.RunUntil(() => mayor.Has(ResourceType.SEASON_BLESSING) == 2);
        Open(DialogConstants.SeasonPassRewardsOverview);
        Client.Host.RunFor(1);
        Client.Snap("season-blessings");
        var chests = Client.Stage.Scenes.FindAll<SeasonBlessingsChestView>().ToList();
        // Two blessings make two of the three chests usable. The views were put in a list, so the
        // index used for the press below means the same chest as here.
        Assert.Equal([true, true, false], chests.Select(chest => chest.Node.Named("button").Require<Button>().Interactable));

        Press("button", chests[1].Node);
        CloseReward("season-blessing-reward");

        Client.RunUntil(() => mayor.Has(ResourceType.SEASON_BLESSING) == 1);
        // Opening a chest uses up a blessing but leaves the level where the petals have brought
        // it.
        Assert.Equal(32, Season.GetCurrentLevelId());
        AssertNoProblems();
    }

    [Fact]
    public void A_season_that_ends_closes_its_windows_and_hands_over_what_was_left()
    {
        Open(DialogConstants.SeasonPassQuestsOverview);

        mayor.Wait(28 * Day);

        Client.RunUntil(() => !Windows.HasOpenDialog(DialogConstants.SeasonPassQuestsOverview));
        CloseReward("season-over");
        Assert.False(Season.IsSeasonActive());
        Assert.Equal("last", Season.GetMostRecentSeason()!.State);
    }

    [Fact]
    public void What_a_season_has_left_is_handed_over_at_the_next_login()
    {
        Client.RunUntil(() => Season.IsSeasonActive());
        // The days are skipped as part of the restart, so the season ends while nobody is playing.
        // CloseReward then does the checking, as it waits for the reward window to come up by
        // itself.
        Client.Restart(client => client.Host.Skip(TimeSpan.FromDays(28)));
        CloseReward("season-left");
    }

    private void Open(Dialog window)
    {
        Client.RunUntil(() => Season.IsSeasonActive());

        // Events and gifts announce themselves one after the other.
        Client.RunUntil(() =>
        {
            // The condition acts as well as tests: each check closes what is open and looks again,
            // so the wait ends at the first moment without a dialog.
            if (Windows.HasOpenDialogs)
                Client.Get<CloseAllDialogsCommand>().Execute();
            return !Windows.HasOpenDialogs;
        });
        Client.Get<OpenDialogCommand>().Execute(window);
        Client.RunUntil(() => Windows.HasOpenDialog(window));
        Client.Host.RunFor(1);
    }

    /// <summary>
    /// Writes each goal's amount as its count, so goals of 3 and 5 give counts of 3 and 5. This
    /// happens in the world, and the client hears of it later, hence the wait for four claimable
    /// quests.
    /// </summary>
    private void Fulfil()
    {
        Client.World.Visit(PlayerId, turn =>
        {
            foreach (var quest in turn.City.Quests.Where(quest => quest.Kind is SeasonQuests))
                quest.Counts = [.. quest.Goals.Select(goal => goal.Amount)];
        });
        Client.RunUntil(() => Season.GetClaimableDailyQuests().Count == 4);
    }

    /// <summary>
    /// Follows the path one name at a time: premiumBuyButton/button finds the first name within the
    /// given node and the second within that. The starting node matters, because a name like
    /// claimButton occurs in several places.
    /// </summary>
    private void Press(string path, Node within)
    {
        var button = path.Split('/').Aggregate(within, (node, name) => node.Named(name)).Require<Button>();
        mayor.Player.Click(button);
    }

    /// <summary>
    /// Waits for the window before and after closing it, so the caller can go on with the window
    /// beneath. The picture is taken after a second, when the reward has had time to appear.
    /// </summary>
    private void CloseReward(string picture)
    {
        Client.RunUntil(() => Windows.HasOpenDialog(DialogConstants.SeasonPassThemedReward));
        Client.Host.RunFor(1);
        Client.Snap(picture);
        Client.Find<RewardPopupContentMediator>().Close();
        Client.RunUntil(() => !Windows.HasOpenDialog(DialogConstants.SeasonPassThemedReward));
        Client.Host.RunFor(0.5);
    }

    /// <summary>
    /// Comparing joined text with an empty one makes a failure print the problems themselves.
    /// Except works on sets, so a text already known from the start is ignored however often it
    /// returns.
    /// </summary>
    private void AssertNoProblems() => Assert.Equal("", string.Join('\n', Client.Problems.Except(problemsOfStart)));
}
