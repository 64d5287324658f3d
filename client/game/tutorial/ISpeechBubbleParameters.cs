namespace Tessary.Client.Game.Tutorial;

/// <summary>What a figure says, and where.</summary>
public interface ISpeechBubbleParameters
{
    /// <summary>False leaves the bubble where it is.</summary>
    bool ShouldUpdateOffset { get; }

    Vector2 GetOffset { get; }

    string GetText { get; }
}
