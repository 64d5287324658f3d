/*
 * Adds signs and tintable shapes to the sheet that Draw is given. Signs made of plain lines go
 * through the local function Stroke, while the gear, the rays and the spinner have methods of
 * their own. Paths are written in the units of the sprite's box, 32 by 32 for the signs, so a new
 * size needs new paths.
 */
namespace Tessary.Art.Interface;

/// <summary>Cream signs that sit on buttons, and white shapes for templates to tint.</summary>
internal static class Signs
{
    public static void Draw(Sheet sheet)
    {
        void Stroke(string name, FormattableString path, float width = 5) => sheet.Add($"sign_{name}", 32, 32, (brush, _) =>
        {
            // The dark line lies beneath and is 3 units wider, so 1.5 of it shows on either side
            // of the cream one.
            brush.Line(Svg(path), Outline.WithAlpha(200), width + 3);
            brush.Line(Svg(path), Cream, width);
        });

        Stroke("close", $"M9 9L23 23M23 9L9 23");
        Stroke("plus", $"M16 7V25M7 16H25");
        Stroke("minus", $"M7 16H25");
        Stroke("check", $"M7 17L14 24L25 9");
        Stroke("left", $"M19 7L10 16L19 25");
        Stroke("right", $"M13 7L22 16L13 25");
        Stroke("up", $"M7 20L16 11L25 20");
        Stroke("down", $"M7 12L16 21L25 12");
        Stroke("help", $"M10.5 10.5C11 4 22 4 21.5 11C21 15 16 14.5 16 19M16 26v.1", 4.5f);
        Stroke("info", $"M16 15V25M16 7v.1");
        // The lens is made of two half circles, because an SVG arc that ends where it starts draws
        // nothing.
        Stroke("search", $"M20 13A7 7 0 1 1 6 13A7 7 0 1 1 20 13M19 19L26 26", 3.5f);
        Stroke("mail", $"M5 8H27V24H5ZM5 9L16 18L27 9", 2.8f);
        Stroke("sort", $"M6 8H26M6 16H20M6 24H14", 4);
        sheet.Add("sign_gear", 32, 32, Gear);
        sheet.Add("sign_way", 32, 32, (brush, _) =>
        {
            var head = Svg($"M9 6L26 16L9 26L13.5 16Z");
            brush.Line(head, Outline.WithAlpha(200), 5);
            brush.Line(head, Cream, 2);
            brush.Fill(head, Cream);
        });
        // Centred at 23.5 instead of 22, because the lower points of the star reach down only 20 ×
        // cos 36° = 16.2 units. This leaves 3.5 units above and 4.3 below.
        sheet.Add("star", 44, 44, (brush, box) => brush.Brass(Star(box.MidX, 23.5f, 20, 5, 0.52f)));
        sheet.Add("circle", 96, 96, (brush, box) => brush.Fill(Disc(box, 0.5f), White));
        // Alpha falls to 0 at radius 48, the disc's own edge, so the glow ends without a rim.
        sheet.Add("glow", 96, 96, (brush, box) => brush.Fill(Disc(box), Outwards(box, 0.5f, Fading(255, 190, 90, 24, 0))));
        sheet.Add("fade", 16, 96, (brush, box) => brush.Fill(Round(box, 0), Fading(0, 24, 90, 190, 255)), 6);
        sheet.Add(
            "sparkle", 40, 40, (brush, _) => brush.Fill(Svg($"M20 1Q22 18 39 20Q22 22 20 39Q18 22 1 20Q18 18 20 1"), White));
        sheet.Add("scrap", 16, 24, (brush, _) =>
        {
            brush.Fill(Svg($"M3 2Q8 5 14 2L13 13Q8 16 2 13Z"), White);
            brush.Fill(Svg($"M2 13Q8 16 13 13L14 21Q8 24 3 21Z"), new SKColor(205, 205, 205));
        });
        sheet.Add("rays", 160, 160, Rays);
        sheet.Add("spinner", 80, 80, Spinner);
    }

    private static SKColor[] Fading(params byte[] alphas) => [.. alphas.Select(White.WithAlpha)];

    private static void Gear(Brush brush, SKRect box)
    {
        var gear = Star(box.MidX, box.MidY, 12.5f, 8, 0.72f);
        brush.Line(gear, Outline.WithAlpha(200), 6);
        brush.Line(gear, Cream, 3);
        brush.Fill(gear, Cream);
        // Cuts the hole, of radius 16 - 11 = 5, after the fill, which would otherwise cover it.
        brush.Erase(Disc(box, 11));
    }

    private static void Rays(Brush brush, SKRect box)
    {
        // A ray is 22 units wide at 80 from the centre, or about 16°, so the twelve rays leave
        // gaps of about 14°.
        for (var angle = 0; angle < 360; angle += 30)
        {
            brush.Moved(SKMatrix.CreateRotationDegrees(angle, box.MidX, box.MidY),
                () => brush.Fill(Svg($"M{box.MidX} {box.MidY}L{box.MidX - 11} 0h22Z"), Outwards(box, 0.5f, Fading(255, 140, 0))));
        }
    }

    private static void Spinner(Brush brush, SKRect box)
    {
        // Steps of 36° have room for ten beads. Nine, from 0° to 288°, leave a gap between the
        // largest and the smallest.
        for (var bead = 0; bead < 9; bead++)
        {
            var (sin, cos) = float.SinCosPi(bead / 5f);
            brush.Rivet(box.MidX + sin * 29, box.MidY - cos * 29, 2.6f + bead * 0.62f);
        }
    }
}
