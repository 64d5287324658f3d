/*
 * Turns the markup of an animation into a Clip that players can share. Root opens the document and
 * checks its root element; Read then walks the children, where ReadTrack and Keys turn a track's
 * attribute into a KeyedTrack, and an Event element becomes a ClipEvent. ReadTrack and Keys signal
 * a mistake with a FormatException, and the Try around the setting confines it, so one bad track
 * is dropped while the others stay. The clip is built last, because its length can depend on the
 * tracks and events.
 */
namespace Tessary.Platform.Animation;

/// <summary>Reads clips. A mistake is reported with file and line, and the rest of the clip is still read.</summary>
internal sealed class ClipReader(AssetLibrary library)
{
    private readonly ValueReader values = new(library);

    /// <summary>Reads the root element of an animation file. Null if the file is missing or is not well-formed.</summary>
    public static Markup? Root(AssetLibrary library, string path, string kind) =>
        Markup.Read(library, AssetLibrary.FileOf("animations", path, ".xml")) is { IsBroken: false } root
            ? root.Name == kind ? root : throw new FormatException($"{root.Place}: expected <{kind}>, not <{root.Name}>")
            : null;

    /// <summary>Reports all attributes of the element that are not in the list.</summary>
    public static void Allow(Markup element, params string[] attributes)
    {
        foreach (var unknown in element.Without(attributes).Attributes)
            unknown.Place.Report($"<{element.Name}> has no attribute {unknown.Name}, only {string.Join(", ", attributes)}");
    }

    /// <summary>
    /// Reads an attribute. Returns the fallback if the attribute is missing, or if its value is invalid, which is reported.
    /// </summary>
    public T Value<T>(Markup element, string attribute, T fallback)
    {
        var setting = element.Attributes.FirstOrDefault(setting => setting.Name == attribute);
        // The assignment happens only once Parse has succeeded, so a bad value leaves the fallback
        // in place.
        setting?.Try(() => fallback = Parse<T>(setting.Text));
        return fallback;
    }

    /// <summary>
    /// Makes a clip from the element's tracks and events. Unless the element sets a duration, the clip ends with its last key or
    /// event.
    /// </summary>
    public Clip Read(Markup element, string name)
    {
        List<Track> tracks = [];
        List<ClipEvent> events = [];
        foreach (var child in element.Children)
        {
            if (child.Name == "Track")
            {
                var ease = Value(child, "ease", Ease.Linear);
                // Each remaining attribute becomes a track of its own, so position and rotation on
                // one element give two tracks with the same node and default ease.
                foreach (var setting in child.Without("node", "ease").Attributes)
                    setting.Try(() => tracks.Add(ReadTrack(child["node"], setting, ease)));
            }
            else if (child.Name == "Event")
            {
                Allow(child, "time", "call", "argument", "name");
                // The length is not known yet, so "end" is stored as the largest float, which
                // Clip.Add later clamps to the clip's length.
                var time = child["time"] == "end" ? float.MaxValue : Value(child, "time", 0f);
                events.Add(new ClipEvent(time, child["call"], child["argument"], child["name"]));
            }
            else if (element.Name == "Clip")
            {
                // Elements with other names may hold further children, which are passed over here
                // without a report.
                child.Place.Report($"a clip holds only <Track> and <Event>, not <{child.Name}>");
            }
        }

        var last = 0f;
        // Events at "end" are left out, or they would stretch the clip to the largest float. With
        // a last key at 1.5 and events at 2 and "end", the length is 2, and the "end" event lands
        // there too.
        foreach (var time in tracks.Select(track => track.LastTime).Concat(events.Select(item => item.Time)))
            last = time < float.MaxValue ? Math.Max(last, time) : last;
        var length = Math.Max(Value(element, "duration", last), 0);
        var clip = new Clip(name, length, Value(element, "loop", false), [.. tracks]);
        // Adding has to wait until the length is settled, since Clip.Add clamps to it: with a
        // duration of 1, an event at 2 moves to 1.
        events.ForEach(clip.Add);
        return clip;
    }

    private T Parse<T>(string text) => (T)values.FromText(typeof(T), text)(null)!;

    private Track ReadTrack(string? node, Setting setting, Ease ease)
    {
        if (setting.Owner is null)
        {
            return setting.Name switch
            {
                "position" => OfNode<Vector2>((_, target, value) => target.AnchoredPosition = value, Vector2.Lerp),
                "offset" => OfNode<Vector2>((player, target, value) => player.Offset(target, value), Vector2.Lerp),
                "scale" => OfNode<Vector2>((_, target, value) => target.LocalScale = value, Vector2.Lerp),
                "size" => OfNode<Vector2>((_, target, value) => target.SetSize(value), Vector2.Lerp),
                "pivot" => OfNode<Vector2>((_, target, value) => target.Pivot = value, Vector2.Lerp),
                "rotation" => OfNode<float>((_, target, value) => target.LocalRotation = value, float.Lerp),
                "depth" => OfNode<float>((_, target, value) => target.LocalDepth = value, float.Lerp),
                "active" => OfNode<bool>((_, target, value) => target.SetActive(value), null),
                _ => throw new FormatException(
                    "expected position, offset, scale, size, pivot, rotation, depth, active or Component.member"),
            };
        }

        var owner = TypeNames.Find(setting.Owner, typeof(Component));
        var member = Member.Find(owner, setting.MemberName) ?? throw new FormatException($"{owner.Name} has no such member");
        // The four types tested here change gradually; other types go through object, have no
        // blend and jump from key to key.
        return member.Type == typeof(float) ? OfMember<float>(float.Lerp)
            : member.Type == typeof(Vector2) ? OfMember<Vector2>(Vector2.Lerp)
            : member.Type == typeof(Color) ? OfMember<Color>(Color.Lerp)
            : member.Type == typeof(Rect) ? OfMember<Rect>(Rect.Lerp)
            : OfMember<object?>(null);

        Track OfNode<T>(Action<ClipPlayer, Node, T> set, Func<T, T, float, T>? blend) => new KeyedTrack<T>(
            node, null, setting.Place, Keys<T>(setting, typeof(T), ease),
            (player, target, value) => set(player, (Node)target, value), blend);

        Track OfMember<T>(Func<T, T, float, T>? blend)
        {
            var set = member.SetterOf<T>();
            // T may be object here, so the member's own type decides how the text is parsed.
            var keys = Keys<T>(setting, member.Type, ease);
            return new KeyedTrack<T>(node, owner, setting.Place, keys, (_, target, value) => set(target, value), blend);
        }
    }

    // Reads keys from "time [ease]: value; ..." or from a single value. A key's ease shapes the change from the previous key to
    // this one.
    private (float Time, Ease Ease, T Value)[] Keys<T>(Setting setting, Type type, Ease ease)
    {
        const StringSplitOptions Tidy = StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries;
        var keys = Array.ConvertAll(setting.Text.Split(';', Tidy), key =>
        {
            // Without a colon the index is -1, so the slice below takes the whole text and the
            // time becomes 0: "5" gives the value 5 at time 0. Only the first colon splits, so a
            // value may contain others.
            var colon = key.IndexOf(':');
            var value = (T)values.FromText(type, key[(colon + 1)..].Trim(), setting.Place)(null)!;
            return (colon < 0 ? "0" : key[..colon]).Split(' ', Tidy) switch
            {
                [var time] => (Time: Parse<float>(time), ease, value),
                [var time, var own] => (Time: Parse<float>(time), Parse<Ease>(own), value),
                _ => throw new FormatException("expected \"time: value\" or \"time ease: value\""),
            };
        });
        // KeyedTrack reads the last key and divides by the time between neighbours, so an empty
        // list is refused, and so are equal times such as "0: 1; 0: 2".
        var areRising = keys.Length > 0;
        for (var i = 1; i < keys.Length; i++)
            areRising &= keys[i - 1].Time < keys[i].Time;
        return areRising ? keys : throw new FormatException("expected keys with rising times, separated by semicolons");
    }
}
