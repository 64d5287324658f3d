/*
 * Holds the colours that the drawing code shares, parsed once from hex strings; Tone builds a
 * gradient by splitting its string at spaces and passing the parts to Hex.
 */
namespace Tessary.Art.Interface;

/// <summary>Colours; the arrays are gradients from light to dark.</summary>
internal static class Palette
{
    public static readonly SKColor Ink = Hex("4a2a17"), InkSoft = Hex("8a6238"), Cream = Hex("fff3d6"), Outline = Hex("32190b"),
        Shine = Hex("ffdca6"), CardEdge = Hex("b98548"), White = SKColors.White;

    /// <summary>
    /// The arrays are shared, not copied, so writing to an element would change that gradient for
    /// its other users.
    /// </summary>
    public static readonly SKColor[] WoodTone = Tone("b97a40 96592a 7a431d"), DarkWood = Tone("5e3519 4b2811 3c1f0d"),
        BrassTone = Tone("fff0b0 f0b840 a86a1c"), Parchment = Tone("fff4d8 f6e3b8 e8cd95"), Card = Tone("fffaea fdf0cf"),
        Red = Tone("dd4a4c b52a36 8f1d2b"), Green = Tone("a6db4c 6fb52c 4b8f1d"), Grey = Tone("cfc3ab b3a58a 95876d"),
        Blue = Tone("6cc3f5 3a8fdc 2464b0"), Orange = Tone("ffc24d f0922a c4661a"), Brown = Tone("cf9558 a86a34 7f4820"),
        Purple = Tone("c690ee 9658cf 6c37a3"), Gold = Tone("ffe58a f5bd3c d68f1e");

    public static SKColor Hex(string hex) => SKColor.Parse(hex);

    public static SKColor[] Tone(string hexes) => [.. hexes.Split(' ').Select(Hex)];
}
