using System.Text.RegularExpressions;
using Tessary.Client.Core.Frame.Features;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Buildings.Windows;
using Tessary.Client.Game.Hud.SidePanels;
using Tessary.Client.Game.Hud.TopBar;
using Tessary.Client.Game.Social.Players;
using Tessary.Client.Tests.Game;
using Tessary.World;
using Tessary.World.Features;
using Tessary.World.Game;

namespace Tessary.Client.Tests.Content;

/// <summary>
/// Changes the world while a window or a panel is open. Compares what the view shows then with what it shows when it is opened
/// anew. The two differ if the view does not subscribe to the signal of a change.
/// </summary>
public sealed partial class OpenViewTests : IDisposable
{
    private const int SecondsOfDay = 86_400;

    /// <summary>Windows that do not belong to a building. The test finds the windows of buildings by itself.</summary>
    private static readonly Dialog[] Windows =
    [
        DialogConstants.Building, DialogConstants.Inventory, DialogConstants.KnowledgepointsAdd, DialogConstants.CauldronWindow,
        DialogConstants.AllAncientWonders, DialogConstants.TheaterZodiacMain, DialogConstants.TheaterZodiacShop,
        DialogConstants.SeasonPassQuestsOverview, DialogConstants.OwnGuildWindow, DialogConstants.MessagesWindow,
    ];

    private readonly Mayor mayor = new(StartingWorld.Advanced);
    private readonly List<string> faults = [];
    private int changes;

    private TestClient Client => mayor.Client;

    private Node Window =>
        mayor.Get<IDialogSystemDataProvider>().GetMediatorForOpenDialogData(mayor.Player.Window!)!.Node;

    public void Dispose() => mayor.Dispose();

    [Fact]
    public void A_view_that_stays_open_shows_what_it_would_show_if_it_were_opened_now()
    {
        // A day later, nothing is under way any more. So no price for finishing something falls during the test.
        mayor.Wait(SecondsOfDay);
        Visit(turn => Membership.Enter(
            turn, turn.Player, turn.Players.Fellowships.First(each => each.Members.Count is > 2 and < 20), Fellowship.Archmage));
        ChangeTheWorld();
        mayor.AwaitEvent();
        Client.Host.FrameLength = TimeSpan.FromSeconds(0.1);

        // Everything is opened once before it is compared, because marks of what is new disappear once the player has seen them.
        foreach (var handle in Client.Stage.Scenes.FindAll<SidePanelHandleMediator>().ToList())
        {
            Open(handle);
            ClosePanel();
            Compare(handle.Node.GetInParents<SidePanelMediator>()!.Node.Name, () => Open(handle), ClosePanel);
        }

        foreach (var window in Windows)
            CompareTabs(window.Name, () => mayor.Get<OpenDialogCommand>().Execute(window));
        var chest = "";
        Visit(turn => chest = QuestChests.Records(turn.City)[0].chestId);
        CompareTabs(DialogConstants.ChestPayInPopup.Name, () => mayor.Player.Open(DialogConstants.ChestPayInPopup, chest));
        var dialogs = mayor.Get<CityEntityTypeToDialogMapping>();
        foreach (var building in mayor.Entities.Where(dialogs.HasMapping).DistinctBy(dialogs.GetDialogForCityEntity).ToList())
            CompareTabs(building.CityEntityConfig.Id, () => mayor.Player.Open(
                dialogs.GetDialogForCityEntity(building)!, mayor.City.GetEntityById(building.Id)!));
        Compare("Top bar", () => Client.Find<TopHUDMediator>().Node, RestartClient);

        Assert.True(
            faults.Count == 0,
            "Some views don't follow changes while they are open. Let the named components subscribe to the signals of what they "
            + $"show.\n{string.Join('\n', faults)}");
    }

    [GeneratedRegex(@"\d+ ?[smhd]\b|\d:\d\d")]
    private static partial Regex Countdown();

    /// <summary>Describes all that can be seen of a view, each with the component that should keep it up to date.</summary>
    private static List<string> Describe(Node view) =>
    [
        .. view.GetAllInChildren<Text>().Where(text => text.IsActiveAndEnabled && !IsChanging(text))
            .Select(text => $"{Place(text)} \"{text.Text}\" {text.Color}"),
        .. view.GetAllInChildren<Image>().Where(image => image.IsActiveAndEnabled && image.Sprite is not null)
            .Select(image => $"{Place(image)} {image.Sprite}"),
        .. view.GetAllInChildren<Button>().Where(button => button.IsActiveAndEnabled)
            .Select(button => $"{Place(button)} {(button.IsInteractable ? "can" : "cannot")} be clicked"),
    ];

    /// <summary>Whether the text counts down, or is an example in an input field, which is chosen at random.</summary>
    private static bool IsChanging(Text text) => text.Node.Name == "placeholder" || Countdown().IsMatch(text.Text);

    private static string Join(List<string> lines) => lines.Count == 0 ? "nothing" : string.Join(", ", lines.Distinct());

    private static string Place(Component part) =>
        $"{part.Node.GetInParents<SceneObjectWithSignalSubscriber>()?.GetType().Name}.{part.Node.Name}";

    /// <summary>Returns the lines that the others lack. Equal lines are counted.</summary>
    private static List<string> Without(List<string> lines, List<string> others)
    {
        List<string> rest = [.. lines];
        others.ForEach(line => rest.Remove(line));
        return rest;
    }

    private void Visit(Action<Turn> act) => Client.World.Visit(mayor.Get<IOwnPlayerModelDataProvider>().Id, act);

    private void ChangeTheWorld()
    {
        var isRich = ++changes % 2 == 0;
        Visit(turn =>
        {
            var fellowship = turn.Players.FindFellowship(turn.Player.Fellowship)!;
            var fellow = fellowship.Members.Keys.First(id => id != turn.PlayerId);
            fellowship.Name = $"Owls {changes}";
            fellowship.Members[fellow] = isRich ? Fellowship.Mage : Fellowship.Fellow;
            Mail.Post(turn, Mail.Create(turn, $"Letter {changes}", fellow, [turn.PlayerId]), fellow, "Hello!", turn.Now);
            foreach (var quest in turn.City.Quests)
                quest.Counts = [.. quest.Counts.Select(_ => isRich ? 1 : 0)];
            turn.City.Inventory = [.. turn.City.Inventory.Select(item => item with { Amount = isRich ? 30 : 2 })];
        });
        mayor.Provide(isRich ? 900_000 : 40);
        Client.Host.RunFor(1.5);
    }

    private void CompareTabs(string name, Action open)
    {
        OpenWindow();
        var tabs = Window.GetInChildren<DialogDefaultStyle>()?.TabContainer?.Children
            .Where(tab => tab.IsActiveInHierarchy).Select(tab => tab.Read()).ToList() ?? [""];
        CloseWindow();
        foreach (var tab in tabs)
            Compare($"{name} {tab}".Trim(), () => OpenTab(tab), CloseWindow);

        void OpenWindow()
        {
            open();
            Client.Host.RunFor(0.5);
        }

        Node OpenTab(string label)
        {
            OpenWindow();
            if (label != "")
                mayor.Player.ClickTab(label);
            return Window;
        }
    }

    private void Compare(string name, Func<Node> open, Action close)
    {
        var view = open();
        ChangeTheWorld();
        var kept = Describe(view);
        close();
        view = open();
        Client.Host.RunFor(1.5);
        var anew = Describe(view);
        close();
        var old = Without(kept, anew);
        var missing = Without(anew, kept);
        if (old.Count + missing.Count > 0)
            faults.Add($"{name} goes on showing {Join(old)}. Opened anew, it shows {Join(missing)} instead.");
    }

    private Node Open(SidePanelHandleMediator handle)
    {
        handle.FireHandlePressed();
        Client.Host.RunFor(0.5);
        return handle.Node.GetInParents<SidePanelMediator>()!.Node;
    }

    private void ClosePanel()
    {
        mayor.Get<CloseSidePanelCommand>().Execute();
        Client.Host.RunFor(1);
    }

    private void CloseWindow()
    {
        mayor.Get<CloseAllDialogsCommand>().Execute();
        mayor.AwaitNoWindow();
    }

    private void RestartClient()
    {
        Client.Restart();
        Client.RunUntil(GameStateId.City);
        mayor.CloseGreetings();
    }
}
