namespace Tessary.Client.Game.Spire;

public interface ISpireMapPointConfig
{
    /// <summary>From 1, growing along the way.</summary>
    int Id { get; }

    string MapId { get; }

    int Stage { get; }

    SpireMapPointType Type { get; }

    SpireMapPointSize Size { get; }

    /// <summary>The pool that its chest draws from.</summary>
    string Reward { get; }

    /// <summary>The points that it is joined to.</summary>
    int[] Connections { get; }

    int X { get; }

    int Y { get; }

    bool IsFirst { get; }

    bool IsLast { get; }

    string BubbleText { get; }
}
