namespace Tessary.Platform.Typography;

/// <summary>
/// A glyph of a text, and the index of the character that it belongs to. The advance and offset are fractions of the font size.
/// </summary>
internal readonly record struct Glyph(Typeface Face, ushort Id, int Character, float Advance, Vector2 Offset);
