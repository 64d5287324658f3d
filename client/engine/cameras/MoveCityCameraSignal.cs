namespace Tessary.Client.Engine.Cameras;

/// <summary>The world position to look at, and the seconds to get there.</summary>
public sealed class MoveCityCameraSignal : Signal<MoveCityCameraSignal, Vector2, float>;
