namespace Tessary.Art.Interface;

/// <summary>The surfaces that hold things: windows, plates, cards, tooltips.</summary>
internal static class Frames
{
    public static void Draw(Sheet sheet)
    {
        sheet.Add("frame", 400, 280, WindowFrame, 76, 76);
        sheet.Add("paper", 300, 220, (brush, box) => brush.Paper(Round(box, 9, 2), 12), 30, 30);
        sheet.Add("wood", 300, 220, DarkBoard, 30, 30);
        sheet.Add("shadow", 140, 140, (brush, box) => brush.Shadow(Round(box, 18, 36), 12, 0, 170), 68, 68);
        sheet.Add("ribbon", 440, 96, Ribbon, 100);
        sheet.Add("plate", 200, 72, (brush, box) => Plate(brush, box, WoodTone, 16), 26, 26);
        sheet.Add("plate_dark", 140, 44, (brush, box) => Plate(brush, box, DarkWood, 9), 16, 16);
        sheet.Add("plate_paper", 240, 120, PaperPlate, 32, 32);
        sheet.Add("field", 64, 40, (brush, box) => brush.Inlay(Round(box, 11, 2), Down(Round(box, 0), DarkWood), 5), 16, 16);
        sheet.Add("picture", 96, 120, (brush, box) => brush.Inlay(
            Round(box, 14, 2), Down(Round(box, 0), Tone("cfe9ee e9f0c9 a9cb6a")), 8, 90), 24, 24);
        sheet.Add("card", 72, 120, (brush, box) => CardFace(brush, box, CardEdge, 0), 24, 24);
        sheet.Add("card_titled", 72, 140, (brush, box) => CardFace(brush, box, CardEdge, 42), 24, 52);
        sheet.Add("card_chosen", 72, 120, (brush, box) => CardFace(brush, box, BrassTone[1], 0), 24, 24);
        sheet.Add("note", 48, 48, Note, 16, 16);
        sheet.Add("rounded", 32, 32, (brush, box) => brush.Fill(Round(box, 10), White), 12, 12);
        sheet.Add("rule", 32, 8, Rule, 8);
        sheet.Add("tab_on", 56, 52, (brush, box) => Tab(brush, box, 2, Tone("fffaea fff4d8"), 4), 20, 20);
        sheet.Add("tab_off", 56, 52, (brush, box) => Tab(brush, box, 8, Tone("d9b477 c79b5a"), 3), 20, 24);
        sheet.Add("tooltip", 80, 100, Tooltip, 26, 26);
        sheet.Add("map_label", 64, 40, (brush, box) => OnMap(brush, Round(box, 8, 4), Round(box, 5, 7)), 18, 16);
        sheet.Add("map_token", 88, 88, (brush, box) => OnMap(brush, Disc(box, 5), Disc(box, 10)));
        sheet.Add("tooltip_arrow", 40, 24, TooltipArrow);
    }

    /// <summary>Draws the shop's cards for limited offers and for the largest pack of diamonds.</summary>
    public static void DrawShopCards(Sheet sheet)
    {
        foreach (var (name, edge, header) in new[]
        {
            ("azure", "4d8fc4", "b4dcf4"), ("violet", "9464c8", "dcc6f4"), ("gold", "c88a1e", "f8d468"),
        })
            sheet.Add(name, 72, 140, (brush, box) => CardFace(brush, box, Hex(edge), 42, header), 24, 52);
    }

    /// <summary>The card of an event's quest.</summary>
    public static void DrawQuestCards(Sheet sheet) =>
        sheet.Add("event", 72, 120, (brush, box) => CardFace(brush, box, Hex("9464c8"), 0), 24, 24);

    // The frame is hollow, so that paper or wood can lie behind it. Its boards meet in mitred corners, each with its own grain.
    private static void WindowFrame(Brush brush, SKRect box)
    {
        const float margin = 7, board = 22;
        var outer = Round(box, 18, margin);
        var (w, h) = (box.Width, box.Height);
        var uprights = Svg($"M0 0L{h / 2} {h / 2}L0 {h}ZM{w} 0L{w - h / 2} {h / 2}L{w} {h}Z");
        brush.Wood(outer, WoodTone, () =>
        {
            brush.WoodGrain(outer);
            brush.Fill(uprights, WoodTone);
            brush.WoodGrain(uprights, upright: true);
        });
        var groove = Round(box, 12, margin + board * 0.42f);
        brush.Line(groove, Outline.WithAlpha(150), 3);
        brush.Line(groove, Shine.WithAlpha(110), 1.4f, 1.6f);
        var opening = Round(box, 9, margin + board);
        brush.Line(opening, Shine.WithAlpha(120), 2.5f, 1.5f);
        brush.Erase(opening);
        brush.Line(opening, Outline, 2.5f);
        foreach (var (x, y) in new[] { (1, 1), (-1, 1), (1, -1), (-1, -1) })
            brush.Moved(SKMatrix.CreateScaleTranslation(
                x, y, x > 0 ? margin : w - margin, y > 0 ? margin : h - margin), () => Corner(brush));
    }

    private static void Corner(Brush brush)
    {
        var fitting = Svg($"M-4 14Q-4-4 14-4L50-4Q66 3 52 13Q38 15 34 20Q27 19 26 26Q19 27 20 34Q15 38 13 52Q3 66-4 50Z");
        brush.Shadow(fitting, 1.2f, 1);
        brush.Brass(fitting);
        brush.Rivet(11, 11, 5);
        brush.Rivet(47, 6, 3);
        brush.Rivet(6, 47, 3);
    }

    private static void DarkBoard(Brush brush, SKRect box)
    {
        var board = Round(box, 9, 2);
        brush.Inlay(board, Outwards(box, 0.7f, Tone("7a4823 5e3519 3c1f0d")), 12);
        brush.Grain(board, 0.008f, 0.16f, Outline, 0.3f);
    }

    private static void Ribbon(Brush brush, SKRect box)
    {
        const float end = 58, top = 10, bottom = 73, drop = 13;
        foreach (var side in new[] { SKMatrix.Identity, SKMatrix.CreateScale(-1, 1, box.MidX, 0) })
        {
            brush.Moved(side, () =>
            {
                var tail = Svg($"M{end + 34} {top + drop}H6l20 31.5l-20 31.5H{end + 34}Z");
                brush.Shadow(tail, 2.5f, 3);
                brush.Line(tail, Outline, 4.5f);
                brush.Fill(tail, Red[1..]);
                var fold = Svg($"M{end} {bottom - 1}l34 {drop + 1}v{-drop - 1}Z");
                brush.Line(fold, Outline, 3);
                brush.Fill(fold, Hex("5a0f1a"));
            });
        }

        var right = box.Width - end;
        var band = Svg($"M{end} {top}Q{box.MidX} {top - 8} {right} {top}V{bottom}Q{box.MidX} {bottom - 8} {end} {bottom}Z");
        brush.Shadow(band, 4, 5);
        brush.Line(band, Outline, 4.5f);
        brush.Fill(band, Red);
        brush.Grain(band, 0.25f, 0.02f, Outline, 0.1f);
        foreach (var y in new[] { top + 7, bottom - 7 })
            brush.Line(Svg($"M{end + 3} {y}Q{box.MidX} {y - 8} {right - 3} {y}"), Hex("f4c75a"), 2.4f);
    }

    private static void Plate(Brush brush, SKRect box, SKColor[] tone, float radius)
    {
        brush.Shadow(Round(box, radius, 4), 1.5f, 2);
        brush.Wood(Round(box, radius, 5), tone);
    }

    private static void PaperPlate(Brush brush, SKRect box)
    {
        Plate(brush, box, WoodTone, 17);
        brush.Paper(Round(box, 10, 15), 6);
    }

    private static void CardFace(Brush brush, SKRect box, SKColor edge, float header, string tint = "f0d8a4")
    {
        var card = Round(box, 14, 6);
        brush.Shadow(card, 2, 2.5f, 100);
        brush.Fill(card, Card);
        if (header > 0)
            brush.Inside(card, () => brush.Fill(Round(SKRect.Create(box.Width, 6 + header), 0), Hex(tint)));
        brush.Line(card, edge, edge == BrassTone[1] ? 5 : 3);
    }

    private static void Note(Brush brush, SKRect box)
    {
        brush.Fill(Round(box, 12, 1), Hex("e9cf98").WithAlpha(150));
        brush.Line(Round(box, 12, 1), InkSoft.WithAlpha(90), 1.5f);
    }

    // A label or token on the world map. It looks like inked paper, so that it differs from the brass and wood of the buttons.
    private static void OnMap(Brush brush, SKPath shape, SKPath line)
    {
        brush.Shadow(shape, 1.2f, 1.6f, 110);
        brush.Fill(shape, Outwards(shape.Bounds, 0.7f, [Card[0], Parchment[0], Parchment[1]]));
        brush.Line(shape, Ink, 2.2f);
        brush.Line(line, InkSoft.WithAlpha(130), 1);
    }

    private static void Rule(Brush brush, SKRect box)
    {
        var line = Svg($"M3 3H{box.Width - 3}");
        brush.Line(line, White.WithAlpha(120), 1.5f, 2.5f);
        brush.Line(line, WoodTone[1], 4);
    }

    private static void Tab(Brush brush, SKRect box, float top, SKColor[] tone, float edge)
    {
        var tab = Svg($"M2 {box.Height}V{top + 12}q0-12 12-12H{box.Width - 14}q12 0 12 12V{box.Height}");
        brush.Fill(tab, tone);
        brush.Line(tab, WoodTone[1], edge);
        if (top > 2)
            brush.Line(Svg($"M0 {box.Height - 2}H{box.Width}"), WoodTone[1], 4);
    }

    private static void Tooltip(Brush brush, SKRect box)
    {
        var body = Round(box, 12, 8);
        brush.Shadow(body, 2.5f, 2.5f, 150);
        brush.Line(body, Outline, 7);
        brush.Fill(body, Card[0]);
        brush.Line(body, BrassTone[1], 3);
    }

    // The arrow points down, and its upper part covers the tooltip's edge.
    private static void TooltipArrow(Brush brush, SKRect box)
    {
        var sides = Svg($"M6 5L{box.MidX} 19L{box.Width - 6} 5");
        brush.Inside(Round(new SKRect(0, 6.5f, box.Width, box.Height), 0), () => brush.Line(sides, Outline, 7));
        brush.Fill(Svg($"M3 0L{box.MidX} 19L{box.Width - 3} 0Z"), Card[0]);
        brush.Line(sides, BrassTone[1], 3);
    }
}
