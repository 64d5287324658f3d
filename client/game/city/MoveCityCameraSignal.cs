namespace Tessary.Client.Game.City;

/// <summary>Asks the camera to move to a place in the world over that many seconds; with 0, at once.</summary>
public sealed class MoveCityCameraSignal : Signal<MoveCityCameraSignal, Vector2, float>;
