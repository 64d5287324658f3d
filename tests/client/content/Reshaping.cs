namespace Tessary.Client.Tests.Content;

/// <summary>
/// The game's window may change its shape while anything is open. All that is shown then lies where it would if it had been
/// opened in the new shape: look at it in each.
/// </summary>
public sealed class Reshaping
{
    public static readonly Vector2[] Shapes = [new(1920, 1080), new(2520, 1080), new(1440, 1080)];

    /// <summary>By the name of what was shown and the screen's size.</summary>
    private readonly Dictionary<(string, Vector2), Dictionary<string, Rect>> opened = [], reshaped = [];

    /// <summary>Notes where everything lies on a screen of one of the shapes and then in the next, and goes back.</summary>
    public void Look(TestClient client, string name, List<Node> shown)
    {
        var (shape, frameLength) = (client.Stage.ScreenSize, client.Host.FrameLength);
        var next = Shapes[(Array.IndexOf(Shapes, shape) + 1) % Shapes.Length];
        opened[(name, shape)] = MeasureWhatRests(client, shown);

        // No time passes, so that nothing begins to move meanwhile.
        client.Host.FrameLength = TimeSpan.Zero;
        client.Stage.ScreenSize = next;
        client.Host.RunFrames(2);
        reshaped[(name, next)] = Measure(client, shown);
        client.Stage.ScreenSize = shape;
        client.Host.FrameLength = frameLength;
    }

    public void AssertAllFitted()
    {
        var faults =
            from look in opened
            where reshaped.ContainsKey(look.Key)
            from entry in look.Value
            where reshaped[look.Key].TryGetValue(entry.Key, out var other) && !IsSame(entry.Value, other, 1)
            let other = reshaped[look.Key][entry.Key]
            select $"{look.Key}: {entry.Key} lies at {other.Min}, {other.Size} large, not {entry.Value.Min}, {entry.Value.Size}";

        Assert.All(opened.Values, Assert.NotEmpty);
        Assert.Equal("", string.Join('\n', faults));
    }

    private static bool IsSame(Rect place, Rect other, float tolerance) =>
        Vector2.Distance(place.Min, other.Min) <= tolerance && Vector2.Distance(place.Size, other.Size) <= tolerance;

    /// <summary>What moves by itself, or with the seconds, is left out.</summary>
    private static Dictionary<string, Rect> MeasureWhatRests(TestClient client, List<Node> shown)
    {
        var before = Measure(client, shown);
        client.Host.FrameLength = TimeSpan.FromSeconds(0.2);
        client.Host.RunFor(1);
        return Measure(client, shown)
            .Where(entry => before.TryGetValue(entry.Key, out var place) && IsSame(place, entry.Value, 0.01f)).ToDictionary();
    }

    /// <summary>Where each node lies within the one above it, with all lists at their start.</summary>
    private static Dictionary<string, Rect> Measure(TestClient client, List<Node> shown)
    {
        var lists = shown.SelectMany(node => node.GetAllInChildren<ScrollView>()).ToDictionary(list => list.Content);
        foreach (var list in lists.Values)
        {
            list.StopMovement();
            list.NormalizedPosition = Vector2.Zero;
        }

        client.Host.RunFrames();
        var places = new Dictionary<string, Rect>();
        shown.ForEach(node => Visit(node, node.Name));
        return places;

        void Visit(Node node, string path)
        {
            if (!node.ActiveSelf)
                return;
            var place = node.WorldRect;
            places[path] = new Rect(place.Min - (node.Parent?.WorldRect.Min ?? default), place.Size);

            // A list uses its rows again, in any order.
            var children = lists.ContainsKey(node)
                ? node.Children.OrderBy(child => Vector2.Dot(child.WorldRect.Min, new(1, -0.7f))) : node.Children.AsEnumerable();
            foreach (var (index, child) in children.Index())
                Visit(child, $"{path}/{child.Name}{index}");
        }
    }
}
