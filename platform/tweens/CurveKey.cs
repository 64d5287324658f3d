namespace Tessary.Platform.Tweens;

/// <summary>A point of a <see cref="Curve"/>, with the slopes of the curve just before and just after the point.</summary>
public readonly record struct CurveKey(float Time, float Value, float InSlope = 0, float OutSlope = 0);
