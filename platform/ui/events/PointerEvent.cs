namespace Tessary.Platform.Ui.Events;

/// <summary>
/// The state of one finger or the mouse, for event handlers. All events of a finger use the same object, so copy the values that
/// you need later.
/// </summary>
public sealed class PointerEvent
{
    public PointerEvent(int fingerId) => FingerId = fingerId;

    /// <summary>The number of the finger. The mouse is 0.</summary>
    public int FingerId { get; }

    /// <summary>The position in screen pixels from the bottom left.</summary>
    public Vector2 Position { get; internal set; }

    /// <summary>How far the pointer moved in this frame.</summary>
    public Vector2 Delta { get; internal set; }

    /// <summary>Where the press began.</summary>
    public Vector2 PressPosition { get; internal set; }

    /// <summary>The notches that the mouse wheel turned: y is positive away from the user, x to the right.</summary>
    public Vector2 ScrollDelta { get; internal set; }

    /// <summary>Counts presses on the same node that follow each other within 0.3 seconds. A single press counts as 1.</summary>
    public int ClickCount { get; internal set; }

    public bool IsDown { get; internal set; }

    public bool IsDragging { get; internal set; }

    /// <summary>
    /// Whether the last press came too soon after the pressed element had appeared, so that the user cannot have meant that
    /// element. Such a press can become a drag, but not a click.
    /// </summary>
    public bool IsMistaken { get; internal set; }

    /// <summary>The topmost node under the pointer.</summary>
    public Node? Hit { get; internal set; }

    /// <summary>The node that took the press.</summary>
    public Node? Pressed { get; internal set; }

    /// <summary>The node that is dragged. A handler can set another node, or null to end the drag.</summary>
    public Node? Dragged { get; set; }

    /// <summary>Whether the press will count as a click when the finger is lifted. A handler can set this to false.</summary>
    public bool EligibleForClick { get; set; }

    /// <summary>
    /// Whether a drag begins only after the pointer has moved a certain distance. An <see cref="IPotentialDragHandler"/> can set
    /// this to false, so that the slightest movement begins a drag.
    /// </summary>
    public bool UsesDragThreshold { get; set; }

    internal Node? Clickable { get; set; }

    internal Sight Sight { get; } = new();

    internal List<Node> Entered { get; } = [];

    internal (Node? Target, double Time) LastPress { get; set; }

    /// <summary>The pointer's position in a node's local coordinates. On a world canvas, this depends on the camera.</summary>
    public Vector2 PositionIn(Node node) => node.ToLocal(node.GetInParents<Canvas>()?.ScreenToWorld(Position) ?? Position);
}
