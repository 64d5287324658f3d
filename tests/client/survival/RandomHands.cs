using Tessary.Client.Engine.Cameras;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Errors;
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.City.Views;
using Tessary.Client.Game.WorldMap;

namespace Tessary.Client.Tests.Survival;

/// <summary>
/// A player at the mouse and the keyboard who has no plan but an outing for a while, mostly to a favourite place, and likes best what
/// was not tried yet. The same chance does the same.
/// </summary>
internal sealed class RandomHands(TestClient client, Random chance, List<string> diary, Outing favourite)
{
    private const int Glances = 12, Whim = 40, Persistence = 12, Horizon = 4;

    private static readonly Key[] Keys =
        [Key.Escape, Key.Escape, Key.Enter, Key.Tab, Key.Space, Key.Left, Key.Right, Key.Up, Key.Down, Key.Plus, Key.Minus, Key.PageDown];

    private static readonly string[] Retreats = ["close", "cancel", "backTo", "reset", "exit"];

    private static readonly string[] Words = ["1", "7", "250", "Aldermoor", "alder@moor.example", "Äb <b>%s</b> {0} 🙂"];

    private static readonly Vector2 Reach = new(300, 200);

    private readonly Dictionary<string, int> tries = [];
    private readonly Queue<string> way = new();
    private int acts, detours;

    private Vector2 Anywhere => client.Stage.ScreenSize * new Vector2(chance.NextSingle(), chance.NextSingle());

    private EventSystem Events => client.Stage.Get<EventSystem>();

    public void Act()
    {
        if (acts++ == 0 || chance.Next(Whim) == 0)
            SetOut();
        switch (chance.Next(100))
        {
            case < 75 when way.Count > 0:
                GoOn();
                break;
            case < 65 when Choose() is { } target:
                Say($"click {target.What}");
                client.Host.Tap(target.Where);
                if (target.Control is InputField)
                    Write();
                break;
            case < 75 when Sight() is { } sight:
                Say($"click {sight.What}");
                client.Host.Tap(sight.Where);
                break;
            case < 80:
                TapGround();
                break;
            case < 85 when Grip() is { } grip:
                Say($"drag {grip.What} by {grip.To - grip.From}");
                client.Host.Drag(grip.From, grip.To, chance.Next(2, 12));
                break;
            case < 90:
                var (from, to) = (Anywhere, Anywhere);
                Say($"drag {from} to {to} over {Events.Raycast(from)}");
                client.Host.Drag(from, to, chance.Next(2, 12));
                break;
            case < 93:
                var (place, notches) = (Anywhere, chance.Next(-4, 5));
                Say($"wheel {notches} at {place}");
                client.Host.Scroll(place, notches);
                break;
            case < 98:
                var key = Keys[chance.Next(Keys.Length)];
                Say($"key {key}");
                client.Host.PressKey(key);
                break;
            default:
                Write();
                break;
        }
    }

    /// <summary>Clicks the button of that name or, while it cannot be seen, goes back one step.</summary>
    public void Press(string name)
    {
        if (client.Stage.Scenes.FindAll<Button>().Find(button => button.Node.Name == name && Visible(button.Node) is not null) is not { } button)
        {
            Leave();
            return;
        }

        Say($"click {name}");
        client.Host.Tap(Visible(button.Node)!.Value);
    }

    /// <summary>Goes back one step, or presses the only button there is.</summary>
    public void Leave()
    {
        if (client.Get<IDialogModelDataProvider>().CurrentOpenedDialog?.DialogParams is ErrorPopupConfiguration
            && client.Stage.Scenes.FindAll<Button>().Find(button => button.IsInteractable && Visible(button.Node) is not null) is { } button)
        {
            Say($"click {button.Node.Name} to go on");
            client.Host.Tap(Visible(button.Node)!.Value);
            return;
        }

        Say("key Escape to leave");
        client.Host.PressKey(Key.Escape);
    }

    private void SetOut()
    {
        var outing = chance.Next(3) > 0 ? favourite : Outing.All[chance.Next(Outing.All.Length)];
        Say($"set out for {outing}");
        detours = 0;
        way.Clear();
        Array.ForEach(outing.Way, way.Enqueue);
    }

    /// <summary>Takes the next turning of the way or, while it is not in sight, leaves what is in front of it.</summary>
    private void GoOn()
    {
        var turning = way.Peek();
        foreach (var control in client.Stage.Scenes.FindAll<Button>().Where(button => button.IsInteractable && Leads(button.Node, turning)))
        {
            if (Visible(control.Node) is not { } place)
                continue;
            Say($"click {turning} on the way");
            client.Host.Tap(place);
            way.Dequeue();
            return;
        }

        if (++detours > Persistence)
            way.Clear();
        Leave();
    }

    /// <summary>Something on the map that was clicked least, with the camera turned to it.</summary>
    private (Vector2 Where, string What)? Sight()
    {
        if (client.Get<IDialogModelDataProvider>().HasOpenDialogs || client.Get<IGameStateMachine>().IsInTransition())
            return null;
        IReadOnlyList<Camera> cameras = [];
        IEnumerable<(string Name, Vector2 Place)> sights = [];
        if (client.State.IsCityBased())
        {
            cameras = client.Get<ICityMapCameraController>().GetDepthSortedCameras();
            sights = client.Stage.Scenes.FindAll<CityEntityView>().Select(view => ($"{view.CityEntity.Type}", view.Center));
        }
        else if (client.State is GameStateId.WorldMap && client.Get<IWorldMapCameraController>().GetCamera() is { } camera)
        {
            cameras = [camera];
            sights = from column in Enumerable.Range(-Horizon, 2 * Horizon + 1)
                     from row in Enumerable.Range(-Horizon, 2 * Horizon + 1)
                     select ($"province {column} {row}", HexGridUtils.GetCellCoordinatesAt(new(column, row)));
        }

        if (sights.OrderBy(sight => tries.GetValueOrDefault(sight.Name) + chance.NextDouble()).FirstOrDefault() is not { Name: { } name, Place: var place }
            || cameras.Count == 0)
            return null;
        tries[name] = tries.GetValueOrDefault(name) + 1;
        foreach (var each in cameras)
            each.Node.Position = place;
        return (cameras[0].WorldToScreen(place), name);
    }

    private void TapGround()
    {
        var place = Anywhere;
        Say($"click at {place} on {Events.Raycast(place)?.ToString() ?? "the ground"}");
        client.Host.Tap(place);
    }

    private void Write()
    {
        var text = Words[chance.Next(Words.Length)];
        Say($"type {text}");
        client.Host.Type(text);
    }

    /// <summary>A thing to take hold of, and where to let go of it.</summary>
    private (Vector2 From, Vector2 To, string What)? Grip()
    {
        if (chance.Next(2) == 0 && Sight() is { } sight)
            return (sight.Where, sight.Where + Reach * new Vector2(chance.NextSingle() - 0.5f, chance.NextSingle() - 0.5f), sight.What);
        var things = client.Stage.Scenes.FindAll<IBeginDragHandler>().Cast<Component>()
            .Select(thing => (thing.Node, Place: Visible(thing.Node))).Where(thing => thing.Place is not null).ToArray();
        return things.Length == 0 ? null : (things[chance.Next(things.Length)], Goal()) switch
        {
            var (thing, goal) => (thing.Place!.Value, goal, $"{thing.Node}"),
        };

        Vector2 Goal() => chance.Next(3) == 0 ? Anywhere : things[chance.Next(things.Length)].Place!.Value;
    }

    private (Vector2 Where, string What, Component Control)? Choose()
    {
        var controls = client.Stage.Scenes.FindAll<IPointerClickHandler>().Cast<Component>()
            .Where(control => control is not Selectable { IsInteractable: false })
            .Select(control => (control, name: $"{Top(control.Node)}: {control.Node.Parent?.Name}/{control.Node.Name}"))
            .Select(each => (each.control, each.name, order: -Math.Log(chance.NextDouble()) * (1 + tries.GetValueOrDefault(each.name)) * Boredom(each.control)))
            .OrderBy(each => each.order);
        foreach (var (control, name, _) in controls.Take(Glances * 4))
        {
            if (Visible(control.Node) is not { } place)
                continue;
            tries[name] = tries.GetValueOrDefault(name) + 1;
            return (place, name, control);
        }

        return null;
    }

    private Vector2? Visible(Node node)
    {
        var point = node.GetInParents<Canvas>()?.WorldToScreen(node.WorldRect.Center) ?? node.WorldRect.Center;
        return new Rect(Vector2.Zero, client.Stage.ScreenSize).Contains(point) && Events.Raycast(point)?.IsInside(node) == true
            ? point
            : null;
    }

    private static bool Leads(Node? node, string name)
    {
        for (var steps = 0; node is not null && steps < 4; node = node.Parent, steps++)
        {
            if (node.Name == name)
                return true;
        }

        return false;
    }

    /// <summary>What leads nowhere, or back, is worth less than what leads on.</summary>
    private static int Boredom(Component control) =>
        control is BaseTooltip || Top(control.Node) == "TopBar" ? 5 : Retreats.Any(control.Node.Name.Contains) ? 3 : 1;

    private static string Top(Node node) => node.Parent is { } parent ? Top(parent) : node.Name;

    private void Say(string what) => diary.Add(what);
}
