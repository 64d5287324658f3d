namespace Tessary.Client.Engine.Ui;

/// <summary>A card with two sides. Clicking the button on a side turns the card. Clicks during a turn do nothing.</summary>
public sealed class CardFlipping : Component
{
    private const float EdgeOnTilt = 4;

    [Wired] private readonly Node front = null!, back = null!;
    [Wired] private readonly Button? frontsideButton, backsideButton;
    [Wired] private readonly float duration = 0.2f;
    [Wired] private readonly bool rightSideRotation = true;

    private Tween? turn;

    /// <summary>Called when a turn begins. The argument says whether the front was visible before the turn.</summary>
    public Action<bool>? OnStartedTurning { get; set; }

    /// <summary>Called when a turn has ended. The argument says whether the front is visible.</summary>
    public Action<bool>? OnFinishedTurning { get; set; }

    private Node CurrentSide { get => field ?? front; set; }

    public bool IsShowingFront() => CurrentSide == front;

    /// <summary>Shows the front immediately, and ends a running turn.</summary>
    public void ShowFrontSide()
    {
        turn?.Kill();
        turn = null;
        Show(front, 0);
    }

    public void TurnToFrontside() => Turn(back, front);

    public void TurnToBackside() => Turn(front, back);

    protected override void OnWake()
    {
        ShowFrontSide();
        frontsideButton?.Clicked += TurnToBackside;
        backsideButton?.Clicked += TurnToFrontside;
    }

    private void Turn(Node fromSide, Node toSide)
    {
        if (turn is { IsActive: true })
            return;
        OnStartedTurning?.Invoke(IsShowingFront());
        turn = Tween.Over(duration, time => Show(time < 0.5f ? fromSide : toSide, time < 0.5f ? time : time - 1))
            .WithEase(Ease.InOutSine).For(this).OnComplete(() =>
            {
                turn = null;
                OnFinishedTurning?.Invoke(IsShowingFront());
            });
    }

    // Imitates a 3D turn: the side becomes narrower, and a slight tilt shows in which direction it turns.
    private void Show(Node side, float halfTurns)
    {
        var (sin, cos) = float.SinCosPi(halfTurns);
        var other = side == front ? back : front;
        CurrentSide = side;
        side.LocalScale = new Vector2(cos, 1);
        side.LocalRotation = sin * (rightSideRotation ? -EdgeOnTilt : EdgeOnTilt);
        other.LocalScale = Vector2.One;
        other.LocalRotation = 0;
        side.SetActive(true);
        other.SetActive(false);
    }
}
