namespace Tessary.Platform.Ui.Controls;

public partial class ScrollView : IPotentialDragHandler, IBeginDragHandler, IDragHandler, IEndDragHandler, IScrollHandler
{
    private const float Stretchiness = 0.55f, WheelRate = 22, RestingSpeed = 2, CatchingSpeed = 200;

    private PointerEvent? dragging;
    private Vector2 grabbedAt, grabbedPosition, lastPosition, wheelWay;

    public ScrollMovement Movement { get; set; }

    /// <summary>
    /// How slowly the content springs back when it was pulled beyond its ends. After this many seconds, it has moved more than
    /// half of the way.
    /// </summary>
    public float Elasticity { get; set; } = 0.1f;

    /// <summary>Whether the content keeps moving for a while after a drag.</summary>
    public bool Inertia { get; set; } = true;

    /// <summary>After a drag, the speed of the content is multiplied by this number every second.</summary>
    public float DecelerationRate { get; set; } = 0.135f;

    /// <summary>
    /// How many units one notch of the mouse wheel scrolls. In a view that scrolls only horizontally, the wheel scrolls sideways.
    /// </summary>
    public float WheelStep { get; set; } = 120;

    /// <summary>The velocity of the content, in units per second.</summary>
    public Vector2 Velocity { get; set; }

    public bool IsDragging => dragging is not null;

    private Vector2 FreeAxes => new(Horizontal ? 1 : 0, Vertical ? 1 : 0);

    public void StopMovement()
    {
        Velocity = Vector2.Zero;
        wheelWay = Vector2.Zero;
    }

    public virtual void OnPotentialDrag(PointerEvent pointer)
    {
        // A press that stops a fast-moving list is not a click on the row that happens to be under the pointer.
        if (Velocity.Length() > CatchingSpeed)
            pointer.EligibleForClick = false;
        StopMovement();
    }

    public virtual void OnBeginDrag(PointerEvent pointer)
    {
        var way = Vector2.Abs(pointer.Position - pointer.PressPosition);
        if (!(way.X > way.Y ? Horizontal : Vertical)
            && Node.Parent?.GetInParents<ScrollView>() is { IsActiveAndEnabled: true } outer)
        {
            pointer.Dragged = outer.Node;
            outer.OnBeginDrag(pointer);
        }
        else if (dragging is not { IsDown: true })
        {
            dragging = pointer;
            grabbedAt = pointer.PositionIn(Viewport);
            grabbedPosition = lastPosition = Content.AnchoredPosition;
        }
    }

    public virtual void OnDrag(PointerEvent pointer)
    {
        if (pointer != dragging)
            return;
        var wanted = Offset + Content.AnchoredPosition - grabbedPosition - (pointer.PositionIn(Viewport) - grabbedAt);
        var beyond = Beyond(wanted);
        var view = Vector2.Max(Viewport.Size, Vector2.One);
        var stretch = beyond * Stretchiness / (Vector2.One + Vector2.Abs(beyond) * Stretchiness / view);
        Move(wanted - beyond + (Movement == ScrollMovement.Elastic ? stretch : Vector2.Zero));
    }

    public virtual void OnEndDrag(PointerEvent pointer)
    {
        if (pointer == dragging)
            dragging = null;
    }

    public virtual void OnScroll(PointerEvent pointer)
    {
        var notches = pointer.ScrollDelta;
        Velocity = Vector2.Zero;
        wheelWay += (Vertical ? notches : new Vector2(notches.X - notches.Y, 0)) * FreeAxes * WheelStep;
    }

    private Vector2 Beyond(Vector2 offset) =>
        Movement == ScrollMovement.Unrestricted ? Vector2.Zero : (offset - Vector2.Clamp(offset, Vector2.Zero, Range)) * FreeAxes;

    private void Move(Vector2 offset) => Content.AnchoredPosition += (Offset - offset) * FreeAxes;

    private void Advance(float seconds)
    {
        if (seconds <= 0)
            return;
        if (dragging is { IsDown: true })
        {
            var span = Stage.Get<InputState>().MovementTime;
            var speed = (Content.AnchoredPosition - lastPosition) / span;
            Velocity = Inertia ? Vector2.Lerp(Velocity, speed, Math.Min(span * 20, 1)) : Vector2.Zero;
            lastPosition = Content.AnchoredPosition;

            // The wheel does nothing during a drag. Otherwise, the content would jump after the release.
            wheelWay = Vector2.Zero;
            return;
        }

        dragging = null;
        if (wheelWay != Vector2.Zero)
        {
            var step = wheelWay.Length() < 1 ? wheelWay : wheelWay * (1 - MathF.Exp(-WheelRate * seconds));
            var beyond = Beyond(Offset + step);
            Move(Offset + step - beyond);
            wheelWay = beyond == Vector2.Zero ? wheelWay - step : Vector2.Zero;
        }

        if (Horizontal)
            Coast(Axis.Horizontal, seconds);
        if (Vertical)
            Coast(Axis.Vertical, seconds);
    }

    private void Coast(Axis axis, float seconds)
    {
        var offset = Offset.Along(axis);
        var beyond = Beyond(Offset).Along(axis);
        var speed = -Velocity.Along(axis);
        if (speed == 0 && Math.Abs(beyond) < 0.001f)
            return;
        if (beyond != 0 && Movement == ScrollMovement.Elastic)
        {
            // Computes a critically damped spring with the exact formula, so that the content does not swing even if a frame is
            // long.
            var rate = 2 / Math.Max(Elasticity, 0.001f);
            var drive = (speed + rate * beyond) * seconds;
            var decay = MathF.Exp(-rate * seconds);
            var left = (beyond + drive) * decay;
            var arrived = Math.Abs(left) < 0.1f || left * beyond < 0;
            offset = arrived ? offset - beyond : offset - beyond + left;
            speed = arrived ? 0 : (speed - rate * drive) * decay;
        }
        else
        {
            speed = Inertia && Math.Abs(speed) > RestingSpeed ? speed * MathF.Pow(DecelerationRate, seconds) : 0;
            offset += speed * seconds;
            if (Movement == ScrollMovement.Clamped && Beyond(new Vector2(offset)).Along(axis) is not 0 and var excess)
            {
                offset -= excess;
                speed = 0;
            }
        }

        Velocity = Velocity.With(axis, -speed);
        Offset = Offset.With(axis, offset);
    }
}
