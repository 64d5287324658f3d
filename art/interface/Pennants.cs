/*
 * Draws two strings of pennants that differ only in their colours, and hangs cloth and cord from
 * the same curve, Sag, so that they meet.
 */
namespace Tessary.Art.Interface;

/// <summary>Strings of pennants, to hang over a row of chests.</summary>
internal static class Pennants
{
    private const int Width = 360, Height = 48, Count = 15;

    public static void Draw(Sheet sheet)
    {
        sheet.Add("flags", Width, Height, (brush, _) => Hang(brush, "c8323a", "fff3d6", "2f62b5", "efb534"));
        sheet.Add("flags_bonus", Width, Height, (brush, _) => Hang(brush, "7a3cc4", "fff3d6", "efb534"));
    }

    private static void Hang(Brush brush, params string[] colours)
    {
        for (var i = 0; i < Count; i++)
        {
            // A slot is 360 / 15 = 24 units wide, with 8% left free on either side: the first
            // pennant runs from 1.92 to 22.08.
            float left = (i + 0.08f) * Width / Count, right = (i + 0.92f) * Width / Count, middle = (left + right) / 2;
            var cloth = Svg($"M{left} {Sag(left)}L{right} {Sag(right)}L{middle} {Sag(middle) + 25}Z");
            brush.Line(cloth, Hex("402416"), 2.4f);
            brush.Fill(cloth, Hex(colours[i % colours.Length]));
        }

        // The cord comes last, to cover the pennants' upper edges.
        for (var x = 0; x < Width; x += 6)
        {
            var part = Svg($"M{x} {Sag(x)}L{x + 6} {Sag(x + 6)}");
            brush.Line(part, Hex("402416"), 4.4f);
            brush.Line(part, Hex("f0b840"), 2);
        }
    }

    /// <summary>
    /// A parabola: 5 at both ends and 18 in the middle, where the tip of a pennant reaches 43 of
    /// the 48 units of height.
    /// </summary>
    private static float Sag(float x) => 5 + 13 * (1 - MathF.Pow(2 * x / Width - 1, 2));
}
