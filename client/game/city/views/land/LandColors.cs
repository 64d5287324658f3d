using SkiaSharp;
using Tessary.Client.Game.City.Seasons;

namespace Tessary.Client.Game.City.Views.Land;

/// <summary>
/// Changes the colours of green land and plants in autumn and winter. Stone, water and blossoms keep their colours.
/// </summary>
internal static class LandColors
{
    // Makes bright plants white. So snow covers whole lawns, but only the sunny side of trees.
    private const string Snow = """
        half3 grown(half3 c, half light) {
            half3 frosted = mix(c * half3(0.86, 0.95, 1.1), half3(light), 0.25);
            half3 lying = mix(half3(0.48, 0.58, 0.80), half3(1, 0.99, 0.965), smoothstep(0.1, 0.78, light));
            return mix(frosted, lying, smoothstep(0.2, 0.52, light));
        }
        """;

    // Leaves get a rusty colour in the shade and a golden colour in the sun. Lawns only turn a little yellow.
    private const string Leaves = """
        half3 leafOf(half light) {
            half3 leaf = mix(half3(0.16, 0.05, 0.03), half3(0.48, 0.21, 0.07), clamp(light / 0.25, 0, 1));
            leaf = mix(leaf, half3(0.87, 0.42, 0.10), clamp((light - 0.25) / 0.2, 0, 1));
            return mix(leaf, half3(1, 0.76, 0.26), clamp((light - 0.45) / 0.25, 0, 1));
        }
        half3 lawnOf(half3 c, half light) { return mix(c, light * half3(1.2, 1, 0.45), 0.6); }
        half3 unlessFir(half3 c, half3 grown) { return mix(c, grown, smoothstep(-0.04, 0.08, c.r - c.b)); }
        """;

    // Gives leaves and lawns their autumn colours.
    private const string Autumn = Leaves + """
        half3 grown(half3 c, half light) {
            half2 tone = c.rb / max(c.g, 0.01);
            half isFloor = smoothstep(0.48, 0.56, tone.x) * smoothstep(0.46, 0.5, tone.y);
            half isLawn = max(smoothstep(0.66, 0.76, tone.x), isFloor) * smoothstep(0.2, 0.4, light);
            half3 leaf = mix(leafOf(light), light * half3(1.3, 1, 0.38), strawOf(tone, light));
            return unlessFir(c, mix(leaf, lawnOf(c, light), isLawn));
        }
        """;

    private const string NoStraw = "half strawOf(half2 tone, half light) { return 0; }";

    // Returns how much a colour looks like high grass, which is yellow and bright in the sun.
    private const string Straw = """
        half strawOf(half2 tone, half light) { return 0.75 * smoothstep(0.6, 0.78, tone.x - tone.y + light); }
        """;

    private const string AutumnLawn = Leaves + """
        half3 grown(half3 c, half light) { return unlessFir(c, lawnOf(c, light)); }
        """;

    private const string Recipe = """
        half4 main(half4 color) {
            half3 c = color.rgb / max(color.a, 0.004);
            half plant = smoothstep(0.02, 0.16, c.g - max(c.b, c.r * 0.86));
            return half4(clamp(mix(c, grown(c, dot(c, half3(0.299, 0.587, 0.114))), plant), 0, 1) * color.a, color.a);
        }
        """;

    private static readonly Lazy<ColorMap> ForSnow = new(() => new ColorMap(Compile(Snow))),
        ForAutumn = new(() => new ColorMap(Compile(NoStraw + Autumn))),
        ForAutumnScenes = new(() => new ColorMap(Compile(Straw + Autumn), Compile(AutumnLawn)));

    /// <summary>Returns the change of colours for the city's land. Null for the usual look.</summary>
    public static ColorMap? For(LandLook look) => look switch
    {
        LandLook.Snow => ForSnow.Value,
        LandLook.Autumn => ForAutumn.Value,
        _ => null,
    };

    /// <summary>Returns the change of colours for pictures that show a whole landscape. Null for the usual look.</summary>
    public static ColorMap? ForScenes(LandLook look) => look == LandLook.Autumn ? ForAutumnScenes.Value : For(look);

    private static SKColorFilter Compile(string growth)
    {
        using var effect = SKRuntimeEffect.CreateColorFilter(growth + Recipe, out var errors)
            ?? throw new InvalidOperationException("The land's colours don't compile: " + errors);
        return effect.ToColorFilter();
    }
}
