/*
 * Plays the client at random through simulated clicks, keys, drags and typing. Survival calls Act
 * for a step of play, and Press, Leave or Pull when it needs one certain move. Act draws a number
 * to choose what to do: SetOut fills a queue of turnings, GoOn works it off, and Habit, Choose,
 * Sight and Grip find other things to click or drag, mostly by way of Visible. The Random is
 * shared with Survival and Troubles, so one draw more or fewer changes everything that follows
 * under the same seed. Say comes before the input it tells of, since Survival quotes the diary's
 * last lines with each fault.
 */
using Tessary.Client.Engine.Cameras;
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Errors;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.City.Cameras;
using Tessary.Client.Game.City.Views;
using Tessary.Client.Game.Events.Tiles;
using Tessary.Client.Game.Hud.SidePanels;
using Tessary.Client.Game.Shop.Premium;
using Tessary.Client.Game.WorldMap;
using Tessary.Client.Tests.Game;

namespace Tessary.Client.Tests.Survival;

/// <summary>
/// A player at the mouse and the keyboard who has no plan but an outing for a while, mostly to a favourite place, and likes best
/// what was not tried yet. The same chance does the same.
/// </summary>
internal sealed class RandomHands(
    TestClient client, Random chance, List<string> diary, Outing favourite, Troubles troubles, Action<string> blame)
{
    /// <summary>
    /// Whim is one chance in so many, per act, of a new outing. Persistence is how many misses the
    /// first turning is allowed, Patience how many a later one. Horizon counts provinces to each
    /// side of the grid's origin.
    /// </summary>
    private const int Glances = 12, Whim = 60, Persistence = 12, Patience = 5, Horizon = 4;

    /// <summary>
    /// Escape stands here twice and so comes up in 2 of 12 draws.
    /// </summary>
    private static readonly Key[] Keys =
        [Key.Escape, Key.Escape, Key.Enter, Key.Tab, Key.Space, Key.Left, Key.Right, Key.Up, Key.Down, Key.Plus, Key.Minus,
            Key.PageDown];

    /// <summary>
    /// Parts of node names, matched with case: a control whose name contains one is drawn less
    /// often by Choose.
    /// </summary>
    private static readonly string[] Retreats = ["close", "cancel", "backTo", "reset", "exit"];

    private static readonly string[] Words = ["1", "7", "250", "Aldermoor", "alder@moor.example", "Äb <b>%s</b> {0} 🙂"];

    /// <summary>
    /// The full width and height of the area a dragged sight may end in; Grip moves at most half of
    /// it to either side.
    /// </summary>
    private static readonly Vector2 Reach = new(300, 200);

    /// <summary>
    /// How often each name was picked, by Choose and Sight alike. It outlasts outings, so what was
    /// tried on one stays less likely on the next.
    /// </summary>
    private readonly Dictionary<string, int> tries = [];
    /// <summary>
    /// The turnings still to be clicked, next one first.
    /// </summary>
    private readonly Queue<string> way = new();
    /// <summary>
    /// Detours counts the misses since the last turning that was found, or since setting out.
    /// </summary>
    private int acts, detours;
    private string[] habits = [];
    /// <summary>
    /// True once the first turning of the present outing was clicked. Only then do its habits
    /// count, and a miss no longer makes the player go back.
    /// </summary>
    private bool isUnderWay;

    /// <summary>
    /// Each read draws a new point, so whoever needs the same one twice has to keep it.
    /// </summary>
    private Vector2 Anywhere => client.Stage.ScreenSize * new Vector2(chance.NextSingle(), chance.NextSingle());

    /// <summary>
    /// Looked up on each use, because Survival restarts the client while these hands live on.
    /// </summary>
    private EventSystem Events => client.Stage.Get<EventSystem>();

    /// <summary>
    /// Things that are no Selectable pass the filter too. Whether a control can be seen is not
    /// asked here; callers use Visible for that.
    /// </summary>
    private IEnumerable<Component> Controls => client.Stage.Scenes.FindAll<IPointerClickHandler>().Cast<Component>()
        .Where(control => control is not Selectable { IsInteractable: false });

    private bool HasWindows => client.Get<IDialogModelDataProvider>().HasOpenDialogs;

    public void Act()
    {
        // The first act sets out without drawing a number. Setting out takes no turn of its own:
        // the same act goes on below.
        if (acts++ == 0 || chance.Next(Whim) == 0)
            SetOut();
        // The number is drawn once and the first case that fits wins, so a case whose condition
        // fails hands its share to those below. With a 20 and an empty way, a habit in sight is
        // repeated; failing that an open window is left, and failing that Choose is asked.
        switch (chance.Next(100))
        {
            case < 60 when client.Get<IDialogModelDataProvider>().CurrentOpenedDialog?.DialogParams is PremiumConfirmationParams
                && Find("acceptButton") is { } bargain:
                Say("click acceptButton to buy it");
                Tap(bargain);
                break;
            case < 75 when way.Count > 0:
                GoOn();
                break;
            case < 55 when isUnderWay && Habit() is { } habit:
                Repeat(habit.What, habit.Where);
                break;
            // Reached only when no habit is in sight, so an open window probably hides them.
            case < 30 when isUnderWay && habits.Length > 0 && HasWindows:
                Leave();
                break;
            case < 65 when Choose() is { } target:
                Say($"click {target.What}");
                Tap(target.Where);
                // The click comes first so that the text has a field to go to.
                if (target.Control is InputField)
                    Write();
                break;
            case < 75 when Sight() is { } sight:
                Say($"click {sight.What}");
                Tap(sight.Where);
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
                // The upper bound is exclusive: -4 to 4 notches, and 0 may come up.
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
        if (client.Stage.Scenes.FindAll<Button>().Find(button => button.Node.Name == name && Visible(button.Node) is not null)
            is not { } button)
        {
            Leave();
            return;
        }

        Say($"click {name}");
        // Only the diary was written since the search, so the button is still visible.
        Tap(Visible(button.Node)!.Value);
    }

    /// <summary>Opens the drawer or closes it, unless something covers its handle.</summary>
    public void Pull(SidePanelMediator drawer)
    {
        if (drawer.Node.GetInChildren<SidePanelHandleMediator>() is not { Node: var handle } || Visible(handle) is not { } place)
            return;
        Say($"pull {drawer.Node}");
        Tap(place);
    }

    /// <summary>Goes back one step, or presses the only button there is.</summary>
    public void Leave()
    {
        // What an event explains has to be clicked away.
        if (Find("tutorialOverlay") is { } lesson)
        {
            Say("click tutorialOverlay to go on");
            Tap(lesson);
            return;
        }

        // Escape stays in a negotiation or a battle, and asks again the next time. Of a goblet the player must hear the end.
        var dialogs = client.Get<IDialogModelDataProvider>();
        var window = dialogs.CurrentOpenedDialog;
        // Names the button that really leaves. A confirmation counts only while a battle's result
        // is open as well; otherwise this stays null, as it does without a window.
        var leaving = window?.Dialog == DialogConstants.DiplomacyLeavePopup ? "yesButton"
            : window?.Dialog == DialogConstants.ConfirmationPopup && dialogs.HasOpenDialog(DialogConstants.EncounterBattleResult)
            ? "accept"
            : null;
        var isGoblet = window?.Dialog == DialogConstants.CauldronTrophyGobletUsedPopup;
        // Without a name in leaving, each button's name is compared with itself, so the first
        // visible one that can be pressed will do. If there is none, Escape is tried after all.
        if ((leaving is not null || isGoblet || window?.DialogParams is ErrorPopupConfiguration)
            && client.Stage.Scenes.FindAll<Button>().Find(
            each => each.IsInteractable && Visible(each.Node) is not null && each.Node.Name == (leaving ?? each.Node.Name))
            is { } button)
        {
            Say($"click {button.Node.Name} to go on");
            Tap(Visible(button.Node)!.Value);
            return;
        }

        Say("key Escape to leave");
        client.Host.PressKey(Key.Escape);
    }

    /// <summary>A question about diamonds must name the price that stood on what was pressed, or beside it.</summary>
    private void Tap(Vector2 place)
    {
        var dialogs = client.Get<IDialogModelDataProvider>();
        var before = dialogs.GetOpenDialogs();
        // What stood on the button and around it is read before the tap, which may close the
        // window or change its text.
        var pressed = Events.Raycast(place)?.GetInParents<Button>()?.Node;
        var said = pressed?.Parent?.Read() ?? "";
        // The window's text is split so that a price must be a whole piece of it: "50" is not
        // found in a piece "250". The text at the button only has to contain it.
        var beside = pressed?.GetInParents<AbstractWindowMediator>()?.Node.Read().Split(" | ") ?? [];
        client.Host.Tap(place);
        // A question that was open before is not this tap's doing, and one that opens only after
        // the tap has returned is not checked.
        if (pressed is null || dialogs.CurrentOpenedDialog is not { DialogParams: PremiumConfirmationParams question } window
            || before.Contains(window))
            return;
        var price = question.NeededPremium.AsFormattedPremiumAmount();
        if (!said.Contains(price) && !beside.Contains(price))
            blame($"\"{said}\" was pressed, and {price} diamonds were asked for.");
    }

    private void SetOut()
    {
        // Half of all draws go to the favourite, a sixth to the secluded places and a third to any
        // place.
        Outing[] places = chance.Next(6) switch
        {
            < 3 => [favourite],
            3 => Outing.Secluded,
            _ => Outing.All,
        };
        var outing = places[chance.Next(places.Length)];
        Say($"set out for {outing}");
        troubles.Prepare(outing);
        (detours, isUnderWay, habits) = (0, false, outing.Habits);
        // What is left of an earlier way must go, or its turnings would come before the new ones.
        way.Clear();
        Array.ForEach(outing.Way, way.Enqueue);
    }

    /// <summary>
    /// Takes the next turning of the way, or leaves what is in front of the first, and waits a while for any other.
    /// </summary>
    private void GoOn()
    {
        // Peek throws on an empty queue; Act calls this only while something is left. The turning
        // stays in the queue until it was found and clicked.
        var turning = way.Peek();
        if (Find(turning) is { } place)
        {
            Say($"click {turning} on the way");
            Tap(place);
            way.Dequeue();
            (detours, isUnderWay) = (0, true);
            return;
        }

        // The first turning is given up at the 13th miss, a later one at the 6th. Misses on the
        // later ones do nothing else, which gives a window time to open.
        if (++detours > (isUnderWay ? Patience : Persistence))
        {
            way.Clear();
            // Otherwise the player stays where the way broke off, and the habits go on if the
            // outing was under way.
            if (chance.Next(2) == 0)
                SetOut();
        }
        else if (!isUnderWay && (HasWindows || client.State != GameStateId.City))
        {
            Leave();
        }
        else if (!isUnderWay && Find("expandButton") is { } more)
        {
            // Not all buttons of a long row show at once.
            Say($"look for {turning}");
            Tap(more);
            // Expanding costs six misses in all, so a row that opens and closes is not pressed for
            // long: the count goes from 0 to 6 to 12, and the next miss gives up.
            detours += Patience;
        }
    }

    private void Repeat(string habit, Vector2 place)
    {
        Say($"click {habit} once more");
        // This habit needs a cell to drop on; with none in sight the place is just clicked.
        if (habit == nameof(TileEventToolDragHandler) && Find(nameof(TileEventCellMediator)) is { } tile)
            client.Host.Drag(place, tile);
        else
            Tap(place);
        if (habit == nameof(InputField))
            Write();
    }

    private (Vector2 Where, string What)? Habit()
    {
        // The random keys put the habits in a new order each time, and the first one in sight is
        // taken.
        foreach (var habit in habits.OrderBy(_ => chance.Next()))
        {
            if (Find(habit) is { } place)
                return (place, habit);
        }

        return null;
    }

    private Vector2? Find(string turning)
    {
        // A turning is either "@" and the type of a building, or the name of a node, a component's
        // class or a tab's content.
        if (turning.StartsWith('@'))
        {
            var building = client.Stage.Scenes.FindAll<CityEntityView>().Find(view => $"{view.CityEntity.Type}" == turning[1..]);
            // Finding a building also turns the cameras to it, and its point is not tested by
            // Visible.
            return building is null || HasWindows || client.State != GameStateId.City
                ? null
                : LookAt(building.Center, client.Get<ICityMapCameraController>().GetDepthSortedCameras());
        }

        // A tab's label is matched in the window's data, and its position there picks the node at
        // the same position in the tab container. Positions without a node are dropped.
        var tabs = client.Stage.Scenes.FindAll<DialogComponent>().SelectMany(window => window.Tabs.Index()
            .Where(tab => tab.Item.Content == turning)
            .Select(tab => window.Node.GetInChildren<DialogDefaultStyle>()?.TabContainer?.Children.ElementAtOrDefault(tab.Index)))
            .OfType<Node>();
        // Things that can only be dragged are added, since a habit may name one. Whatever cannot
        // be seen drops out as null.
        var places = Controls.Concat(client.Stage.Scenes.FindAll<IBeginDragHandler>().Cast<Component>())
            .Where(control => Leads(control.Node, turning)).Select(control => control.Node).Concat(tabs).Select(Visible)
            .OfType<Vector2>().ToList();
        return places.Count == 0 ? null : places[chance.Next(places.Count)];
    }

    /// <summary>Something on the map that was clicked least, with the camera turned to it.</summary>
    private (Vector2 Where, string What)? Sight()
    {
        if (HasWindows || client.Get<IGameStateMachine>().IsInTransition())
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
            // Nine columns by nine rows, from -4 to 4 each: 81 provinces.
            sights = from column in Enumerable.Range(-Horizon, 2 * Horizon + 1)
                     from row in Enumerable.Range(-Horizon, 2 * Horizon + 1)
                     select ($"province {column} {row}", HexGridUtils.GetCellCoordinatesAt(new(column, row)));
        }

        // The fraction is below 1, so it only decides between equal counts: a sight never tried
        // gets 0 to 0.99 and comes before any tried once. In other game states the list is empty,
        // the name is null and there is no sight.
        if (sights.OrderBy(sight => tries.GetValueOrDefault(sight.Name) + chance.NextDouble()).FirstOrDefault()
            is not { Name: { } name, Place: var place }
            || cameras.Count == 0)
            return null;
        // Buildings of one type share a name and therefore a count.
        tries[name] = tries.GetValueOrDefault(name) + 1;
        return (LookAt(place, cameras), name);
    }

    /// <summary>
    /// Needs at least one camera. All are moved before the point is worked out, since the move
    /// changes where the place appears on the screen.
    /// </summary>
    private static Vector2 LookAt(Vector2 place, IReadOnlyList<Camera> cameras)
    {
        foreach (var each in cameras)
            each.Node.Position = place;
        return cameras[0].WorldToScreen(place);
    }

    private void TapGround()
    {
        var place = Anywhere;
        Say($"click at {place} on {Events.Raycast(place)?.ToString() ?? "the ground"}");
        Tap(place);
    }

    /// <summary>
    /// Chooses no field itself. Choose and Repeat lead here after a click on an InputField, while
    /// Act's last case types wherever the player happens to be.
    /// </summary>
    private void Write()
    {
        var text = Words[chance.Next(Words.Length)];
        Say($"type {text}");
        client.Host.Type(text);
    }

    /// <summary>A thing to take hold of, and where to let go of it.</summary>
    private (Vector2 From, Vector2 To, string What)? Grip()
    {
        // Draws of 0.75 and 0.5 move the sight by 75 and 0. Without a sight, things that can be
        // dragged are tried instead.
        if (chance.Next(2) == 0 && Sight() is { } sight)
            return (
                sight.Where, sight.Where + Reach * new Vector2(chance.NextSingle() - 0.5f, chance.NextSingle() - 0.5f),
                sight.What);
        // Made an array so that visibility is tested once for each thing and start and goal come
        // from the same list.
        var things = client.Stage.Scenes.FindAll<IBeginDragHandler>().Cast<Component>()
            .Select(thing => (thing.Node, Place: Visible(thing.Node))).Where(thing => thing.Place is not null).ToArray();
        if (things.Length == 0)
            return null;
        var (thing, place) = things[chance.Next(things.Length)];
        return (place!.Value, chance.Next(2) == 0 ? Twin(thing) : Goal(), $"{thing}");

        // The thing drawn may be the dragged one itself, which is then let go where it was.
        Vector2 Goal() => chance.Next(3) == 0 ? Anywhere : things[chance.Next(things.Length)].Place!.Value;

        // Pieces that look the same can often be put together.
        Vector2 Twin(Node thing) =>
            things.Where(other => other.Node != thing && LooksOf(other.Node).SequenceEqual(LooksOf(thing)))
            .Select(other => other.Place).FirstOrDefault() ?? Goal();

        // Sprites are compared in order, so two things without any image count as alike.
        static IEnumerable<Sprite?> LooksOf(Node thing) => thing.GetAllInChildren<Image>().Select(image => image.Sprite);
    }

    private (Vector2 Where, string What, Component Control)? Choose()
    {
        // The name is the key in tries and goes into the diary. Survival.GoHome searches there for
        // exactly "click PaymentSimulation: /failedSlow", so its form must not change alone.
        var controls = Controls
            .Select(control => (control, name: $"{Top(control.Node)}: {control.Node.Parent?.Name}/{control.Node.Name}"))
            .Select(
                each =>
                    (
                        each.control, each.name,
                        order: -Math.Log(chance.NextDouble()) * (1 + tries.GetValueOrDefault(each.name)) * Boredom(each.control)))
            .OrderBy(each => each.order);
        // The smallest order comes first, and a control's chance of that is in proportion to 1 /
        // ((1 + tries) * boredom). An untried blue button weighs 10, an untried plain one 1, a
        // plain one tried four times 0.2. Only the first 48 are looked at, as each look costs a
        // raycast.
        foreach (var (control, name, _) in controls.Take(Glances * 4))
        {
            if (Visible(control.Node) is not { } place)
                continue;
            // Only what is really picked is counted; controls passed over as hidden keep their
            // chances.
            tries[name] = tries.GetValueOrDefault(name) + 1;
            return (place, name, control);
        }

        return null;
    }

    /// <summary>
    /// Gives the node's centre in screen coordinates, or null if that is off the screen or the
    /// raycast there meets nothing inside the node. Only the centre counts, so a node with just its
    /// edges free is hidden.
    /// </summary>
    private Vector2? Visible(Node node)
    {
        var point = node.GetInParents<Canvas>()?.WorldToScreen(node.WorldRect.Center) ?? node.WorldRect.Center;
        return new Rect(Vector2.Zero, client.Stage.ScreenSize).Contains(point) && Events.Raycast(point)?.IsInside(node) == true
            ? point
            : null;
    }

    private static bool Leads(Node? node, string name)
    {
        // Looks at the node and up to three parents, because what takes the click often lies below
        // the node that bears the name. A component matches by its own class name, not by that of
        // a base class.
        for (var steps = 0; node is not null && steps < 4; node = node.Parent, steps++)
        {
            if (node.Name == name || node.Components.ToArray().Any(component => component.GetType().Name == name))
                return true;
        }

        return false;
    }

    /// <summary>What leads nowhere, or back, is worth less than what leads on, and nothing tempts like diamonds.</summary>
    private static double Boredom(Component control) =>
        control is BaseTooltip || Top(control.Node) == "TopBar" ? 5
        : Retreats.Any(control.Node.Name.Contains) ? 3
        : control.Node.GetInParents<ButtonComponent>() is { StyleType: ButtonStyleType.Blue } ? 0.1
        : 1;

    /// <summary>
    /// Climbs to the root and gives its name, which tells equally named controls under different
    /// roots apart.
    /// </summary>
    private static string Top(Node node) => node.Parent is { } parent ? Top(parent) : node.Name;

    private void Say(string what) => diary.Add(what);
}
