using System.Globalization;
using System.Text.RegularExpressions;
using Tessary.Api.Records;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Engine.Ui.Pickers;
using Tessary.Client.Game.Fellowships;
using Tessary.Client.Game.Quests;
using Tessary.Client.Game.Shop;
using Tessary.Client.Game.Social.Players;
using Tessary.Client.Tests.Game;
using Tessary.World;
using Tessary.World.Features;
using Tessary.World.Game;

namespace Tessary.Client.Tests.Content;

/// <summary>Opens windows in a real city, and compares the numbers on them with the world's own.</summary>
public sealed partial class ShownNumbersTests : IDisposable
{
    private const int Fragments = 100, SomeFellowship = 7;

    /// <summary>
    /// How to open each window, and which numbers it must show, in any order. The last word of `Texts` names the texts that show
    /// them. The words before it name nodes around these texts.
    /// </summary>
    private static readonly (Action<ShownNumbersTests> Open, (string Texts, Func<Turn, double[]> Numbers)[] Shown)[] Windows =
    [
        (test => test.Player.Click("premium"),
        [
            ("BundleCard amount", turn =>
                [.. Pack.Diamond.Select(pack => pack.Diamonds * (100 + pack.BonusAt(turn.Now)) / 100)]),
            ("BundleCard extraRewardText", _ => [Pack.Find("diamonds_5")!.Rewards[0].Amount]),
            ("BundleCard label", _ => [.. Pack.Diamond.Select(pack => pack.Cents / 100.0)]),
            ("PackageCard amount", _ => [.. Pack.Packages.Select(pack => pack.Diamonds)]),
        ]),
        (test => test.ClickInShop("backCardButton", Sales.Chests),
        [
            ("amountText", turn => [.. Pack.Packages[0].Rewards.Select(each => Payout.InChapter(each, turn.City).Amount)]),
        ]),
        (test => test.ClickInShop("buyButton", Resources.Premium), [("price", _ => [Pack.Diamond[0].Cents / 100.0])]),
        (test => test.Enter(Role.TownHall), [("amountText", turn => [.. Good.All.Select(good => turn.City.Stock[good.Id])])]),
        (test => test.Enter(Role.Culture), [("normalText", turn => [turn.City.Find(Role.Culture)!.Blueprint.Culture])]),
        (test => test.Enter(Role.Manufactory),
        [
            ("normalText", turn =>
                [Yield(turn, 4), Yield(turn, 5), 12, Yield(turn, 6), 48, Scores.Of(turn.City.Find(Role.Manufactory)!.Blueprint)]),
            ("revenueAmount", turn => [.. Enumerable.Range(1, 6).Select(option => Yield(turn, option))]),
            ("costs resourceText", turn =>
                [.. turn.City.Find(Role.Manufactory)!.Blueprint.Products.SelectMany(product => product.Costs.Values)]),
        ]),
        (test => test.Enter(Role.Workshop, "Upgrade"),
        [
            ("costs resourceText", turn => [.. turn.City.Find(Role.Workshop)!.Blueprint.Next!.Costs.Values]),
        ]),
        (test => test.Enter(Role.Trader, "Wholesaler"),
        [
            ("amount", turn => [.. Wholesaler.Describe(turn).npcTrades.Select(trade => trade.offer.value)]),
            ("WholesalePage label", turn =>
                [.. Wholesaler.Describe(turn).npcTrades.Select(trade => trade.need?.value ?? trade.money + trade.supplies)]),
        ]),
        (test => test.Enter(Role.Academy, "Crafting"),
        [
            ("itemAmount", turn => [.. Recipes(turn).Select(recipe => recipe.Reward.Amount)]),
            ("Recipe resourceText", turn => [.. Recipes(turn).SelectMany(recipe => recipe.Costs.Values)]),
            ("paybackAmount", turn => [.. Recipes(turn).Select(recipe => recipe.Payback + Crafting.PaybackBonus(turn.City))]),
        ]),
        (test => test.AddFragmentsToBrew(),
        [
            ("criticalChanceProgressBar textField", _ => [100 * CauldronFormulas.Brew([], Fragments, 0, []).CriticalChance]),
            ("brewingCostView resourceText", _ => [0, Fragments]),
        ]),
        (test => test.mayor.Get<OpenDialogCommand>().Execute(DialogConstants.TheaterZodiacMain),
        [
            ("eventCurrencyText", turn => [turn.City.Stock[EventChest.Currency]]),
            ("eventPaybackAmount", turn => [.. turn.City.EventPlay.Offer.Select(kind => EventChest.Kinds[kind].Payback)]),
            ("eventChestViews label", turn => [.. turn.City.EventPlay.Offer.Select(kind => EventChest.Kinds[kind].Price)]),
        ]),
        (test => test.OpenFirstQuest(),
        [
            ("textField", turn => [Quests.ProgressOf(turn, turn.City.Quests[0], 0), turn.City.Quests[0].Goals[0].Amount]),
            ("resourceText", turn => [.. turn.City.Quests[0].Kind.RewardsOf(turn.City.Quests[0]).Select(each => each.Amount)]),
        ]),
        (test => test.Player.Open(DialogConstants.ChestPayInPopup, test.Ask(turn => QuestChests.Records(turn.City)[0].chestId)),
        [
            ("popupText", turn => [QuestChests.Records(turn.City)[0].maxValue]),
        ]),
        (test => test.OpenTomes(),
        [
            ("amount", turn => [.. turn.City.Inventory.Where(item => item.Type == Inventory.Kits).Select(item => item.Amount)]),
        ]),
        (test => test.Player.Click("rank"),
        [
            ("ownRank numberText", turn => [1 + turn.Players.Ranked().TakeWhile(each => each.Id != turn.PlayerId).Count()]),
            ("ownPoints numberText", turn => [turn.Player.Score]),
        ]),
        (test => test.mayor.Get<OpenGuildWindowCommand>().Execute(new GuildInfo(new() { id = SomeFellowship })),
        [
            ("rankText", turn => [Look(turn).rank]),
            ("pointsText", turn => [Look(turn).points]),
            ("membersCountText", turn => [Look(turn).members.Count, OwnGuildModel.MAX_GUILD_MEMBER]),
        ]),
    ];

    private readonly Mayor mayor = new(StartingWorld.Advanced);

    private Core.Accounts.Player Player => mayor.Player;

    public void Dispose() => mayor.Dispose();

    [Fact]
    public void Windows_show_the_numbers_of_the_world()
    {
        mayor.AwaitEvent();
        List<string> faults = [];
        foreach (var (open, shown) in Windows)
        {
            open(this);
            mayor.Client.Host.RunFor(1);
            foreach (var (texts, numbers) in shown)
            {
                var (read, expected) = (Read(texts), Ask(numbers).Order().ToList());
                if (read.Count == 0 || read.Count != expected.Count || read.Zip(expected).Any(IsOther))
                    faults.Add($"{Player.Window?.DialogName} shows {string.Join(", ", read)} as {texts}, "
                        + $"but the world says {string.Join(", ", expected)}.");
            }

            mayor.Get<CloseAllDialogsCommand>().Execute();
            mayor.AwaitNoWindow();
        }

        Assert.Equal("", string.Join('\n', faults));
    }

    [GeneratedRegex(@"\d+(\.\d+)?k?")]
    private static partial Regex Number();

    private static double ValueOf(string number) =>
        double.Parse(number.TrimEnd('k'), CultureInfo.InvariantCulture) * (number.EndsWith('k') ? 1000 : 1);

    /// <summary>Large amounts and chances are rounded, such as 18.8k and 2.0%.</summary>
    private static bool IsOther((string Shown, double Exact) number) =>
        Math.Abs(ValueOf(number.Shown) - number.Exact) > (number.Shown.AsSpan().ContainsAny('.', 'k') ? number.Exact / 50 : 0);

    private static int Yield(Turn turn, int option) =>
        turn.City.Find(Role.Manufactory) is { } building && building.ProductOf(option) is { } product
            ? Boosts.Apply(turn.City, building, product.Resource, product.Amount) : 0;

    private static IEnumerable<Recipe> Recipes(Turn turn) => turn.City.Workbench.Offer.Select(Recipe.Get);

    private static GuildVO Look(Turn turn) => FellowshipRecords.Of(turn, turn.Players.FindFellowship(SomeFellowship)!);

    private static bool IsInside(Node node, string name) =>
        node.Parent is { } parent && (parent.Name == name || IsInside(parent, name));

    private T Ask<T>(Func<Turn, T> question)
    {
        var answer = default(T);
        mayor.Client.World.Visit(mayor.Get<IOwnPlayerModelDataProvider>().Id, turn => answer = question(turn));
        return answer!;
    }

    private List<string> Read(string texts)
    {
        var names = texts.Split(' ');
        var window = mayor.Get<IDialogSystemDataProvider>().GetMediatorForOpenDialogData(Player.Window!)!.Node;
        return
        [
            .. window.GetAllInChildren<Text>().Where(text => text.IsActiveAndEnabled && text.Node.Name == names[^1]
                && names[..^1].All(name => IsInside(text.Node, name)))
                .SelectMany(text => Number().Matches(text.Text)).Select(match => match.Value).OrderBy(ValueOf),
        ];
    }

    private void Enter(Role role, string? tab = null)
    {
        var visit = new Visit(mayor);
        visit.Open(visit.Rest(mayor.City.GetEntityById(Ask(turn => turn.City.Find(role)!.Id))!));
        if (tab is not null)
            visit.ClickTab(tab);
    }

    private void ClickInShop(string button, string offer)
    {
        mayor.Get<OpenPremiumShopFocusOfferCommand>().Execute(offer);
        Player.See(DialogConstants.ShopWindow);
        Player.Click(button);
    }

    private void OpenTomes()
    {
        Player.Click("inventoryButton");
        Player.See(DialogConstants.Inventory);
        Player.ClickTab("Tomes");
    }

    private void AddFragmentsToBrew()
    {
        Enter(Role.Academy, "Cauldron");
        Player.Click("openBrewingCauldronWindowButton");
        Player.See(DialogConstants.CauldronWindow);
        Player.Type("spellFragmentBoostView", Fragments);
        Player.Press(Key.Enter);
    }

    private void OpenFirstQuest()
    {
        var id = Ask(turn => turn.City.Quests[0].Id);
        var quest = mayor.Get<IQuestModelDataProvider>().GetQuests().Single(each => each.Id == id);
        Player.Open(mayor.Get<IQuestDialogDataProvider>().GetQuestDialog(quest), quest);
    }
}
