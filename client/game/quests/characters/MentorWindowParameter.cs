using Tessary.Client.Game.Tutorial;

namespace Tessary.Client.Game.Quests.Characters;

/// <summary>What the mentor says, and what happens when the player has read it.</summary>
public sealed record MentorWindowParameter(ISpeechBubbleParameters? SpeechBubbleParameters, Action? OnClose = null)
{
    private static readonly Vector2 DefaultOffset = new(0, -170);

    public static MentorWindowParameter Saying(string text, Action? onClose = null) =>
        new(new SpeechBubbleOffsetParameters(text, DefaultOffset), onClose);
}
