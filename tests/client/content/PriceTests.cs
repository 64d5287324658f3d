using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Engine.Ui.Pickers;
using Tessary.Client.Game.Buildings.Windows;
using Tessary.Client.Game.Research;
using Tessary.Client.Game.Resources;
using Tessary.Client.Tests.Game;
using Tessary.World;

namespace Tessary.Client.Tests.Content;

/// <summary>
/// Presses what costs diamonds in all buildings and windows: without any, by way of the shop, and then with enough.
/// </summary>
public sealed class PriceTests : IDisposable
{
    private const double SecondsToOpen = 0.8, SecondsToSettle = 3;

    // A countdown closes as soon as its price is pressed, the payment into a chest when the player goes to the shop.
    private static readonly List<DialogBase> ClosingOnTheWay =
        [DialogConstants.WorldMapTournamentProgress, DialogConstants.ChestPayInPopup];

    private readonly Mayor mayor = new(StartingWorld.Advanced);
    private readonly HashSet<string> tried = [];
    private readonly List<string> faults = [];
    private int paid;

    private HeadlessHost Host => mayor.Client.Host;

    private List<OpenedDialogData> Open => mayor.Get<IDialogModelDataProvider>().GetOpenDialogs();

    private Node? View => mayor.Player.Window is { } window
        ? mayor.Get<IDialogSystemDataProvider>().GetMediatorForOpenDialogData(window)?.Node : null;

    public void Dispose() => mayor.Dispose();

    [Fact]
    public void The_shop_leads_back_to_what_was_open_and_nothing_is_left_of_a_question_that_was_answered()
    {
        mayor.AwaitEvent();
        SampleAttribute.Prepare(mayor.Client);
        mayor.Provide(0);
        Host.FrameLength = TimeSpan.FromSeconds(0.12);

        // An additional turn is offered by the talk behind it, as the spire's journey shows.
        HashSet<string> visited = [DialogConstants.BuyAdditionalTurnPopup.Name];
        foreach (var building in mayor.Entities.DistinctBy(each => (each.Type, each.State)).ToList())
        {
            if (mayor.Get<CityEntityTypeToDialogMapping>().GetDialogForCityEntity(building) is not { } dialog)
                continue;
            visited.Add(dialog.Name);
            TryPrices(dialog.Name, () => mayor.Player.Open(dialog, building));
        }

        foreach (var name in EveryWindow.Names().Where(name => !visited.Contains(name) && EveryWindow.BoardOf(name) is null))
            TryPrices(name, () => EveryWindow.Open(mayor.Client, name));

        mayor.Get<CloseAllDialogsCommand>().Execute();
        mayor.Get<OpenGameStateCommand>().Execute(GameStateId.TechTree);
        mayor.Player.Reach(GameStateId.TechTree);
        var tree = mayor.Get<ITechTreeModelDataProvider>();
        var researched = mayor.Client.Stage.Scenes.FindAll<Button>().First(
            button => tree.GetTechnologyWithId(button.Node.Name) is { } technology
                && tree.GetState(technology) == TechState.RESEARCHING);
        TryPrices("Research", researched.Click);

        Assert.True(faults.Count == 0, string.Join('\n', faults));
        Assert.True(paid > 40, $"Only {paid} prices were found.");
    }

    private void TryPrices(string name, Action open)
    {
        var (tab, tabs) = (0, 1);
        while (tab < tabs)
        {
            tabs = OpenTab(open, tab);
            if (FindPrice($"{name}, tab {tab}") is { } price)
                TakeDetour($"{name}: {price.Name}", price);
            else
                tab++;
        }
    }

    /// <summary>Gets how many there are, or 1 where there are none.</summary>
    private int OpenTab(Action open, int index)
    {
        mayor.Get<CloseAllDialogsCommand>().Execute();
        Host.RunFor(SecondsToOpen);
        open();
        Host.RunFor(SecondsToOpen);
        var tabs = View?.GetAllInChildren<Button>().FindAll(button => button.Node.Parent?.Name == "tabContainer") ?? [];
        if (index > 0 && index < tabs.Count)
        {
            Host.Click(tabs[index].Node);
            Host.RunFor(SecondsToOpen);
        }

        // Some things cost diamonds only where more is wanted than the player has.
        View?.GetAllInChildren<IntegerNumberInputView>().ForEach(input => input.CurrentValue = input.MaximumValue);
        return Math.Max(tabs.Count, 1);
    }

    /// <summary>One that was not tried yet.</summary>
    private Node? FindPrice(string place) => mayor.Client.Stage.Scenes.FindAll<Button>()
        .FirstOrDefault(button => button.Node.GetAllInChildren<Image>().Exists(image => image.Sprite?.Name == "ui_icon_res_premium")
            && mayor.Player.CanUse(button) && tried.Add($"{place}: {button.Node.Parent?.Name}/{button.Node.Name}"))?.Node;

    private void TakeDetour(string what, Node price)
    {
        mayor.Grant(ResourceType.PREMIUM, -mayor.Has(ResourceType.PREMIUM));
        var before = Open;
        Host.Click(price);
        Host.RunFor(SecondsToOpen);
        if (!mayor.Player.Reads("Not enough Diamonds"))
            return;
        mayor.Player.Click("accept");
        mayor.Player.See(DialogConstants.ShopWindow);
        mayor.Get<CloseDialogCommand>().Execute(mayor.Player.Window!);
        Host.RunFor(SecondsToSettle);
        var expected = before.FindAll(window => !ClosingOnTheWay.Contains(window.Dialog));
        if (!expected.SequenceEqual(Open))
            faults.Add($"{what} leads from {Say(before)} to {Say(Open)}.");
        if (!before.SequenceEqual(Open))
            return;

        mayor.Grant(ResourceType.PREMIUM, 50_000);
        Host.Click(price);
        mayor.Player.Click("acceptButton");
        Host.RunFor(SecondsToOpen);
        if (Open.Find(window => window.Dialog == DialogConstants.BuyWithPremiumConfirmation
            || (window.Dialog.IsModal && before.Contains(window))) is { } left)
            faults.Add($"{what} is paid for and leaves {Say([left])}.");
        paid++;
    }

    private static string Say(List<OpenedDialogData> windows) =>
        windows.Count == 0 ? "nothing" : string.Join(", ", windows.ConvertAll(window => window.DialogName));
}
