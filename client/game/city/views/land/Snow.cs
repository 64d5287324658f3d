/*
 * Compiles a colour shader on first use and keeps the resulting filter for all later reads.
 */
using SkiaSharp;

namespace Tessary.Client.Game.City.Views.Land;

/// <summary>Lays snow on whatever is green: on all of a lawn, and on the sunny side of trees.</summary>
internal static class Snow
{
    /// <summary>
    /// Colours arrive multiplied by alpha, so they are divided first; 0.004 prevents division by
    /// zero. Only green counts as a plant: grey (0.5, 0.5, 0.5) gives 0 and stays. Grass (0.3, 0.5,
    /// 0.2) gives 0.24, a full plant, and its light of 0.41 makes it about 71% lying snow.
    /// </summary>
    private const string Recipe = """
        half4 main(half4 color) {
            half3 c = color.rgb / max(color.a, 0.004);
            half light = dot(c, half3(0.299, 0.587, 0.114));
            half plant = smoothstep(0.02, 0.16, c.g - max(c.b, c.r * 0.86));
            half3 frosted = mix(c * half3(0.86, 0.95, 1.1), half3(light), 0.25);
            half3 snow = mix(half3(0.48, 0.58, 0.80), half3(1, 0.99, 0.965), smoothstep(0.1, 0.78, light));
            half3 lying = mix(frosted, snow, smoothstep(0.2, 0.52, light));
            return half4(clamp(mix(c, lying, plant), 0, 1) * color.a, color.a);
        }
        """;

    /// <summary>
    /// Callers share this one filter, so they must not dispose it.
    /// </summary>
    public static SKColorFilter Filter => field ??= Create();

    private static SKColorFilter Create()
    {
        using var effect = SKRuntimeEffect.CreateColorFilter(Recipe, out var errors)
            ?? throw new InvalidOperationException("The snow's colours don't compile: " + errors);
        return effect.ToColorFilter();
    }
}
