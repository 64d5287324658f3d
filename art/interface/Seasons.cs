/*
 * Draws one set of sprites per season, with the same names and shapes but the season's own
 * colours. Because the names repeat, each season needs a Sheet of its own, which Program creates
 * and saves to that season's folder. Draw adds the sprites and leaves the longer drawings to
 * Badge, Banner and Card. Petal must hold at least two colours and Deep three, since they are read
 * by index.
 */
namespace Tessary.Art.Interface;

/// <summary>Draws the interface sprites that each season has in its own colours, such as quest cards.</summary>
/// <param name="Petal">The colours of a flower's petal, from its tip to its base.</param>
/// <param name="Deep">Dark colours, for cloth and plates.</param>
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
        sheet.Add("ui_element_gradient", 16, 120, (brush, box) => brush.Fill(Round(box, 0), Down(Round(box, 0),
            [Deep[1].WithAlpha(0), Deep[2].WithAlpha(150), Deep[2].WithAlpha(225)])), 6);
        // The border of 28 exceeds the 20 units that a corner takes up (inset 4 + radius 16, or 9
        // + 11 for the face), so stretching leaves the corners round.
        sheet.Add("ui_element_quest-card_event", 96, 120, (brush, box) => Card(brush, box, Deep[0]), 28, 28);
        sheet.Add("ui_element_quest-card_event_active", 96, 120, (brush, box) => Card(brush, box, BrassTone[1]), 28, 28);
        sheet.Add("t_petal_ui", 24, 24, (brush, _) => brush.Fill(Svg($"M12 2C21 9 19 19 12 22C5 19 3 9 12 2Z"), Petal));
        sheet.Add("ui_element_blessing_bg", 150, 150, (brush, box) =>
        {
            brush.Fill(
                Disc(box, 2), Outwards(box, 0.5f, [Petal[0].WithAlpha(230), Petal[1].WithAlpha(120), Petal[1].WithAlpha(0)]));
        });
        sheet.Add("ui_element_backofchest", 170, 150, (brush, box) => brush.Inlay(
            Round(box, 22, 3), Outwards(box, 0.75f, [Petal[1], Deep[0], Deep[1]]), 9), 36, 36);
    }

    private void Badge(Brush brush, SKRect box)
    {
        var rosette = Star(box.MidX, box.MidY, 33, 10, 0.86f);
        brush.Shadow(rosette, 2, 2);
        brush.Brass(rosette, 4);
        // The disc's radius is 36 - 11 = 25, which stays within the rosette's inner corners at 33
        // × 0.86 = 28.4 and leaves a brass rim.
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
            // The stripes run across the whole sprite, past the notched ends of the cloth, and
            // rely on Inside to cut them off there.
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
        // Inset and radius both differ by 5 from the card's, which keeps the coloured rim equally
        // wide round the corners.
        var face = Round(box, 11, 9);
        brush.Fill(face, Pale);
        brush.Inside(face, () => brush.Line(face, Outline.WithAlpha(70), 4, 1.4f, 2));
    }
}
