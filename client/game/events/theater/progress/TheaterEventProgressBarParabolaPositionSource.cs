namespace Tessary.Client.Game.Events.Theater.Progress;

/// <summary>Places the elements along an arc, each tilted to match the slope.</summary>
public class TheaterEventProgressBarParabolaPositionSource : AbstractTheaterEventProgressBarPositionSource
{
    [Wired] private readonly float curvature = 0.0001f;

    public override void CreateProgressElements(
        int elementCount, int collectedGrandPrizeCount, Node progressElementContainer,
        IReadOnlyList<AbstractTheaterEventProgressBarElementComponent> elements)
    {
        var width = progressElementContainer.Size.X;
        var half = width / 2;
        for (var i = 0; i < elements.Count; i++)
        {
            var x = (i + 0.5f) * CalculateStepWidth(elementCount, width, i);
            var y = curvature * (x - half) * (x - half);
            // An arc cosine exists only for values from -1 to 1. Near the ends of a very curved bar, the value would be outside.
            var slope = MathF.Acos(Math.Clamp(y / (-0.4f * half), -1, 1)) * 180 / MathF.PI;
            elements[i].Node.Position = Node.ToWorld(new Vector2(Node.Rect.XMin + x, y));
            elements[i].Node.LocalRotation = x < half ? 90 - slope : 270 + slope;
        }
    }

    protected virtual float CalculateStepWidth(int elementCount, float progressbarWidth, int currentElement) =>
        progressbarWidth / (elementCount + 1);
}
