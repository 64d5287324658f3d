namespace Tessary.Art.Interface;

/// <summary>What a season brings in colours of its own, and the chest of the day with its locks.</summary>
/// <param name="Petal">From the tip to the heart.</param>
/// <param name="Deep">For cloth and plates.</param>
internal sealed record Seasons(SKColor[] Petal, SKColor[] Deep, SKColor[] Pale)
{
    public static readonly Seasons
        Dreams = new(Tone("e6dcff b59bff 7a58e0"), Tone("6f5bc4 4a3a97 2e2468"), Tone("f1ecff dcd2f7")),
        Joy = new(Tone("fff0f4 ff9dbb e8487c"), Tone("e26a8c bd3f67 8a2748"), Tone("fff3f2 fbdcdf")),
        Shared = new(Tone("fff6cf ffd25e f09a22"), Tone("3fa79a 24786f 15504c"), Tone("f6fbea dcefd8"));

    public void Draw(Sheet sheet)
    {
        sheet.Add("seasonlevel", 72, 72, (brush, box) => Badge(brush, box));
        sheet.Add("ui_element_banner", 240, 72, Banner, 60, 20);
        sheet.Add("ui_icon_res_season_xp", 60, 60, (brush, _) => brush.Moved(
            SKMatrix.CreateRotationDegrees(38, 30, 30), () => Leaf(brush, 30, 57, 52, 21)));
        sheet.Add("ui_element_gradient", 16, 120, (brush, box) => brush.Fill(Round(box, 0), Down(Round(box, 0),
            [Deep[1].WithAlpha(0), Deep[2].WithAlpha(150), Deep[2].WithAlpha(225)])), 6);
        sheet.Add("ui_element_quest-card_event", 96, 120, (brush, box) => Card(brush, box, Deep[0]), 28, 28);
        sheet.Add("ui_element_quest-card_event_active", 96, 120, (brush, box) => Card(brush, box, BrassTone[1]), 28, 28);
        sheet.Add("t_petal_ui", 24, 24, (brush, _) => brush.Fill(Svg($"M12 2C21 9 19 19 12 22C5 19 3 9 12 2Z"), Petal));
        sheet.Add("ui_element_blessing_bg", 150, 150, (brush, box) =>
        {
            brush.Fill(Disc(box, 2), Outwards(box, 0.5f, [Petal[0].WithAlpha(230), Petal[1].WithAlpha(120), Petal[1].WithAlpha(0)]));
        });
        sheet.Add("ui_element_blessing_spell", 150, 150, Wreath);
        sheet.Add("ui_element_blessing_middle", 90, 90, (brush, box) => Blossom(brush, box, 42));
        sheet.Add("ui_element_backofchest", 170, 150, (brush, box) => brush.Inlay(
            Round(box, 22, 3), Outwards(box, 0.75f, [Petal[1], Deep[0], Deep[1]]), 9), 36, 36);
        sheet.Add("ui_icon_seasonblessing", 64, 64, (brush, box) => Blossom(brush, box, 30));
    }

    public void DrawChest(Sheet sheet)
    {
        sheet.Add("chest_body", 176, 92, Body);
        sheet.Add("chest_lid", 184, 70, Lid);
        sheet.Add("chest_inside", 168, 40, (brush, box) => brush.Inlay(Round(box, 8, 2), Outwards(box, 0.6f, Tone("fff6c8 ffcf52 b9661a")), 6));
        sheet.Add("lock", 34, 34, (brush, _) =>
        {
            var box = Svg($"M4 8Q4 4 8 4H26Q30 4 30 8V24Q30 31 17 32Q4 31 4 24Z");
            brush.Shadow(box, 1.5f, 1.5f);
            brush.Brass(box, 3);
            brush.Fill(Svg($"M17 12A3.6 3.6 0 0 1 19 18.6L20 25H14L15 18.6A3.6 3.6 0 0 1 17 12Z"), Outline);
        });
        sheet.Add("lock_bow", 30, 26, (brush, _) =>
        {
            var bow = Svg($"M6 24V13A9 9 0 0 1 24 13V24");
            brush.Line(bow, Outline, 8.5f);
            brush.Line(bow, Hex("c3c8d6"), 5.5f);
            brush.Line(bow, White.WithAlpha(170), 1.6f, -1);
        });
    }

    private void Leaf(Brush brush, float x, float y, float length, float width)
    {
        var (top, w) = (y - length, width);
        var leaf = Svg($"M{x} {y}C{x - w * 1.1f} {y - length * 0.25f} {x - w} {top + length * 0.12f} {x - w * 0.12f} {top}Q{x} {top + 5} {x + w * 0.12f} {top}C{x + w} {top + length * 0.12f} {x + w * 1.1f} {y - length * 0.25f} {x} {y}Z");
        brush.Line(leaf, Outline, 3);
        brush.Fill(leaf, Petal);
        brush.Inside(leaf, () =>
        {
            brush.Line(leaf, White.WithAlpha(190), 2.4f, 1.4f);
            brush.Line(Svg($"M{x} {y}V{top + length * 0.3f}"), Petal[2].WithAlpha(150), 1.8f, blur: 0.8f);
        });
    }

    private void Blossom(Brush brush, SKRect box, float reach)
    {
        for (var petal = 0; petal < 5; petal++)
        {
            brush.Moved(SKMatrix.CreateRotationDegrees(petal * 72, box.MidX, box.MidY),
                () => Leaf(brush, box.MidX, box.MidY + 1, reach, reach * 0.42f));
        }

        brush.Brass(Disc(box.MidX, box.MidY, reach * 0.24f), 2.5f);
    }

    private void Badge(Brush brush, SKRect box)
    {
        var rosette = Star(box.MidX, box.MidY, 33, 10, 0.86f);
        brush.Shadow(rosette, 2, 2);
        brush.Brass(rosette, 4);
        brush.Inlay(Disc(box, 11), Outwards(box, 0.42f, [Deep[0], Deep[1], Deep[2]]), 5);
    }

    private void Banner(Brush brush, SKRect box)
    {
        var cloth = Svg($"M6 8H234L218 34L234 60H6L22 34Z");
        brush.Shadow(cloth, 2.5f, 3);
        brush.Line(cloth, Outline, 5);
        brush.Fill(cloth, Deep);
        brush.Inside(cloth, () =>
        {
            brush.Line(Svg($"M0 14H240M0 54H240"), BrassTone[1], 2);
            brush.Line(cloth, White.WithAlpha(90), 3, 1.5f);
        });
    }

    private void Card(Brush brush, SKRect box, SKColor edge)
    {
        var card = Round(box, 16, 4);
        brush.Shadow(card, 2.5f, 2.5f, 100);
        brush.Line(card, Outline, 3);
        brush.Fill(card, [edge, edge]);
        brush.Inside(card, () => brush.Line(card, White.WithAlpha(110), 2.5f, 1.5f));
        var face = Round(box, 11, 9);
        brush.Fill(face, Pale);
        brush.Inside(face, () => brush.Line(face, Outline.WithAlpha(70), 4, 1.4f, 2));
    }

    private void Wreath(Brush brush, SKRect box)
    {
        for (var leaf = 0; leaf < 12; leaf++)
        {
            brush.Moved(SKMatrix.CreateRotationDegrees(leaf * 30, box.MidX, box.MidY), () => brush.Moved(
                SKMatrix.CreateRotationDegrees(58, box.MidX, 18), () => Leaf(brush, box.MidX, 36, 34, 9)));
        }
    }

    private void Body(Brush brush, SKRect box)
    {
        var body = Svg($"M8 4H168L162 78Q161 87 152 87H24Q15 87 14 78Z");
        brush.Shadow(body, 3, 3);
        brush.Wood(body, Deep);
        brush.Inside(body, () =>
        {
            foreach (var x in (float[])[18, 74, 130])
                brush.Brass(Svg($"M{x} 2H{x + 24}V90H{x}Z"), 2.5f);
            brush.Brass(Svg($"M4 2H172V14H4Z"), 2.5f);
            brush.Line(body, Outline.WithAlpha(110), 7, -3, 4);
        });
        foreach (var x in (float[])[30, 142])
        {
            brush.Rivet(x, 26, 3);
            brush.Rivet(x, 74, 3);
        }
    }

    private void Lid(Brush brush, SKRect box)
    {
        var lid = Svg($"M6 64V40Q8 6 46 6H138Q176 6 178 40V64Z");
        brush.Shadow(lid, 3, 2);
        brush.Wood(lid, Deep);
        brush.Inside(lid, () =>
        {
            foreach (var x in (float[])[22, 78, 134])
                brush.Brass(Svg($"M{x} 0H{x + 24}V70H{x}Z"), 2.5f);
            brush.Brass(Svg($"M0 52H184V66H0Z"), 2.5f);
            brush.Line(lid, White.WithAlpha(130), 4, 2);
        });
        Blossom(brush, new SKRect(box.MidX - 18, 20, box.MidX + 18, 46), 15);
    }
}
