using Tessary.Client.Game.Quests.Characters;

namespace Tessary.Client.Game.Tutorial.Hud;

/// <summary>
/// The speech of the builder, who guides the player through the tutorial, and the side of the screen on which he stands.
/// </summary>
public sealed record TutorialCharacterParameters(CharacterAlignment Side, ISpeechBubbleParameters SpeechBubbleParameters)
{
    /// <param name="text">What the builder says, in the player's language.</param>
    /// <param name="height">Moves the speech bubble up, or down if negative.</param>
    public static TutorialCharacterParameters Left(string text, float height = 0) =>
        new(CharacterAlignment.Left, new SpeechBubbleOffsetParameters(text, new Vector2(0, height)));

    /// <inheritdoc cref="Left"/>
    public static TutorialCharacterParameters Right(string text, float height = 0) =>
        new(CharacterAlignment.Right, new SpeechBubbleOffsetParameters(text, new Vector2(0, height)));
}
