using Tessary.Client.Engine.Ui;

namespace Tessary.Client.Engine.Input;

/// <summary>
/// Passes the arrow keys, Enter and Escape to the selected control, unless it is a text field. Enter also clicks the selected
/// button if nothing covers the button.
/// </summary>
internal sealed class KeyboardNavigation
{
    private const double RepeatDelay = 0.5, RepeatInterval = 0.1;

    private Vector2 lastMove;
    private double lastMoveTime;
    private int consecutiveMoves;

    public void Process(Selectable? selected, InputState input, double now)
    {
        if (selected is null or InputField)
            return;
        var handler = selected.Node.Get<INavigationHandler>();
        if (NextMove(input, now) is { } direction)
            handler?.OnMove(direction);
        if (input.WasPressed(Key.Enter))
        {
            handler?.OnSubmit();
            if (selected is Button button && UIRaycastCheckHelper.IsButtonInteractableAndOnTop(button))
            {
                // Consumes the key, so that the same press does not also answer the popup that the click may open.
                input.Consume(Key.Enter);
                button.Click();
            }
        }

        if (input.BackPressed)
            handler?.OnCancel();
    }

    private static int Axis(InputState input, Key less, Key more) => IsDown(input, more) - IsDown(input, less);

    private static int IsDown(InputState input, Key key) => input.IsHeld(key) || input.WasPressed(key) ? 1 : 0;

    private Vector2? NextMove(InputState input, double now)
    {
        var move = new Vector2(Axis(input, Key.Left, Key.Right), Axis(input, Key.Down, Key.Up));
        if (move == Vector2.Zero)
        {
            consecutiveMoves = 0;
            return null;
        }

        var isFresh = input.WasPressed(Key.Left) || input.WasPressed(Key.Right)
            || input.WasPressed(Key.Down) || input.WasPressed(Key.Up);
        var isSimilar = Vector2.Dot(move, lastMove) > 0;
        if (!isFresh && now <= lastMoveTime + (isSimilar && consecutiveMoves == 1 ? RepeatDelay : RepeatInterval))
            return null;
        consecutiveMoves = isSimilar ? consecutiveMoves + 1 : 1;
        lastMove = move;
        lastMoveTime = now;
        return move.Y == 0 ? move : move with { X = 0 };
    }
}
