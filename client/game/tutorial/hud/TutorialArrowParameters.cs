namespace Tessary.Client.Game.Tutorial.Hud;

/// <summary>How an arrow points at its target.</summary>
/// <param name="ArrowDistanceFromTarget">From the arrow to the target, in canvas units.</param>
/// <param name="ArrowAngle">Where it points, in degrees, counter-clockwise from the right.</param>
/// <param name="ArrowOffset">Moves the point that it aims at.</param>
public sealed record TutorialArrowParameters(
    float ArrowDistanceFromTarget, float ArrowAngle, Vector2 ArrowOffset = default);
