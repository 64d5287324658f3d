namespace Tessary.Platform.Typography;

/// <summary>
/// The font, size and colour of a character, as the tags around it define them. The scale is relative to the font size of the
/// whole text. Without a colour, the character has the colour of the whole text.
/// </summary>
internal readonly record struct CharacterStyle(Font Font, float Scale, Color? Color);
