namespace Tessary.Client.Game.Tutorial;

/// <summary>The text and the position of a speech bubble.</summary>
public interface ISpeechBubbleParameters
{
    /// <summary>If false, the speech bubble stays where it is.</summary>
    bool ShouldUpdateOffset { get; }

    Vector2 GetOffset { get; }

    string GetText { get; }
}
