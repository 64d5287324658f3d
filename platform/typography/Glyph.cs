namespace Tessary.Platform.Typography;

/// <summary>A shaped glyph, measured in ems, and the index of the character it belongs to.</summary>
internal readonly record struct Glyph(Typeface Face, ushort Id, int Character, float Advance, Vector2 Offset);
