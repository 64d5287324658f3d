using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Errors;

namespace Tessary.Client.Tests.Survival;

/// <summary>
/// A player at the mouse and the keyboard who has no plan but a fancy for a while, and likes best what was not tried yet. The same
/// chance does the same.
/// </summary>
internal sealed class RandomHands(TestClient client, Random chance, List<string> diary)
{
    private const int Glances = 12;

    private static readonly Key[] Keys =
        [Key.Escape, Key.Escape, Key.Enter, Key.Tab, Key.Space, Key.Left, Key.Right, Key.Up, Key.Down, Key.Plus, Key.Minus, Key.PageDown];

    private const int Whim = 30;

    /// <summary>Parts of the names of what leads somewhere.</summary>
    private static readonly string[] Fancies =
    [
        "spire", "adventure", "tournament", "cauldron", "worldMap", "event", "guild", "trade", "wonder", "quest", "techTree", "province",
        "encounter", "fight", "negotiate", "shop", "craft", "season", "inventory", "build", "daily", "message",
    ];

    private readonly Dictionary<string, int> tries = [];
    private string fancy = "";
    private int acts;

    private Vector2 Anywhere => client.Stage.ScreenSize * new Vector2(chance.NextSingle(), chance.NextSingle());

    private EventSystem Events => client.Stage.Get<EventSystem>();

    public void Act()
    {
        if (acts++ % Whim == 0)
            Say($"fancy {fancy = Fancies[chance.Next(Fancies.Length)]}");
        switch (chance.Next(100))
        {
            case < 68 when Choose() is { } target:
                Say($"click {target.What}");
                client.Host.Tap(target.Where);
                break;
            case < 80:
                TapGround();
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
                Say("type");
                client.Host.Type(chance.Next(2) == 0 ? $"{chance.Next(1000)}" : "Äb <b>%s</b> {0} 🙂");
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

    private void TapGround()
    {
        var place = Anywhere;
        Say($"click at {place} on {Events.Raycast(place)?.ToString() ?? "the ground"}");
        client.Host.Tap(place);
    }

    private (Vector2 Where, string What)? Choose()
    {
        var controls = client.Stage.Scenes.FindAll<IPointerClickHandler>().Cast<Component>()
            .Where(control => control is not Selectable { IsInteractable: false })
            .Select(control => (control, name: $"{Top(control.Node)}: {control.Node.Parent?.Name}/{control.Node.Name}"))
            .Select(each => (each.control, each.name, order: tries.GetValueOrDefault(each.name) + chance.NextDouble() * 3
                - (each.name.Contains(fancy, StringComparison.OrdinalIgnoreCase) ? 3 : 0)))
            .OrderBy(each => each.order);
        foreach (var (control, name, _) in controls.Take(Glances * 4))
        {
            if (Visible(control.Node) is not { } place)
                continue;
            tries[name] = tries.GetValueOrDefault(name) + 1;
            return (place, name);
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

    private static string Top(Node node) => node.Parent is { Parent: { } } parent ? Top(parent) : node.Name;

    private void Say(string what) => diary.Add(what);
}
