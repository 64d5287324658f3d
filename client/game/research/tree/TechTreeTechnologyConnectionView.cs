namespace Tessary.Client.Game.Research.Tree;

public sealed class TechTreeTechnologyConnectionView : Component
{
    private const float LineHeight = 10, ArrowHeight = 30;

    [Wired] private readonly Image image = null!;
    [Wired] private readonly Sprite lineArrowSprite = null!;

    /// <summary>Null for a plain line, whose ends fill the corners in which it meets others.</summary>
    [Wired] private readonly Sprite? lineSprite;

    /// <summary>Stretches it between two points of its parent.</summary>
    public void UpdateConnectionData(TechTreeTechnologyConnection connection)
    {
        var way = connection.EndPoint - connection.StartPoint;
        Node.Pivot = new Vector2(0, 0.5f);
        Node.SetSize(new Vector2(way.Length(), connection.IsIncomingConnection ? ArrowHeight : LineHeight));
        Node.LocalPosition = connection.StartPoint;
        Node.LocalRotation = float.RadiansToDegrees(MathF.Atan2(way.Y, way.X));
        image.Sprite = connection.IsIncomingConnection ? lineArrowSprite : lineSprite;
    }
}
