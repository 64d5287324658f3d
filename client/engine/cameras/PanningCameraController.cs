using Tessary.Client.Engine.Input;

namespace Tessary.Client.Engine.Cameras;

/// <summary>Lets the player move the camera of a map.</summary>
public interface ICameraController
{
    /// <summary>Whether gestures move the camera.</summary>
    bool IsInputAllowed { get; set; }

    void SetCamera(Camera camera);

    /// <summary>Null before a camera was set and after it was destroyed.</summary>
    Camera? GetCamera();
}

/// <summary>Moves the camera so that the map follows the pointer that drags it. After the release, the map glides on.</summary>
public abstract class PanningCameraController : SignalSubscriber, ICameraController
{
    private readonly IInputController input;
    private bool followedLastPan;

    protected PanningCameraController(IInputController input)
    {
        this.input = input;
        input.OnPanning += OnPanning;
        input.OnInertialPanning += OnInertialPanning;
    }

    public bool IsInputAllowed { get; set; } = true;

    public abstract void SetCamera(Camera camera);

    public abstract Camera? GetCamera();

    public override void Dispose()
    {
        input.OnPanning -= OnPanning;
        input.OnInertialPanning -= OnInertialPanning;
        base.Dispose();
    }

    protected virtual bool ShouldProcessEvent() => IsInputAllowed && GetCamera() is { PixelsPerUnit: > 0 };

    /// <summary>Moves the view by a distance in world units.</summary>
    protected abstract void MoveCamera(Vector2 distance);

    private void OnPanning(Vector2 lastPosition, Vector2 position, Vector2 deltaPosition, bool isOverUI)
    {
        followedLastPan = !isOverUI && ShouldProcessEvent();
        Follow(deltaPosition);
    }

    // The map glides on only if it has followed the drag. If the player has dragged something else, such as a building, the map
    // must stay where it is.
    private void OnInertialPanning(Vector2 panningDirection)
    {
        followedLastPan &= ShouldProcessEvent();
        Follow(panningDirection);
    }

    private void Follow(Vector2 pixels)
    {
        if (followedLastPan)
            MoveCamera(-pixels / GetCamera()!.PixelsPerUnit);
    }
}
