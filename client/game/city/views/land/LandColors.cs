using SkiaSharp;
using Tessary.Client.Game.City.Seasons;

namespace Tessary.Client.Game.City.Views.Land;

/// <summary>What the seasons make of whatever is green. Stone, water and blossoms stay as they are.</summary>
internal static class LandColors
{
    // Snow lies on all of a lawn, and on the sunny side of trees.
    private const string Snow = """
        half3 grown(half3 c, half light) {
            half3 frosted = mix(c * half3(0.86, 0.95, 1.1), half3(light), 0.25);
            half3 lying = mix(half3(0.48, 0.58, 0.80), half3(1, 0.99, 0.965), smoothstep(0.1, 0.78, light));
            return mix(frosted, lying, smoothstep(0.2, 0.52, light));
        }
        """;

    // Leaves turn from rust in the shade to gold in the sun. Lawns and the floor of woods, which hold more yellow or grey, only
    // fade, and firs, which are bluish, don't.
    private const string Autumn = """
        half3 grown(half3 c, half light) {
            half3 leaf = mix(half3(0.16, 0.05, 0.03), half3(0.48, 0.21, 0.07), clamp(light / 0.25, 0, 1));
            leaf = mix(leaf, half3(0.87, 0.42, 0.10), clamp((light - 0.25) / 0.2, 0, 1));
            leaf = mix(leaf, half3(1, 0.76, 0.26), clamp((light - 0.45) / 0.25, 0, 1));
            half3 lawn = mix(c, light * half3(1.2, 1, 0.45), 0.6);
            half2 tone = c.rb / max(c.g, 0.01);
            half isFloor = smoothstep(0.48, 0.56, tone.x) * smoothstep(0.46, 0.5, tone.y);
            half isLawn = max(smoothstep(0.66, 0.76, tone.x), isFloor) * smoothstep(0.2, 0.4, light);
            return mix(c, mix(leaf, lawn, isLawn), smoothstep(-0.04, 0.08, c.r - c.b));
        }
        """;

    private const string Recipe = """
        half4 main(half4 color) {
            half3 c = color.rgb / max(color.a, 0.004);
            half plant = smoothstep(0.02, 0.16, c.g - max(c.b, c.r * 0.86));
            return half4(clamp(mix(c, grown(c, dot(c, half3(0.299, 0.587, 0.114))), plant), 0, 1) * color.a, color.a);
        }
        """;

    private static readonly Lazy<ColorMap> ForSnow = new(() => Create(Snow + Recipe)),
        ForAutumn = new(() => Create(Autumn + Recipe));

    /// <summary>None for the usual look.</summary>
    public static ColorMap? For(LandLook look) => look switch
    {
        LandLook.Snow => ForSnow.Value,
        LandLook.Autumn => ForAutumn.Value,
        _ => null,
    };

    private static ColorMap Create(string recipe)
    {
        using var effect = SKRuntimeEffect.CreateColorFilter(recipe, out var errors)
            ?? throw new InvalidOperationException("The land's colours don't compile: " + errors);
        return new ColorMap(effect.ToColorFilter());
    }
}
