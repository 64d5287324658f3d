namespace Tessary.Client.Engine.Cameras;

/// <summary>A camera that zooms, flies to places of type <typeparamref name="T"/> and stays inside its map.</summary>
public interface IConstraintCameraController<in T> : ICameraController
{
    /// <summary>The tutorial's own switch; gestures need both this and <see cref="ICameraController.IsInputAllowed"/>.</summary>
    bool IsInputDuringTutorialAllowed { get; set; }

    /// <summary>The part of the world that the view stays inside from its next move on.</summary>
    void SetBounds(Rect bounds);

    void SetCameraEnabled(bool isEnabled);

    /// <summary>Flies there and to the map's starting zoom. A flight ends the one before, and gestures wait for it.</summary>
    void ZoomInToAnimated(T position, float? animationTime = null);

    /// <summary>Flies there at the present zoom.</summary>
    void PanToAnimated(T position, float? animationTime = null);

    /// <summary>Leaps to the farthest zoom.</summary>
    void ZoomOut();
}
