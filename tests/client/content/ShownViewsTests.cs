using System.Text.RegularExpressions;
using Tessary.Client.Core.Communication.Socket;
using Tessary.Client.Engine.Cameras;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Engine.Ui.Pickers;
using Tessary.Client.Engine.Ui.Screens;
using Tessary.Client.Game.Army.Battles;
using Tessary.Client.Game.Research;
using Tessary.Client.Game.Research.Tree;
using Tessary.Client.Game.Social.Chat;
using Tessary.Client.Game.Social.Players;
using Tessary.Client.Game.Spire.Map;
using Tessary.Client.Game.WorldMap;
using Tessary.Client.Game.WorldMap.Encounters;
using Tessary.Client.Game.WorldMap.Map;
using Tessary.Client.Tests.Game;
using Tessary.Platform.Chance;
using Tessary.World;
using Tessary.World.Features;
using Tessary.World.Game;

namespace Tessary.Client.Tests.Content;

/// <summary>
/// Opens every window, side panel and map, and compares what players read there with the file ShownViews.txt. CONTRIBUTING.md
/// explains the file.
/// </summary>
public sealed partial class ShownViewsTests : IDisposable
{
    private const int LongestLine = 120;
    private const string Start = "# ", RecordFile = "tests/client/content/ShownViews.txt", SeenFile = "artifacts/ShownViews.txt";
    private static readonly string Root = Path.GetDirectoryName(FolderSource.Shipped.Folder)!;

    private readonly Dictionary<string, string[]> recorded = Split(File.ReadAllLines(Path.Combine(Root, RecordFile)));
    private readonly List<string> seen = [];
    private Mayor mayor = new(StartingWorld.Advanced);
    private DateTimeOffset nextView = new(2026, 6, 2, 13, 0, 0, TimeSpan.Zero);

    private TestClient Client => mayor.Client;

    public void Dispose() => mayor.Dispose();

    [Fact]
    public void Players_see_what_the_record_says()
    {
        Assert.SkipUnless(TestClient.Seed == 1, "The record is of the world with the seed 1.");
        AwaitNextView();
        FillCity();
        Client.Restart();
        Client.RunUntil(GameStateId.City);
        Client.RunUntil(() => mayor.Get<IChatModelDataProvider>().GetGuildChatRoom() is not null);
        ComeToRest();
        nextView = nextView.AddHours(1);

        var views = new CityViews(mayor);
        NoteAfter<LightHud>("City", mayor.CloseGreetings);
        Note(views.Panels());
        Note(views.Buildings());
        NoteWindows(board: null);
        Travel();
        foreach (var board in EveryWindow.Names().Select(EveryWindow.BoardOf).OfType<string>().Distinct())
        {
            mayor.Dispose();
            mayor = new Mayor(StartingWorld.Advanced, firstEvent: board);
            nextView = new(2026, 6, 1, 12, 30, 0, TimeSpan.Zero);
            ComeToRest();
            NoteWindows(board);
        }

        var shown = Split(seen);
        var changes = recorded.Keys.Union(shown.Keys).SelectMany(
            view => Compare(view, recorded.GetValueOrDefault(view, []), shown.GetValueOrDefault(view, []))).ToList();
        if (changes.Count == 0)
            return;
        File.WriteAllLines(Path.Combine(Root, SeenFile), seen[..^1]);
        Assert.Fail("Players no longer see what the record says (-), but something else (+). If they shall see that, run\n"
            + $"cp {SeenFile} {RecordFile}\n{string.Join('\n', changes)}");
    }

    /// <summary>Finds the smaller unit of a time, such as "09m" in "3h 09m", and dates, which differ between machines.</summary>
    [GeneratedRegex(@"(?<=\d[dhm]) \d+[hms]\b|\d+/\d+/\d+( \d+:\d\d(\s[AP]M)?)?")]
    private static partial Regex Undetermined();

    /// <summary>
    /// Describes what can be seen of a node, without the plates and frames behind texts. Neighboring parts share a line if there
    /// is room.
    /// </summary>
    private static List<string> Describe(Node node)
    {
        if (!node.IsActiveInHierarchy || node.Name == "placeholder")
            return [];
        List<string> lines = [];
        if (node.Get<Toggle>() is { IsOn: true })
            lines.Add("on");
        if (node.Get<Image>() is { IsActiveAndEnabled: true, Sprite: { } sprite } image && !sprite.Path.StartsWith("ui/skin/"))
            lines.Add(image.Material is { Desaturate: > 0 } ? $"<grey {sprite.Name}>" : $"<{sprite.Name}>");
        if (node.Get<Text>() is { IsActiveAndEnabled: true } text
            && Undetermined().Replace(text.Text, "").Replace("\n", "\\n").Trim() is not "" and var words)
            lines.Add(words);
        lines.AddRange(node.Children.SelectMany(Describe));
        if (lines.Count > 1 && lines.Sum(line => line.Length + 3) < LongestLine)
            lines = [string.Join(" | ", lines)];
        if (node.Get<Button>() is { IsActiveAndEnabled: true } button)
        {
            if (lines.Count == 0)
                lines.Add(node.Name);
            lines[0] = (button.IsInteractable ? "[" : "[off: ") + lines[0];
            lines[^1] += "]";
        }

        return lines;
    }

    /// <summary>Returns the lines of each view by the view's name. A merge may have left a view in the file twice.</summary>
    private static Dictionary<string, string[]> Split(IEnumerable<string> lines) => string.Join('\n', lines.Prepend(""))
        .Split($"\n{Start}").Select(view => view.TrimEnd('\n').Split('\n')).DistinctBy(view => view[0])
        .ToDictionary(view => view[0], view => view[1..]);

    /// <summary>
    /// Chooses something in the view, as a player may do before clicking its buttons. Returns false if nothing can be chosen.
    /// </summary>
    private static bool UseInputs(Node view)
    {
        var numbers = view.GetAllInChildren<IntegerNumberInputView>();
        var choice = view.GetAllInChildren<Dropdown>().Find(input => input.IsActiveAndEnabled && input.Options.Count > 1);
        var search = view.GetInChildren<SearchFieldLiveComponent>()?.Node.GetInChildren<InputField>();
        numbers.ForEach(input => input.CurrentValue = input.MaximumValue);
        choice?.Value = 1;
        search?.Text = "ma";
        return numbers.Count > 0 || choice is not null || search is not null;
    }

    /// <summary>Returns the view's name and its lines from the first to the last difference. Equal views have none.</summary>
    private static string[] Compare(string view, string[] old, string[] now)
    {
        if (old.SequenceEqual(now))
            return [];
        var start = old.AsSpan().CommonPrefixLength(now);
        var end = old[start..].Reverse().Zip(now[start..].Reverse()).TakeWhile(pair => pair.First == pair.Second).Count();
        return ["", Start + view,
            .. old[start..^end].Select(line => $"- {line}"), .. now[start..^end].Select(line => $"+ {line}")];
    }

    /// <summary>Gives the player fellows, letters, an offer, orders in every queue and a building site.</summary>
    private void FillCity() => Client.World.Visit(mayor.Get<IOwnPlayerModelDataProvider>().Id, turn =>
    {
        var fellowship = turn.Players.FindFellowship(FellowshipSamples.FELLOWSHIP)!;
        var fellow = fellowship.Members.Keys.First();
        Membership.Enter(turn, turn.Player, fellowship, Fellowship.Archmage);
        foreach (var free in turn.Players.Ranked().Where(each => each.Fellowship == 0).Take(2).ToList())
            Membership.Ask(turn, fellowship, free.Id);
        Mail.Post(turn, Mail.Create(turn, "The bridge", fellow, [turn.PlayerId]), fellow, "Who helps?", turn.Now);
        turn.Shared<Bazaar>().Add(new Offer
        {
            Seller = turn.PlayerId,
            Gives = "marble",
            GivesAmount = 20,
            Wants = "steel",
            WantsAmount = 30,
            Until = turn.Now + 86_400,
        });
        foreach (var building in turn.City.Buildings.Where(each => each.Blueprint.QueueSlots > 1).ToList())
        {
            foreach (var product in building.Blueprint.Products.Take(2))
                Queues.Add(turn.City, building, product, Queues.LargestOrder(turn.City, building, product));
        }

        Construction.Upgrade(turn.City, turn.City.Find(Role.Workshop)!.Id);

        // Otherwise, fellows would help the city and new ones would apply at some time during the test.
        turn.City.NextHelp = long.MaxValue;
        turn.City.NextApproach = long.MaxValue;
    });

    /// <summary>
    /// Waits until everything is loaded, then ends the push channel. It runs on real time, so its messages would arrive in other
    /// views each time.
    /// </summary>
    private void ComeToRest()
    {
        mayor.AwaitEvent();
        mayor.Get<StompBackendConnection>().Invalidate();
    }

    /// <summary>Leaves the city for the technologies, the spire and the world map, and prepares a battle.</summary>
    private void Travel()
    {
        NoteAfter<TechTreeMediator>("Technologies", () => Enter(GameStateId.TechTree));
        var tree = mayor.Get<ITechTreeModelDataProvider>();
        NoteAfter<ResearchWindowMediator>("Technology", () => Client.Stage.Scenes.FindAll<Button>().First(
            button => tree.GetTechnologyWithId(button.Node.Name) is { } technology
                && tree.GetState(technology) == TechState.RESEARCHING).Click());
        NoteAfter<SpireMapMediator>("Spire", () => Enter(GameStateId.Spire));
        NoteAfter<SpireMapMediator>("Spirit", () => mayor.Player.Click(Client.Stage.Scenes.FindAll<SpireMapPointEncounterView>()
            .MinBy(view => view.Node.Position.Y)!.Node.GetAllInChildren<Button>()[0]));
        NoteAfter<WorldMapInfoGoodView>("World map", () => Enter(GameStateId.WorldMap));
        NoteAfter<ProvinceScreenMediator>("Province", () => Client.Host.Tap(
            mayor.Get<IWorldMapCameraController>().GetCamera()!.WorldToScreen(HexGridUtils.GetCellCoordinatesAt(new(0, -1)))));
        NoteAfter<ProvinceScreenMediator>("Encounter",
            () => Client.Host.Click(Client.Stage.Scenes.FindAll<GoodsEncounterButton>()[1]));
        NoteAfter<ProvinceScreenMediator>("Army", () => mayor.Player.Click("fightButton"));
        NoteAfter<ProvinceScreenMediator>("Army with a squad",
            () => Client.Host.Click(Client.Stage.Scenes.FindAll<DeploySlotView>()[0]));
        NoteAfter<ProvinceScreenMediator>("Army without the squad", () => mayor.Player.Click("removeButton"));
        NoteAfter<ProvinceScreenMediator>("Province again", mayor.CloseGreetings);
        NoteAfter<ProvinceScreenMediator>("Next encounter",
            () => Client.Host.Click(Client.Stage.Scenes.FindAll<GoodsEncounterButton>()[3]));
        NoteAfter<ProvinceScreenMediator>("Thanks", () => mayor.Player.Click("negotiateButton"));
        NoteAfter<ProvinceScreenMediator>("Province with a friend", mayor.CloseGreetings);
    }

    private void Enter(GameStateId place)
    {
        mayor.CloseGreetings();
        mayor.Get<OpenGameStateCommand>().Execute(place);
        Client.RunUntil(place);
    }

    /// <summary>Notes all windows that belong to the event with this board, or to no such event.</summary>
    private void NoteWindows(string? board)
    {
        SampleAttribute.Prepare(Client);
        var views = new CityViews(mayor);
        foreach (var name in EveryWindow.Names().Where(name => EveryWindow.BoardOf(name) == board && !views.IsOfBuilding(name)))
            Note(views.Tabs(name, () => EveryWindow.Open(Client, name)));
    }

    private void Note(IEnumerable<CityViews.View> views)
    {
        foreach (var view in views)
        {
            AwaitNextView();
            var node = view.Open();
            Client.Host.RunFor(0.5);
            Read(view.Name, () => Describe(node));
            if (UseInputs(node))
            {
                Client.Host.RunFor(0.5);
                Read($"{view.Name}, after a choice", () => Describe(node));
            }

            view.Close();
        }
    }

    /// <summary>Notes the window that is open after this step. Without any window, notes these parts of the screen.</summary>
    private void NoteAfter<T>(string name, Action step) where T : Component
    {
        AwaitNextView();
        step();
        Client.Host.RunFor(3);

        // The parts of a map are in no fixed order.
        Read(name, () => [.. Parts().Select(Describe).OrderBy(string.Concat, StringComparer.Ordinal).SelectMany(lines => lines)]);

        IEnumerable<Node> Parts() => mayor.Player.Window is { } window
            ? [mayor.Get<IDialogSystemDataProvider>().GetMediatorForOpenDialogData(window)!.Node]
            : Client.Stage.Scenes.FindAll<T>().Select(part => part.Node);
    }

    /// <summary>
    /// Notes what a view shows. If that is not what the file says, reads the view again for five seconds, because something may
    /// still be on its way. The last reading counts.
    /// </summary>
    private void Read(string name, Func<List<string>> describe)
    {
        var expected = recorded.GetValueOrDefault(name, []);
        List<string> shown = [];
        var readings = 0;
        Client.Host.RunUntil(() => (shown = describe()).SequenceEqual(expected) || ++readings > 50);
        seen.AddRange([Start + name, .. shown, ""]);
    }

    /// <summary>
    /// Moves the clock on to a fixed time, so that countdowns show the same in every run, and sets the seed for random numbers.
    /// </summary>
    private void AwaitNextView()
    {
        Client.Host.FrameLength = TimeSpan.FromSeconds(0.1);
        nextView = nextView.AddMinutes(1);
        Client.Host.Skip(nextView - Client.Host.Clock.GetUtcNow());
        Client.Host.RunFor(1);
        Client.Stage.Get<RandomSource>().Seed(1);
    }
}
