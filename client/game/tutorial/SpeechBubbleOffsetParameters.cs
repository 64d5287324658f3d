/*
 * Gives a speech bubble its text and moves it, as ShouldUpdateOffset is true.
 */
namespace Tessary.Client.Game.Tutorial;

public sealed record SpeechBubbleOffsetParameters(string SpeechBubbleText, Vector2 Offset) : ISpeechBubbleParameters
{
    public bool ShouldUpdateOffset => true;

    public Vector2 GetOffset => Offset;

    public string GetText => SpeechBubbleText;
}
