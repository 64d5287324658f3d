using Tessary.Client.Engine.Ui.Screens;

namespace Tessary.Client.Engine.Ui.Tooltips;

/// <summary>Places tooltips beside their targets. All rectangles are in screen pixels from the bottom left.</summary>
internal static class TooltipPlacement
{
    /// <summary>
    /// Twice the gap between target and tooltip, in canvas units. <see cref="Place"/> halves this value. The gap holds the arrow.
    /// </summary>
    private static readonly Vector2 TooltipOffset = new(45, 45);

    extension(TooltipPosition side)
    {
        public bool IsBeside => side is TooltipPosition.Left or TooltipPosition.Right;

        /// <summary>The direction from the target to the tooltip.</summary>
        public Vector2 Direction => side switch
        {
            TooltipPosition.Left => -Vector2.UnitX,
            TooltipPosition.Top => Vector2.UnitY,
            TooltipPosition.Right => Vector2.UnitX,
            TooltipPosition.Bottom => -Vector2.UnitY,
            _ => Vector2.Zero,
        };
    }

    /// <returns>The side on which the tooltip lies: the opposite side if the preferred one has no room.</returns>
    public static TooltipPosition Place(BrixTooltipComponent tooltip, Node target, TooltipPosition side, Node? bounds)
    {
        var body = tooltip.TooltipContainer;
        Layout.RebuildNow(body);
        var aim = OnScreen(target);
        var size = body.WorldRect.Size;
        var reach = (aim.Size + size + TooltipOffset * tooltip.Canvas.ScaleFactor) / 2;

        var offset = CalculateScreenOffset(aim.Center + side.Direction * reach, size);
        if (tooltip.TooltipBackground is not null && Math.Abs(Vector2.Dot(offset, side.Direction)) > 1e-5f)
            side = (TooltipPosition)(((int)side + 2) % 4);

        var wanted = aim.Center + side.Direction * reach;
        var center = wanted + CalculateScreenOffset(wanted, size);
        if (bounds is not null && OnScreen(bounds) is var area)
            center = Vector2.Clamp(center, area.Min, area.Max);
        body.Position += center - body.WorldRect.Center;
        tooltip.TooltipBackground?.UpdateArrow(side);
        tooltip.TooltipBackground?.AddOffsetToArrowPosition(center - wanted);
        return side;
    }

    private static Rect OnScreen(Node node) => node.GetInParents<Canvas>() is { } canvas
        ? Rect.FromMinMax(canvas.WorldToScreen(node.WorldRect.Min), canvas.WorldToScreen(node.WorldRect.Max))
        : node.WorldRect;

    // `CalculateOffset` takes a rectangle whose y is counted from the top, but returns an offset whose y grows upwards.
    private static Vector2 CalculateScreenOffset(Vector2 center, Vector2 size) =>
        new Rect(center with { Y = Stage.Current.ScreenSize.Y - center.Y } - size / 2, size)
            .CalculateOffset(BrixScreenSafeArea.SafeAreaRect);
}
