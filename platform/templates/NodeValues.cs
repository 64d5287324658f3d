/*
 * Collects a node's own values from attribute texts and writes them to nodes. Read parses one
 * attribute at a time, and a later value replaces an earlier one. Apply then sets everything,
 * including defaults for what was never read. It computes the placement at its first call and
 * keeps it, so all calls of Read must come before that.
 */
namespace Tessary.Platform.Templates;

/// <summary>The XML attributes that set properties of a node itself, and not of its components.</summary>
internal sealed class NodeValues
{
    /// <summary>
    /// Two corners as fractions, with 0 at the left and bottom and 1 at the right and top. Equal
    /// values fix an axis and different ones stretch it: "fill-top" spans the width but stays at
    /// height 1.
    /// </summary>
    private static readonly Dictionary<string, (float X0, float Y0, float X1, float Y1)> Anchors = new()
    {
        ["center"] = (0.5f, 0.5f, 0.5f, 0.5f),
        ["top"] = (0.5f, 1, 0.5f, 1),
        ["bottom"] = (0.5f, 0, 0.5f, 0),
        ["left"] = (0, 0.5f, 0, 0.5f),
        ["right"] = (1, 0.5f, 1, 0.5f),
        ["top-left"] = (0, 1, 0, 1),
        ["top-right"] = (1, 1, 1, 1),
        ["bottom-left"] = (0, 0, 0, 0),
        ["bottom-right"] = (1, 0, 1, 0),
        ["fill"] = (0, 0, 1, 1),
        ["fill-x"] = (0, 0.5f, 1, 0.5f),
        ["fill-y"] = (0.5f, 0, 0.5f, 1),
        ["fill-top"] = (0, 1, 1, 1),
        ["fill-bottom"] = (0, 0, 1, 0),
        ["fill-left"] = (0, 0, 0, 1),
        ["fill-right"] = (1, 0, 1, 1),
    };

    /// <summary>
    /// Null means not given, which differs from zero: ComputePlacement then chooses a default that
    /// depends on the other values.
    /// </summary>
    private (float X0, float Y0, float X1, float Y1)? anchor;
    private Vector2? size, pivot;
    private Vector2 position, scale = Vector2.One;
    private Edges inset;
    private float rotation, depth;
    private string? tag;
    private int layer;
    private bool active = true;
    private Placement? placement;

    public Vector2 Size => size ?? default;

    /// <summary>
    /// Drafter keeps just these attributes when an element's component is unknown. Read ignores
    /// "name", because Drafter stores it in the draft.
    /// </summary>
    public static bool Takes(Setting setting) => setting.Name
        is "name" or "anchor" or "size" or "pivot" or "position" or "inset"
        or "scale" or "rotation" or "depth" or "tag" or "layer" or "active";

    /// <summary>
    /// Text that does not parse throws, and so does a rotation or depth that is not exactly one
    /// number. The caller has to handle this.
    /// </summary>
    public void Read(string name, string text)
    {
        switch (name)
        {
            case "anchor": anchor = ParseAnchor(text); break;
            case "size": size = Numbers.ParseVector(text); break;
            case "pivot": pivot = Numbers.ParseVector(text); break;
            case "position": position = Numbers.ParseVector(text); break;
            case "inset": inset = Edges.Parse(text); break;
            case "scale": scale = Numbers.ParseVector(text); break;
            case "rotation": rotation = Numbers.Parse(text).Single(); break;
            case "depth": depth = Numbers.Parse(text).Single(); break;
            case "tag": tag = text; break;
            case "layer": layer = int.Parse(text); break;
            case "active": active = bool.Parse(text); break;
        }
    }

    public void Apply(Node node)
    {
        node.Placement = placement ??= ComputePlacement();
        node.LocalScale = scale;
        node.LocalRotation = rotation;
        node.LocalDepth = depth;
        node.Tag = tag;
        node.Layer = layer;
        // Comes last, so that the node has its other values before its active state is set.
        node.SetActive(active);
    }

    private static (float, float, float, float) ParseAnchor(string text) =>
        Anchors.TryGetValue(text, out var named)
            ? named
            : (char.IsLetter(text.FirstOrDefault()) ? [] : Numbers.Parse(text)) switch
            {
                [var x, var y] => (x, y, x, y),
                [var x0, var y0, var x1, var y1] => (x0, y0, x1, y1),
                _ => throw new FormatException($"expected two or four numbers or one of {string.Join(", ", Anchors.Keys)}"),
            };

    // Works on each axis separately. If both anchors are equal, the node has a fixed size along this axis. Otherwise, the node
    // fills the space between the anchors, minus the inset.
    private Placement ComputePlacement()
    {
        // Without an anchor, a node with a size is centred and one without a size fills the space.
        var (x0, y0, x1, y1) = anchor ?? Anchors[size is null ? "fill" : "center"];
        // Is 1 on a stretched axis and 0 on a fixed one, and so masks the inset and the size
        // below. With "fill-top" and a size of 200 by 40 it is (1, 0), which leaves a fixed size
        // of (0, 40).
        var stretched = new Vector2(x0 == x1 ? 0 : 1, y0 == y1 ? 0 : 1);
        var result = Placement.Fill with
        {
            AnchorMin = new Vector2(x0, y0),
            AnchorMax = new Vector2(x1, y1),
            Pivot = pivot ?? new Vector2(x0 == x1 ? x0 : 0.5f, y0 == y1 ? y0 : 0.5f),
        };
        // Right and top are negated because an inset there moves the edge towards 0.
        result = result.WithOffsets(
            new Vector2(inset.Left, inset.Bottom) * stretched, -new Vector2(inset.Right, inset.Top) * stretched);
        var fixedSize = (size ?? default) * (Vector2.One - stretched);
        return result with { Position = result.Position + position, SizeDelta = result.SizeDelta + fixedSize };
    }
}
