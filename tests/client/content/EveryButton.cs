using Tessary.Client.Core.Communication;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Social.Players;
using Tessary.Client.Tests.Game;
using Tessary.World;
using Tessary.World.Features;

namespace Tessary.Client.Tests.Content;

/// <summary>
/// Tries the buttons of windows one after the other, in a fellowship that others would like to join. What a button has done stays
/// done for the next; where it has led away from the city, a new one is founded.
/// </summary>
/// <param name="settle">What else the player has or wants.</param>
internal sealed class EveryButton(double frameSeconds, Action<Mayor> settle, ICommunicationDuplicationChecker? ear = null)
    : IDisposable
{
    private readonly HashSet<string> tried = [];
    private Mayor? mayor;
    private string? board;

    public Mayor Mayor => mayor ?? throw new InvalidOperationException("No window was tried yet.");

    public int Tried => tried.Count;

    private EventSystem Events => Mayor.Client.Stage.Get<EventSystem>();

    /// <param name="press">Gets the window, the button and its name, and leaves open whatever it likes.</param>
    public void Try(IEnumerable<string> windows, Action<OpenedDialogData, Node, string> press)
    {
        foreach (var name in windows)
        {
            for (OpenedDialogData? window = null; ;)
            {
                if (window is null || Mayor.Player.Window != window || Mayor.Client.State != GameStateId.City)
                    window = Open(name);
                if (Mayor.Get<IDialogSystemDataProvider>().GetMediatorForOpenDialogData(window)?.Node is not { } view
                    || Next(name, view) is not { } button)
                    break;
                press(window, button, $"{name}: {button.Parent?.Name}/{button.Name}");
            }
        }
    }

    public void Dispose() => mayor?.Dispose();

    private OpenedDialogData Open(string name)
    {
        mayor?.Get<CloseAllDialogsCommand>().Execute();
        mayor?.Client.Host.RunFor(0.5);
        if (mayor is null || board != EveryWindow.BoardOf(name) || mayor.Client.State != GameStateId.City
            || mayor.Client.Stage.QuitRequested)
            Settle(EveryWindow.BoardOf(name));
        var window = EveryWindow.Open(Mayor.Client, name);
        Mayor.Client.Host.RunFor(0.6);
        return window;
    }

    private void Settle(string? newBoard)
    {
        mayor?.Dispose();
        board = newBoard;
        mayor = new Mayor(
            StartingWorld.Advanced,
            container =>
            {
                if (ear is not null)
                    container.Bind<ICommunicationDuplicationChecker>().ToInstance(ear);
            },
            firstEvent: board ?? "theater_zodiac");
        mayor.AwaitEvent();
        mayor.Client.World.Visit(mayor.Get<IOwnPlayerModelDataProvider>().Id, turn =>
        {
            var fellowship = turn.Players.Fellowships.First(
                each => each.Admission == "application_only" && each.Members.Count is > 0 and < 15);
            Membership.Enter(turn, turn.Player, fellowship, Fellowship.Archmage);
            foreach (var free in turn.Players.Ranked().Where(each => each.Fellowship == 0).Take(8).ToList())
                Membership.Ask(turn, fellowship, free.Id);
        });
        mayor.Client.Host.FrameLength = TimeSpan.FromSeconds(frameSeconds);
        SampleAttribute.Prepare(mayor.Client);
        settle(mayor);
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
}
