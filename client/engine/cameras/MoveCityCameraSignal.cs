namespace Tessary.Client.Engine.Cameras;

/// <summary>
/// Makes the camera fly to a place. Passes the world position to look at and the duration of the flight in seconds.
/// </summary>
public sealed class MoveCityCameraSignal : Signal<MoveCityCameraSignal, Vector2, float>;
