namespace Tessary.Platform.Ui.Events;

/// <summary>One finger or the mouse, as handlers see it. The instance lives on and changes: copy what you keep.</summary>
public sealed class PointerEvent
{
    public PointerEvent(int fingerId) => FingerId = fingerId;

    /// <summary>The mouse is 0.</summary>
    public int FingerId { get; }

    /// <summary>In screen pixels from the bottom left.</summary>
    public Vector2 Position { get; internal set; }

    /// <summary>How far it moved in this frame.</summary>
    public Vector2 Delta { get; internal set; }

    /// <summary>Where the press began.</summary>
    public Vector2 PressPosition { get; internal set; }

    /// <summary>The notches the wheel turned: y away from the user, x to the right.</summary>
    public Vector2 ScrollDelta { get; internal set; }

    /// <summary>1, or more for presses on the same node that follow each other within 0.3 seconds.</summary>
    public int ClickCount { get; internal set; }

    public bool IsDown { get; internal set; }

    public bool IsDragging { get; internal set; }

    /// <summary>Whether the last press came too soon to be meant for what it hit. It may become a drag, but no click.</summary>
    public bool IsMistaken { get; internal set; }

    /// <summary>The topmost node under the pointer.</summary>
    public Node? Hit { get; internal set; }

    /// <summary>The node that took the press.</summary>
    public Node? Pressed { get; internal set; }

    /// <summary>The node that gets the drag; a handler may pass it on to another node, or end it with null.</summary>
    public Node? Dragged { get; set; }

    /// <summary>Whether lifting the finger will still be a click; a handler may deny it.</summary>
    public bool EligibleForClick { get; set; }

    /// <summary>Whether a drag waits until the pointer has moved a little; a potential-drag handler may deny it.</summary>
    public bool UsesDragThreshold { get; set; }

    internal Node? Clickable { get; set; }

    internal Sight Sight { get; } = new();

    internal List<Node> Entered { get; } = [];

    internal (Node? Target, double Time) LastPress { get; set; }

    /// <summary>The pointer's place in the node's space, through the camera if the node is on a world canvas.</summary>
    public Vector2 PositionIn(Node node) => node.ToLocal(node.GetInParents<Canvas>()?.ScreenToWorld(Position) ?? Position);
}
