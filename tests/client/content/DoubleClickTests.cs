using Tessary.Api;
using Tessary.Client.Core.Communication;
using Tessary.Client.Engine.Input;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Fellowships;
using Tessary.Client.Game.Hud.Settings;
using Tessary.Client.Game.Social.Players;
using Tessary.Client.Tests.Game;
using Tessary.World;
using Tessary.World.Features;

namespace Tessary.Client.Tests.Content;

/// <summary>
/// Double-clicks every button of every window. The second click may do the same once more, but nothing that the player has not
/// seen.
/// </summary>
public sealed class DoubleClickTests : IDisposable
{
    private const double BetweenClicks = 0.12;

    private readonly HashSet<string> tried = [];
    private readonly List<string> faults = [], asked = [], paid = [];
    private Mayor mayor = null!;
    private int tapsOnMap;

    private EventSystem Events => mayor.Client.Stage.Get<EventSystem>();

    public void Dispose() => mayor.Dispose();

    [Fact]
    public void A_double_click_reaches_nothing_but_the_button_that_the_player_saw()
    {
        Settle();
        foreach (var name in EveryWindow.Names().Where(name => EveryWindow.BoardOf(name) is null))
            Sweep(name);

        Assert.True(tried.Count > 500, $"Only {tried.Count} buttons were found.");
        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    /// <summary>In a fellowship that others would like to join, and with diamonds that are spent without a question.</summary>
    private void Settle()
    {
        mayor = new Mayor(
            StartingWorld.Advanced,
            container => container.Bind<ICommunicationDuplicationChecker>().ToInstance(new Ear(asked, paid)));
        mayor.AwaitEvent();
        mayor.Client.World.Visit(mayor.Get<IOwnPlayerModelDataProvider>().Id, turn =>
        {
            var fellowship = turn.Players.Fellowships.First(
                each => each.Admission == "application_only" && each.Members.Count is > 0 and < 15);
            Membership.Enter(turn, turn.Player, fellowship, Fellowship.Archmage);
            foreach (var free in turn.Players.Ranked().Where(each => each.Fellowship == 0).Take(8).ToList())
                Membership.Ask(turn, fellowship, free.Id);
        });
        mayor.Client.Host.FrameLength = TimeSpan.FromSeconds(BetweenClicks / 3);
        SampleAttribute.Prepare(mayor.Client);
        mayor.Get<SettingsUpdateShowPremiumConfirmationSettingCommand>().Execute(false);
        mayor.Get<IInputController>().OnJustReleased += (_, isOverUi) => tapsOnMap += isOverUi ? 0 : 1;
    }

    private void Sweep(string name)
    {
        for (OpenedDialogData? window = null; ;)
        {
            if (window is null || mayor.Player.Window != window || mayor.Client.State != GameStateId.City)
                window = Open(name);
            if (mayor.Get<IDialogSystemDataProvider>().GetMediatorForOpenDialogData(window)?.Node is not { } view
                || Next(name, view) is not { } button)
                return;
            DoubleClick(button, $"{name}: {button.Parent?.Name}/{button.Name}");
        }
    }

    private OpenedDialogData Open(string name)
    {
        mayor.Get<CloseAllDialogsCommand>().Execute();
        mayor.Client.Host.RunFor(0.5);
        if (mayor.Client.State != GameStateId.City || mayor.Client.Stage.QuitRequested)
        {
            mayor.Dispose();
            Settle();
        }

        var window = EveryWindow.Open(mayor.Client, name);
        mayor.Client.Host.RunFor(0.6);
        return window;
    }

    /// <summary>One that was not tried yet; those that lead to other tabs come last.</summary>
    private Node? Next(string name, Node view) => view.GetAllInChildren<Button>()
        .Where(
            button =>
                button.IsActiveAndEnabled && button.IsInteractable
                && Events.Raycast(button.Node.WorldRect.Center)?.IsInside(button.Node) == true)
        .OrderBy(button => button.Node.Parent?.Name == "tabContainer").ThenBy(button => button.Node.Name == "closeButton")
        .Select(button => button.Node)
        .FirstOrDefault(
            node => tried.Add($"{name}/{node.Parent?.Name}/{(node.Name == "" ? $"{node.SiblingIndex}" : node.Name)}"));

    private void DoubleClick(Node button, string what)
    {
        var (host, place, words) = (mayor.Client.Host, button.WorldRect.Center, Words(button));
        host.Move(Vector2.Zero);
        tapsOnMap = 0;
        var first = Click();
        var (wanted, wordsLeft, hasPaid) = (asked.ToList(), Words(button), paid.Count > 0);
        var second = Click();
        if (tapsOnMap > 0)
            faults.Add($"{what} lets a click through to the map.");
        if (second is not null && second != first)
            faults.Add($"{what} gives way to {second}.");
        if (second is not null && words != wordsLeft)
            faults.Add($"{what} said \"{words}\" and was clicked again as \"{wordsLeft}\".");

        if (hasPaid && paid.Count > 0)
            faults.Add($"{what} spends diamonds twice: {string.Join(", ", paid)}.");

        // What the first has asked for may go out a little later.
        foreach (var deed in wanted.Union(asked).GroupBy(request => request.Split('(')[0])
            .Where(deed => second is not null && deed.Count() > 1))
            faults.Add($"{what} asks for {string.Join(" and ", deed)}.");

        Node? Click()
        {
            asked.Clear();
            paid.Clear();
            host.Press(place);
            var pressed = Events.Module.Pointer(0).Pressed;
            host.RunFrames();
            host.Release();
            host.RunFor(BetweenClicks);
            return pressed;
        }
    }

    private static string Words(Node node) => string.Join(' ', node.GetAllInChildren<Text>().Select(text => text.Text));

    /// <summary>Writes down what the world is asked to do.</summary>
    private sealed class Ear(List<string> asked, List<string> paid) : ICommunicationDuplicationChecker
    {
        public void RegisterRequest(IEnumerable<ServerRequest> requests)
        {
            foreach (var request in requests.Where(request => !request.ServiceMethod.Method.StartsWith("get")))
            {
                asked.Add($"{request.ServiceMethod}({string.Join(", ", request.GetRequestData())})");
                if (request.AgreedPremium > 0)
                    paid.Add(asked[^1]);
            }
        }

        public void RegisterResponse(ServerResponse response)
        {
        }

        public void Clear()
        {
        }
    }
}
