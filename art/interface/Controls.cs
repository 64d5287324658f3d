namespace Tessary.Art.Interface;

/// <summary>What can be pressed, dragged or filled.</summary>
internal static class Controls
{
    public static void Draw(Sheet sheet)
    {
        (string Name, SKColor[] Tone)[] tones =
            [("blue", Blue), ("green", Green), ("orange", Orange), ("red", Red), ("brown", Brown), ("purple", Purple),
                ("grey", Grey)];
        foreach (var (name, tone) in tones)
        {
            sheet.Add($"button_{name}", 64, 64, (brush, box) => Button(brush, box, tone, pressed: false), 22, 24);
            sheet.Add($"button_{name}_pressed", 64, 64, (brush, box) => Button(brush, box, tone, pressed: true), 22, 24);
        }

        foreach (var (name, tone) in tones.Where(entry => entry.Name is "green" or "blue" or "red" or "purple").Append(
            ("gold", Gold)))
            sheet.Add($"bar_{name}", 32, 20, (brush, box) => BarFill(brush, box, tone), 10, 8);
        sheet.Add("bar", 40, 26, (brush, box) => brush.Inlay(Round(box, 10, 2), Down(Round(box, 0), DarkWood), 4), 13, 12);
        sheet.Add("input", 56, 48, Input, 18, 18);
        sheet.Add("round_paper", 116, 116, (brush, box) => Ring(brush, box, 8, 7, Outwards(box, 0.52f, Parchment)));
        sheet.Add("round_sky", 148, 148, (brush, box) => Ring(brush, box, 8, 8, Down(Disc(box), Tone("9fd0ec 3d6fa6"))));
        sheet.Add("portrait_ring", 148, 148, PortraitRing);
        foreach (var (name, tone) in new[] { ("wood", DarkWood), ("red", Red), ("green", Green), ("blue", Blue) })
            sheet.Add($"round_{name}", 66, 66, (brush, box) => Ring(brush, box, 6, 6, Down(Disc(box, 12), tone)));
        sheet.Add("knob", 36, 36, (brush, box) => brush.Rivet(box.MidX, box.MidY, 15));
        sheet.Add("scroll_handle", 14, 40, (brush, box) => brush.Brass(Round(box, 5, 2), 2.5f), 6, 10);
        sheet.Add("badge", 40, 38, Badge, 19);
        sheet.Add("level_star", 68, 68, (brush, box) => brush.Brass(Star(box.MidX, box.MidY, 30, 8, 0.8f), 4));
    }

    private static void Button(Brush brush, SKRect box, SKColor[] tone, bool pressed)
    {
        var body = new SKRect(5, pressed ? 7 : 4, box.Width - 5, box.Height - 8);
        brush.Shadow(Round(body, 12), 2, pressed ? 2 : 4, 130);
        brush.Line(Round(body, 12), Outline, 5);
        brush.Fill(Round(body, 12), tone[2]);
        brush.Fill(Round(body with { Bottom = body.Bottom - (pressed ? 2 : 5) }, 12), Down(Round(body, 0), tone));
        if (!pressed)
            brush.Fill(Round(SKRect.Create(body.Left + 4, body.Top + 3, body.Width - 8, 16), 8), White.WithAlpha(62));
    }

    private static void BarFill(Brush brush, SKRect box, SKColor[] tone)
    {
        brush.Fill(Round(box, 8), tone);
        brush.Fill(Round(SKRect.Create(3, 2, box.Width - 6, 5.5f), 3), White.WithAlpha(80));
    }

    private static void Input(Brush brush, SKRect box)
    {
        var field = Round(box, 10, 2);
        brush.Fill(field, Hex("fffdf4"));
        brush.Inside(field, () => brush.Line(field, Outline.WithAlpha(70), 4, 1.5f, 2.5f));
        brush.Line(field, WoodTone[1], 2.5f);
    }

    private static void Ring(Brush brush, SKRect box, float margin, float rim, SKShader face)
    {
        brush.Shadow(Disc(box, margin), margin * 0.3f, margin * 0.45f, 150);
        brush.Brass(Disc(box, margin), 4.5f);
        brush.Inlay(Disc(box, margin + rim), face, rim * 0.8f, 110);
    }

    private static void PortraitRing(Brush brush, SKRect box)
    {
        brush.Brass(Disc(box, 8), 4.5f);
        brush.Erase(Disc(box, 16));
        brush.Line(Disc(box, 16), Outline, 2);
    }

    private static void Badge(Brush brush, SKRect box)
    {
        var pill = Round(box, 14, 5);
        brush.Shadow(pill, 1.5f, 2.5f);
        brush.Line(pill, Cream, 5);
        brush.Fill(pill, Red);
    }
}
