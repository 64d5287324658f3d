namespace Tessary.World.Features;

/// <summary>A spell was cast.</summary>
internal sealed record Cast(string Spell) : Deed(Spell);
