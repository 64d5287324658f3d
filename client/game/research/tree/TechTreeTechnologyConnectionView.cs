namespace Tessary.Client.Game.Research.Tree;

public sealed class TechTreeTechnologyConnectionView : Component
{
    private const float LineHeight = 10, ArrowHeight = 30;

    [Wired] private readonly Image image = null!;
    [Wired] private readonly Sprite lineArrowSprite = null!;

    /// <summary>The picture for lines without an arrow. If this is null, such a line is a plain rectangle.</summary>
    [Wired] private readonly Sprite? lineSprite;

    /// <summary>Stretches the line between the two points of the connection, which are in the parent's coordinates.</summary>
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
