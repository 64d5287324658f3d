using System.Text.RegularExpressions;
using Tessary.Client.Core.Frame.Features;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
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
        var views = new CityViews(mayor);
        foreach (var panel in views.Panels())
        {
            panel.Open();
            panel.Close();
            Compare(panel);
        }

        var chest = "";
        Visit(turn => chest = QuestChests.Records(turn.City)[0].chestId);
        Windows.SelectMany(window => views.Tabs(window.Name, () => mayor.Get<OpenDialogCommand>().Execute(window)))
            .Concat(views.Tabs(
                DialogConstants.ChestPayInPopup.Name, () => mayor.Player.Open(DialogConstants.ChestPayInPopup, chest)))
            .Concat(views.Buildings())
            .Append(new("Top bar", () => Client.Find<TopHUDMediator>().Node, RestartClient))
            .ToList().ForEach(Compare);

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

    private void Compare(CityViews.View view)
    {
        var node = view.Open();
        ChangeTheWorld();
        var kept = Describe(node);
        view.Close();
        node = view.Open();
        Client.Host.RunFor(1.5);
        var anew = Describe(node);
        view.Close();
        var old = Without(kept, anew);
        var missing = Without(anew, kept);
        if (old.Count + missing.Count > 0)
            faults.Add($"{view.Name} goes on showing {Join(old)}. Opened anew, it shows {Join(missing)} instead.");
    }

    private void RestartClient()
    {
        Client.Restart();
        Client.RunUntil(GameStateId.City);
        mayor.CloseGreetings();
    }
}
