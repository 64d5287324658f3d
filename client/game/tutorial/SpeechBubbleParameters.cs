/*
 * Changes only a speech bubble's text; the default offset is not to be applied.
 */
namespace Tessary.Client.Game.Tutorial;

public sealed record SpeechBubbleParameters(string SpeechBubbleText) : ISpeechBubbleParameters
{
    public bool ShouldUpdateOffset => false;

    public Vector2 GetOffset => default;

    public string GetText => SpeechBubbleText;
}
