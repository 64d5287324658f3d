namespace Tessary.Client.Game.City.Map;

/// <summary>Moves a camera smoothly to a position. Add this component to the camera's node.</summary>
public class CameraMoverController : Component
{
    private const float MoveSeconds = 1;

    private Tween? cameraMoveTweener;

    /// <summary>Raised when the camera has arrived, but not if its movement was stopped or replaced by another one.</summary>
    public event Action? FinishedMoving;

    /// <summary>Raised when the camera's movement was stopped or replaced by another one.</summary>
    public event Action? Stopped;

    public bool IsMoving => cameraMoveTweener is { IsPlaying: true };

    public void MoveTo(Vector2 position)
    {
        StopMovement();
        cameraMoveTweener = Node.TweenPosition(position, MoveSeconds)
            .WithEase(Ease.OutQuart).OnComplete(InvokeFinishedMoving);
    }

    public void StopMovement()
    {
        if (cameraMoveTweener is null)
            return;
        cameraMoveTweener.Kill();
        cameraMoveTweener = null;
        Stopped?.Invoke();
    }

    protected virtual void InvokeFinishedMoving()
    {
        cameraMoveTweener = null;
        FinishedMoving?.Invoke();
    }
}
