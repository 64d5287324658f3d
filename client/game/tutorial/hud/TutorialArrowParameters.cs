namespace Tessary.Client.Game.Tutorial.Hud;

/// <summary>How an arrow points at its target.</summary>
/// <param name="Distance">From the arrow to the target, in canvas units.</param>
/// <param name="Angle">Where it points, in degrees, counter-clockwise from the right.</param>
/// <param name="Offset">Moves the point that it aims at.</param>
public sealed record TutorialArrowParameters(float Distance, float Angle, Vector2 Offset = default);
