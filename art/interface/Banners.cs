namespace Tessary.Art.Interface;

/// <summary>
/// Draws the cloths and symbols from which fellowships compose their banners, and the pole. Cloths and symbols are white and
/// light grey, so that the game can tint them in any colour.
/// </summary>
internal static class Banners
{
    private static readonly SKColor[] Cloth = Tone("ffffff f4f4f4 cdcdcd");

    public static void Draw(Sheet sheet)
    {
        FormattableString[] shapes =
        [
            $"M9 12H83V80L46 108L9 80Z",
            $"M9 12H83V108L46 84L9 108Z",
            $"M9 12H83V60C83 88 64 101 46 109C28 101 9 88 9 60Z",
            $"M9 12H83V104H9Z",
            $"M9 12H83V98C70 110 58 110 46 98C34 86 22 86 9 98Z",
            $"M9 12H83V106L71 88L58 106L46 88L34 106L21 88L9 106Z",
            $"M9 12H83V68A37 37 0 0 1 9 68Z",
            $"M9 12H83V82L9 108Z",
            $"M9 12H83V82H68V96H56V108H36V96H24V82H9Z",
            $"M9 12H83L74 46L83 78L46 109L9 78L18 46Z",
        ];
        foreach (var (index, shape) in shapes.Index())
            sheet.Add($"guildbanner{index + 1:00}", 92, 116, (brush, _) => Hang(brush, Svg(shape)));

        SKPath[] symbols =
        [
            Star(32, 33, 27, 5, 0.48f),
            Svg($"M9 52L6 20L20 32L32 10L44 32L58 20L55 52Z"),
            Svg($"M32 56C6 36 8 12 21 12C28 12 32 18 32 22C32 18 36 12 43 12C56 12 58 36 32 56Z"),
            Svg($"M32 6L50 30H43L56 48H37V59H27V48H8L21 30H14Z"),
            Svg($"M40 8A25 25 0 1 0 56 42A21 21 0 0 1 40 8Z"),
            Star(32, 32, 28, 12, 0.62f),
            Svg($"M32 4L39 13V38H50V45H37V60H27V45H14V38H25V13Z"),
            Svg($"M14 58V27H9V9H20V16H27V9H37V16H44V9H55V27H50V58H39V45A7 7 0 0 0 25 45V58Z"),
            Svg($"M33 4C45 20 55 30 55 43A23 18 0 0 1 9 43C9 33 16 28 21 19C23 26 27 28 30 25C34 19 30 12 33 4Z"),
            Svg($"M9 58L14 50C3 26 26 8 57 6C60 38 42 58 20 52L15 60Z"),
        ];
        foreach (var (index, symbol) in symbols.Index())
        {
            sheet.Add($"guildicon{index + 1:00}", 64, 64, (brush, _) =>
            {
                brush.Line(symbol, Hex("383838").WithAlpha(210), 5);
                brush.Fill(symbol, Cloth);
                brush.Inside(symbol, () => brush.Line(symbol, White, 3, 1.5f));
            });
        }

        sheet.Add("pole", 112, 20, (brush, _) =>
        {
            brush.Wood(Svg($"M8 6H104V14H8Z"), WoodTone);
            brush.Rivet(9, 10, 7.5f);
            brush.Rivet(103, 10, 7.5f);
        });
    }

    private static void Hang(Brush brush, SKPath cloth)
    {
        brush.Shadow(cloth, 3, 3);
        brush.Line(cloth, Hex("707070"), 5);
        brush.Fill(cloth, Cloth);
        brush.Inside(cloth, () =>
        {
            for (var x = 24; x < 92; x += 22)
                brush.Line(Svg($"M{x} 4C{x + 6} 40 {x - 6} 70 {x + 2} 116"), Hex("909090").WithAlpha(60), 9, blur: 4);
            brush.Line(cloth, Hex("9a9a9a"), 13);
            brush.Line(cloth, White, 9);
            brush.Line(Svg($"M0 12H92"), Hex("606060").WithAlpha(110), 8, blur: 3);
        });
    }
}
