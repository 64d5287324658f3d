namespace Tessary.Client.Game.City.Map;

/// <summary>Glides the camera that it sits on to a point, and says when it has arrived.</summary>
public class CameraMoverController : Component
{
    private const float MoveSeconds = 1;

    private Tween? cameraMoveTweener;

    /// <summary>Not raised for a move that was stopped or replaced.</summary>
    public event Action? FinishedMoving;

    public bool IsMoving => cameraMoveTweener is { IsPlaying: true };

    public void MoveTo(Vector2 position)
    {
        StopMovement();
        cameraMoveTweener = Node.TweenPosition(position, MoveSeconds)
            .WithEase(Ease.OutQuart).OnComplete(InvokeFinishedMoving);
    }

    public void StopMovement()
    {
        cameraMoveTweener?.Kill();
        cameraMoveTweener = null;
    }

    protected virtual void InvokeFinishedMoving()
    {
        cameraMoveTweener = null;
        FinishedMoving?.Invoke();
    }
}
