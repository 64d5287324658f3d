namespace Tessary.Platform.Typography;

/// <summary>
/// What the tags around a character say: its font, its size relative to the label's, and its colour if not the label's.
/// </summary>
internal readonly record struct CharacterStyle(Font Font, float Scale, Color? Color);
