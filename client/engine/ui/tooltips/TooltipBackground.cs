namespace Tessary.Client.Engine.Ui.Tooltips;

/// <summary>The frame of a tooltip, with the arrow that points at the target.</summary>
public sealed class TooltipBackground : Component
{
    /// <summary>
    /// One arrow for each <see cref="TooltipPosition"/>, in the same order. Only the arrow for the current position is shown.
    /// </summary>
    [Wired] private readonly Node[] arrows = [];

    /// <summary>The smallest distance between an arrow and a corner of the frame.</summary>
    [Wired] private readonly float cornerClearance;

    private TooltipPosition currentTooltipPosition;

    public IReadOnlyList<Node> Arrows => arrows;

    public void UpdateArrow(TooltipPosition side)
    {
        currentTooltipPosition = side;
        foreach (var position in Enum.GetValues<TooltipPosition>())
        {
            if (arrows.ElementAtOrDefault((int)position) is { } arrow)
                arrow.SetActive(position == side);
            else
                Log.Error("Arrow not connected in TooltipComponent");
        }
    }

    /// <summary>
    /// Moves the arrow back after the tooltip was moved by an offset in pixels, so that the arrow still points at the target.
    /// </summary>
    public void AddOffsetToArrowPosition(Vector2 offset)
    {
        if (arrows.ElementAtOrDefault((int)currentTooltipPosition) is not { } arrow)
            return;
        var room = Vector2.Max(Node.Size / 2 - new Vector2(cornerClearance), Vector2.Zero);
        var edge = currentTooltipPosition.IsBeside ? Vector2.UnitY : Vector2.UnitX;
        arrow.LocalPosition -= Vector2.Clamp(offset / Node.WorldScale, -room, room) * edge;
    }
}
