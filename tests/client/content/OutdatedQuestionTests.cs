using System.Text.RegularExpressions;
using Tessary.Client.Engine.Ui;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Buildings.Production;
using Tessary.Client.Game.Fellowships;
using Tessary.Client.Game.Inventory;
using Tessary.Client.Game.Inventory.Crafting;
using Tessary.Client.Game.Inventory.InstantItems;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Shop.Window;
using Tessary.Client.Game.Social.Players;
using Tessary.Client.Game.Spire.Cauldron.Brewing;
using Tessary.Client.Tests.Game;
using Tessary.World;
using Tessary.World.Features;
using Tessary.World.Game;

namespace Tessary.Client.Tests.Content;

/// <summary>
/// Asks questions, lets the world go on under each, and answers it. Whatever the player pays, gives up or gets at a click must be
/// what the screen said at that click. A question that is out of date may also do nothing, but never shows an error message.
/// </summary>
public sealed partial class OutdatedQuestionTests : IDisposable
{
    private const int Hour = 3600, Day = 24 * Hour, Plenty = 5000;

    // A request may wait a second for others, and a purchase in the shop takes two requests.
    private const double SecondsToAnswer = 2.5;

    /// <summary>Free ground beside a trail of the advanced city.</summary>
    private static readonly (int X, int Y) Plot = (25, 41);

    private static readonly string[] Goods =
        [Resources.Money, Resources.Premium, Resources.Fragments, Brewing.WitchPoints, "marble"];

    private static readonly string[] Yes = ["accept", "acceptButton", "confirmButton", "sellButton", "successful"];

    /// <summary>What texts say about the player's belongings without a number.</summary>
    private static readonly (string Words, string Belonging)[] Promises =
    [
        ("You will get back", "buildings"),
        ("You will get nothing back", "buildings"),
        ("goes back into your inventory", "buildings"),
        ("goes back into your inventory", "prizes"),
        ("cancel the construction", "buildings"),
        ("perks will be reset", "perks"),
    ];

    /// <summary>The world ends many things up to two seconds early, and the client shows the end a little late.</summary>
    private static readonly double[] AroundTheEnd = [2, 1.5, 1, 0.5, 0, -0.5];

    /// <summary>
    /// How to ask, after how many clicks the world goes on, and how many seconds before an end the next click comes. At the first
    /// of these moments, the question is still up to date and must do what it says.
    /// </summary>
    private static readonly (string What, Func<OutdatedQuestionTests, Question> Ask, int Clicks, double[] SecondsLeft)[]
        Questions =
    [
        ("Sell a new building for diamonds", test => test.Sell("A_Humans_Monument1_1"), 1, [15, .. AroundTheEnd]),
        ("Sell a prize", test => test.Sell("A_All_FrogBasin_20", isPrize: true), 0, [8, .. AroundTheEnd]),
        ("Sell a site", test => test.Sell("R_Humans_Residential_1"), 0, [8, 1, -0.5]),
        ("Cancel a wonder's construction", test => test.CancelWonder(), 1, [11, 1, -0.5]),
        ("Brew while a potion makes it cheaper", test => test.Brew(), 0, [3, -3]),
        ("Brew with a boost that was typed late", test => test.Brew(boost: 100), 0, [3]),
        ("Craft a recipe that gives way to others", test => test.Craft(), 1, [3, -1]),
        ("Cancel a recipe", test => test.Interfere("cancelButton"), 0, [30, 1, -0.5]),
        ("Finish a recipe", test => test.Interfere("instantFinishButton"), 1, [30, .. AroundTheEnd]),
        ("Hire a merchant before the Main Hall makes him dearer", test => test.Hire(), 0, [4, -3]),
        ("Cancel the second order", test => test.Train("cancelProductionButton", 1), 0, [30, .. AroundTheEnd]),
        ("Finish the first order", test => test.Train("instantFinishButton", 0), 0, [30, 2, 1]),
        ("Finish the first order, and agree late", test => test.Train("instantFinishButton", 0), 1, [30, .. AroundTheEnd]),
        ("Shorten three orders by the five hours that they take", test => test.Shorten(), 0, [2 * Hour]),
        ("Reset the perks on the free day", test => test.ResetPerks(), 1, [20, -1]),
        ("Buy diamonds with the week's bonus", test => test.Buy(), 0, [20, -1]),
    ];

    private readonly Mayor mayor = new(StartingWorld.Advanced);
    private readonly List<string> faults = [];
    private readonly Dictionary<string, int> said = [];
    private Dictionary<string, int> before = [];
    private int preparations;

    private HeadlessHost Host => mayor.Client.Host;

    private Core.Accounts.Player Player => mayor.Player;

    private double Now => Host.Clock.GetUtcNow().ToUnixTimeMilliseconds() / 1000.0;

    private Node View => mayor.Get<IDialogSystemDataProvider>().GetMediatorForOpenDialogData(Player.Window!)!.Node;

    public void Dispose() => mayor.Dispose();

    [Fact]
    public void What_a_player_agrees_to_is_what_happens()
    {
        mayor.AwaitEvent();
        Host.FrameLength = TimeSpan.FromSeconds(0.1);
        foreach (var (what, ask, clicks, moments) in Questions)
        {
            foreach (var (index, left) in moments.Index())
            {
                var error = Answer(ask(this), clicks, left);
                var (promised, changed) = (Say(said), Say(Changes()));
                if (changed != promised && (changed != "" || index == 0))
                    faults.Add($"{what}, {left} s before the end: \"{promised}\" was said, \"{changed}\" came.");
                if (error is not null)
                    faults.Add($"{what}, {left} s before the end: {error}");
            }
        }

        Assert.True(
            faults.Count == 0,
            "Something else came than the screen had said. If you have only changed a text, change its words in Promises, too.\n"
            + string.Join('\n', faults));
    }

    [GeneratedRegex(@"^-?(\d+)$|costs (\d+) Diamonds now")]
    private static partial Regex Number();

    /// <summary>
    /// What the player has. Goods and orders are named after the icons that stand beside their numbers on the screen.
    /// </summary>
    private static Dictionary<string, int> Describe(Turn turn)
    {
        var city = turn.City;
        var belongings = Goods.ToDictionary(good => $"ui_icon_res_{good}", good => city.Stock[good]);
        belongings["buildings"] = city.Buildings.Count;
        belongings["prizes"] = city.Inventory.Where(item => item.Type == Inventory.Buildings).Sum(item => item.Amount);
        belongings["perks"] = turn.Players.FindFellowship(turn.Player.Fellowship)?.Perks.Count ?? 0;

        // Leaves out an order that ends by itself under the question.
        foreach (var order in city.Orders.Where(order => order.Due > turn.Now + 60))
            belongings[$"ui_units_{city.Get(order.BuildingId).Blueprint.ProductOf(order.Option)!.Resource}"] = order.Amount;

        // A goblet without an effect brings back a part of what was paid.
        if (city.Kettle.Goblet is { } goblet)
            belongings[$"ui_icon_res_{Resources.Fragments}"] -= goblet.Refund + goblet.PremiumRefund;
        return belongings;
    }

    private static string Say(Dictionary<string, int> amounts) =>
        string.Join(", ", amounts.Where(each => each.Value != 0).Select(each => $"{each.Value} {each.Key}").Order());

    /// <summary>Clicks and agrees until nothing more is asked. Returns the error message that the player sees, if any.</summary>
    private string? Answer(Question question, int clicks, double left)
    {
        var (end, button, shown) = (question.End, (Button?)question.Button, question.Shown);
        var seen = mayor.Get<IDialogModelDataProvider>().GetOpenDialogs();
        string? error = null;
        while (button is not null)
        {
            if (clicks-- == 0)
                Host.RunFor(end - left - Now);

            // On a busy machine, the loading blocker may still lie over all buttons.
            Player.Until(() => !mayor.Get<ILoadingBlocker>().IsShown());
            if (button.IsDestroyed || !Player.CanUse(button))
                break;
            Array.ForEach(shown, Read);
            Host.Click(button);
            for (var clicked = Now; !IsAsked() && Now < clicked + SecondsToAnswer;)
                Host.RunFrames();
            if (!IsAsked())
                break;
            seen.Add(Player.Window!);
            if (Player.Window!.Dialog == DialogConstants.GenericErrorPopup)
                error = View.Read();
            shown = [View];
            button = View.GetAllInChildren<Button>().Find(each => Yes.Contains(each.Node.Name));
        }

        mayor.Get<CloseAllDialogsCommand>().Execute();
        Host.RunFor(SecondsToAnswer);
        return error;

        bool IsAsked() => Player.Window is { FinishedAnimating: true } window && !seen.Contains(window);
    }

    private void Read(Node node)
    {
        foreach (var text in node.GetAllInChildren<Text>().Where(text => text.IsActiveAndEnabled))
        {
            foreach (var (_, belonging) in Promises.Where(promise => text.Text.Contains(promise.Words)))
                said[belonging] = 1;
            if (Number().Match(text.Text) is not { Success: true } number)
                continue;
            var icon = number.Groups[2].Success ? $"ui_icon_res_{Resources.Premium}" : text.Node.Parent!.GetAllInChildren<Image>()
                .Select(image => image.Sprite?.Name ?? "").FirstOrDefault(before.ContainsKey);
            if (icon is not null)
                said[icon] = int.Parse(number.Groups[1].Value + number.Groups[2].Value);
        }
    }

    private Dictionary<string, int> Changes()
    {
        var after = Look(Describe);
        return before.Keys.Union(after.Keys)
            .ToDictionary(key => key, key => Math.Abs(after.GetValueOrDefault(key) - before.GetValueOrDefault(key)));
    }

    /// <summary>Looks at the world without any effect on it, because a turn that fails is undone.</summary>
    private T Look<T>(Func<Turn, T> look)
    {
        var answer = default(T);
        Assert.Throws<OperationCanceledException>(() => Visit(turn =>
        {
            answer = look(turn);
            throw new OperationCanceledException();
        }));
        return answer!;
    }

    private void Visit(Action<Turn> act) => mayor.Client.World.Visit(mayor.Get<IOwnPlayerModelDataProvider>().Id, act);

    /// <summary>Prepares the city for a question, and waits until the client knows of it.</summary>
    /// <param name="act">Returns when the world ends what the question is about.</param>
    private long Prepare(Func<Turn, long> act)
    {
        var end = 0L;
        Visit(turn =>
        {
            var city = turn.City;
            city.Buildings.RemoveAll(building => (building.X, building.Y) == Plot);
            city.Kettle = new Kettle { IsWelcomed = true };
            city.Orders = [];
            foreach (var good in Goods)
                city.Stock.Add(good, Plenty - city.Stock[good]);
            city.Stock.Add(Resources.Money, ++preparations);
            end = act(turn);
        });

        mayor.Get<ResourceRefreshCommand>().Execute();
        Player.Until(() => mayor.Has(ResourceType.MONEY) == Plenty + preparations);
        Host.RunFrames();
        mayor.Get<CloseAllDialogsCommand>().Execute();
        mayor.AwaitNoWindow();
        said.Clear();
        before = Look(Describe);
        return end;
    }

    /// <summary>Lets the days pass until shortly before this moment.</summary>
    private void GoOnUntil(long end)
    {
        if (end - Now < 50)
            return;
        mayor.Wait((int)(end - Now) - 50);
        mayor.CloseGreetings();
        before = Look(Describe);
    }

    private List<T> All<T>() where T : Component =>
        [.. mayor.Client.Stage.Scenes.FindAll<T>().Where(each => each.Node.IsActiveInHierarchy)];

    private Button Await(string button) => (Button)Player.Reachable(button);

    private void Open<T>(Dialog<T> window, T about, Dialog tab)
    {
        mayor.Get<OpenDialogCommand>().Execute(window, about, tab);
        Player.See(window);
    }

    private Question Sell(string id, bool isPrize = false)
    {
        Prepare(turn =>
        {
            if (isPrize)
                Inventory.Add(turn.City, Inventory.Buildings, id);
            return 0;
        });
        if (isPrize)
            mayor.Get<PlaceCityEntityItemCommand>().Execute(
                mayor.Get<IInventoryDataProvider>().GetCityEntityItemForConfig(mayor.Config(id))!, new(Plot.X, Plot.Y));
        else
            mayor.Place(id, Plot.X, Plot.Y);
        var building = mayor.Entities[^1];
        mayor.AwaitAnswers();
        Player.Open(DialogConstants.SellBuilding, building);
        Player.See(DialogConstants.SellBuilding);
        before = Look(Describe);
        return new(Look(turn => turn.City.Get(building.Id).Due), Await("confirmButton"), View);
    }

    private Question CancelWonder()
    {
        var id = 0;
        var end = Prepare(turn =>
        {
            var kind = turn.City.Find(Role.Wonder)!.Blueprint.Design.Key;
            var site = turn.City.Add(Blueprints.Get(turn.City.People, kind), Plot.X, Plot.Y);
            id = site.Id;
            return turn.City.Put(site with { Activity = Activity.UnderConstruction, Due = turn.Now + 14 }).Due;
        });
        new Visit(mayor).Open(mayor.City.GetEntityById(id)!);
        return new(end, Await("cancelButton"));
    }

    private Question Brew(int boost = 0)
    {
        var end = Prepare(turn =>
        {
            turn.City.Stock.Add(Tournaments.Goblets, 1 - turn.City.Stock[Tournaments.Goblets]);
            turn.City.Kettle.Potions.Add(new Potion(1, "thrift", 0.2, Day, false, turn.Now + 12));
            return turn.Now + 12;
        });
        Open(DialogConstants.CityEntityAcademy, mayor.City.GetAcademy()!, DialogConstants.MagicAcademyCauldron_content);
        Player.Click("openBrewingCauldronWindowButton");
        Player.See(DialogConstants.CauldronWindow);
        foreach (var ingredient in All<CauldronIngredientView>().Where(view => !view.Ingredient.IsPremium).Take(6))
            Player.Click(ingredient.Node.Named("addButton").Require<Button>());
        Player.Click("brewButton");
        if (boost > 0)
            Player.Type("spellFragmentBoostView", boost);
        Player.See(DialogConstants.CauldronPotionReadyPopup);
        return new(end, Await("drinkButton"), View);
    }

    private Question Craft()
    {
        var end = Prepare(turn =>
        {
            var recipe = Recipe.All.First(recipe => recipe.Costs.ContainsKey("planks"));
            turn.City.Stock.Add("planks", -turn.City.Stock["planks"]);
            turn.City.Workbench = new Workbench { Offer = [recipe.Id], RefreshDue = turn.Now + 8 };
            return turn.Now + 8;
        });
        Open(DialogConstants.CityEntityAcademy, mayor.City.GetAcademy()!, DialogConstants.CraftingContent);
        var button = Await("recipeButton");
        Read(All<RecipeSlotMediator>()[0].Node);
        Player.Click(button);
        return new(end, Await("premiumButton"));
    }

    private Question Interfere(string button)
    {
        var end = Prepare(turn =>
        {
            var recipe = Recipe.All.First(recipe => recipe.Costs.ContainsKey("marble")).Id;
            var due = turn.Now + 35;
            turn.City.Workbench = new Workbench { Offer = [recipe], Active = recipe, ActiveDue = due, RefreshDue = due + Day };
            return due;
        });
        Open(DialogConstants.CityEntityAcademy, mayor.City.GetAcademy()!, DialogConstants.CraftingContent);

        // What the recipe's card says comes back to a player who cancels.
        return new(end, Await(button), button == "cancelButton" ? All<RecipeSlotMediator>()[0].Node : Await(button).Node);
    }

    private Question Hire()
    {
        var end = Prepare(turn =>
        {
            var hall = turn.City.Find(Role.TownHall)!;
            turn.City.Merchants.Clear();
            return turn.City.Put(hall with { Activity = Activity.UnderConstruction, Due = turn.Now + 8 }).Due;
        });
        Open(DialogConstants.CityEntityTrader, mayor.City.GetTrader()!, DialogConstants.TabMerchant);
        return new(end, Await("hireResourceCostButton"), Await("hireResourceCostButton").Node);
    }

    private Question Train(string button, int place)
    {
        var end = OpenBarracks(secondsEach: 2 * Hour, firstEnd: 35);
        var slot = All<QueueSlotView>()[place].Node;
        var chosen = slot.GetAllInChildren<Button>().Find(each => each.Node.Name == button) ?? Await(button);
        return new(end, chosen, slot, chosen.Node);
    }

    private Question Shorten()
    {
        var end = OpenBarracks(secondsEach: 5 * Hour / 3, firstEnd: 5 * Hour / 3);
        var slots = All<QueueSlotView>().ConvertAll(slot => slot.Node);
        Player.Click("reduceTimeButton");
        Player.See(DialogConstants.ReduceTime);
        var item = All<InstantItemView>().Find(item => item.Node.Read().Contains("5h"))!.Node;
        Player.Click(item.Named("mainButton").Require<Button>());
        return new(end, Await("useItemButton"), [.. slots]);
    }

    private long OpenBarracks(int secondsEach, int firstEnd)
    {
        var id = 0;
        var end = Prepare(turn =>
        {
            id = turn.City.Find(Role.Barracks)!.Id;
            Inventory.Add(turn.City, Inventory.Items, "INS_TR_AMT_4");
            turn.City.Orders = [.. Enumerable.Range(0, 3).Select(
                place => new Order(id, place + 1, 5 * place + 5, secondsEach, turn.Now + firstEnd + place * secondsEach))];
            return turn.Now + firstEnd;
        });
        new Visit(mayor).Open(mayor.City.GetEntityById(id)!);
        Await("instantFinishButton");
        return end;
    }

    private Question ResetPerks()
    {
        var end = Prepare(turn =>
        {
            if (turn.Player.Fellowship == 0)
                Membership.Enter(turn, turn.Player, turn.Players.FindFellowship(7)!, Fellowship.Archmage);
            turn.Players.FindFellowship(turn.Player.Fellowship)!.Perks = new() { [Perk.Knowledge.Id] = 1 };
            return (turn.Now / Day + 1) * Day;
        });
        GoOnUntil(end);
        mayor.Get<OpenDialogCommand>().Execute(DialogConstants.OwnGuildWindow, DialogConstants.GuildPerksWindowContent);
        return new(end, Await("resetAllButton"), Await("resetAllButton").Node);
    }

    private Question Buy()
    {
        var end = Prepare(turn => Pack.BonusEnd(turn.Now));
        GoOnUntil(end);
        Player.Click("premium");
        Await("buyButton");
        var card = All<BundleProductCard>().Find(card => card.Node.Named("bonusContainer").ActiveSelf)!.Node;
        var button = card.Named("buyButton").Require<Button>();
        for (var list = card.GetInParents<ScrollView>()!; !Player.CanUse(button); Host.RunFrames())
            list.HorizontalNormalizedPosition += 0.1f;
        return new(end, button, card);
    }

    /// <param name="End">When the world ends what the question is about.</param>
    /// <param name="Button">The first button to click.</param>
    /// <param name="Shown">What on the screen tells what the button does.</param>
    private sealed record Question(long End, Button Button, params Node[] Shown);
}
