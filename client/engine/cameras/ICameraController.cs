namespace Tessary.Client.Engine.Cameras;

/// <summary>Lets the player move the camera of a map.</summary>
public interface ICameraController
{
    /// <summary>Whether gestures move the camera.</summary>
    bool IsInputAllowed { get; set; }

    void SetCamera(Camera camera);

    /// <summary>None before a camera was set and after it was destroyed.</summary>
    Camera? GetCamera();
}
