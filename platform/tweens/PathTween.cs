namespace Tessary.Platform.Tweens;

/// <summary>
/// Moves a point from its current place through the waypoints, along a smooth curve (a Catmull-Rom spline). The speed depends
/// only on the ease, however far apart the waypoints are.
/// </summary>
internal sealed class PathTween(Func<Vector2> get, Action<Vector2> set, IEnumerable<Vector2> waypoints, float duration)
    : Tween(duration, Ease.OutQuad)
{
    private const int SamplesPerPiece = 16;

    private readonly List<Vector2> points = [.. waypoints];
    private float[] lengths = [];

    private protected override void Begin()
    {
        if (points.Count == 0 || points[0] != get())
            points.Insert(0, get());
        lengths = new float[(points.Count - 1) * SamplesPerPiece + 1];
        for (var i = 1; i < lengths.Length; i++)
            lengths[i] = lengths[i - 1] + Vector2.Distance(AtSample(i - 1), AtSample(i));
    }

    private protected override void Show(float fraction, bool callbacks)
    {
        var way = Math.Clamp(Eased(fraction), 0, 1) * lengths[^1];
        var found = Array.BinarySearch(lengths, way);
        var next = ~found;
        set(AtSample(found >= 0 ? found : next - (lengths[next] - way) / (lengths[next] - lengths[next - 1])));
    }

    private Vector2 AtSample(float sample)
    {
        var piece = (int)(sample / SamplesPerPiece);
        var t = sample / SamplesPerPiece - piece;
        var a = Point(piece - 1);
        var b = Point(piece);
        var c = Point(piece + 1);
        var d = Point(piece + 2);
        return b + t / 2 * (c - a + t * (2 * a - 5 * b + 4 * c - d + t * (3 * (b - c) + d - a)));
    }

    private Vector2 Point(int index) => points[Math.Clamp(index, 0, points.Count - 1)];
}
