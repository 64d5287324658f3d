using Tessary.Client.Game.Quests.Characters;

namespace Tessary.Client.Game.Tutorial.Hud;

/// <summary>What the builder says, and on which side of the screen he stands.</summary>
public sealed record TutorialCharacterParameters(CharacterAlignment Side, ISpeechBubbleParameters SpeechBubbleParameters)
{
    /// <param name="text">Translated.</param>
    /// <param name="height">Moves the speech bubble up, or down if negative, to keep what the builder speaks of in sight.</param>
    public static TutorialCharacterParameters Left(string text, float height = 0) =>
        new(CharacterAlignment.Left, new SpeechBubbleOffsetParameters(text, new Vector2(0, height)));

    /// <inheritdoc cref="Left"/>
    public static TutorialCharacterParameters Right(string text, float height = 0) =>
        new(CharacterAlignment.Right, new SpeechBubbleOffsetParameters(text, new Vector2(0, height)));
}
