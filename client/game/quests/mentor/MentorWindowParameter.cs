namespace Tessary.Client.Game.Quests.Mentor;

/// <summary>What the mentor says, and what happens when the player has read it.</summary>
public sealed record MentorWindowParameter(string Text, Action? OnClose)
{
    public static MentorWindowParameter Saying(string text, Action? onClose = null) => new(text, onClose);
}
