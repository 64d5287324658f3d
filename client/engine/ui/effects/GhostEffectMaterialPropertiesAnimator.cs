using SkiaSharp;

namespace Tessary.Client.Engine.Ui.Effects;

/// <summary>
/// Replaces an image with a ghostly version of its sprite: tinted, and with holes that a drifting noise pattern cuts into it. The
/// edges of the holes glow. An animation changes the properties, which take effect while <see cref="IsAnimating"/> is on.
/// </summary>
public sealed class GhostEffectMaterialPropertiesAnimator : Graphic
{
    private const string Source = """
        uniform shader picture;
        uniform float4 tint, inner, outer, mist;
        uniform float2 cut;
        float hash(float2 p) { return fract(sin(dot(p, float2(127.1, 311.7))) * 43758.5); }
        half4 main(float2 at) {
            float2 p = at * mist.xy + mist.zw, cell = floor(p), f = smoothstep(0, 1, fract(p));
            float left = mix(mix(hash(cell), hash(cell + float2(1, 0)), f.x),
                             mix(hash(cell + float2(0, 1)), hash(cell + 1), f.x), f.y) - cut.x;
            float4 color = picture.eval(at);
            if (left < 0) return half4(0);
            float4 look = left < cut.y ? mix(outer, inner, left / cut.y) : tint;
            return half4(min((left < cut.y ? color.aaa : color.rgb) * look.rgb, color.a), color.a) * look.a;
        }
        """;

    private static readonly SKRuntimeEffect Ghost = SKRuntimeEffect.CreateShader(Source, out _);

    [Wired] private readonly Image targetImage = null!;

    private readonly SKRuntimeEffectUniforms uniforms = new(Ghost);
    private Vector2 drift;

    public bool IsAnimating { get; set; }

    /// <summary>Multiplies the brightness of the tint.</summary>
    public float ColorIntensity { get; set; } = 1;

    /// <summary>The colour of the glowing edges where they meet the visible part of the picture.</summary>
    public Color EdgeColour1 { get; set; } = Color.White;

    /// <summary>The colour of the glowing edges where they meet the dissolved part of the picture.</summary>
    public Color EdgeColour2 { get; set; } = Color.White;

    /// <summary>How much of the picture has dissolved: from 0, nothing, to 1, everything.</summary>
    public float Level { get; set; }

    /// <summary>How wide the glowing edges are: from 0, no edges, to 1, very wide.</summary>
    public float Edge { get; set; } = 0.1f;

    /// <summary>
    /// How fast the noise pattern drifts along each axis. At 1, the pattern moves by the width of one noise patch per second.
    /// </summary>
    public Vector2 Speed { get; set; }

    /// <summary>The number of noise patches per hundred units of length.</summary>
    public float Scale { get; set; } = 4;

    /// <summary>Multiplies <see cref="Scale"/> along each axis.</summary>
    public Vector2 Tile { get; set; } = Vector2.One;

    protected override void OnStart()
    {
        targetImage.Enabled = false;
        CopyValues();
    }

    protected override void OnLateUpdate()
    {
        if (!IsAnimating)
            return;
        drift += Speed * Time.Delta;
        CopyValues();
    }

    protected override void Draw(Painter painter, SKRect area)
    {
        if (targetImage.Sprite is not { Source: var source } sprite)
            return;
        var (across, down) = (area.Width / source.Width, area.Height / source.Height);
        var fit = SKMatrix.CreateScaleTranslation(across, down, area.Left - source.Left * across, area.Top - source.Top * down);
        using var picture = sprite.Texture.Image.ToShader(
            SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, new SKSamplingOptions(SKFilterMode.Linear), fit);
        using var ghost = Ghost.ToShader(uniforms, new SKRuntimeEffectChildren(Ghost) { ["picture"] = picture });
        var paint = painter.Paint(Color.White);
        paint.Shader = ghost;
        painter.Sketch(area, Time.Frame).DrawRect(area, paint);
    }

    private void CopyValues()
    {
        Set("tint", Color.R * ColorIntensity, Color.G * ColorIntensity, Color.B * ColorIntensity, Color.A);
        Set("inner", EdgeColour1.R, EdgeColour1.G, EdgeColour1.B, EdgeColour1.A);
        Set("outer", EdgeColour2.R, EdgeColour2.G, EdgeColour2.B, EdgeColour2.A);
        Set("mist", Scale * Tile.X / 100, Scale * Tile.Y / 100, drift.X, drift.Y);
        Set("cut", float.Lerp(-Edge, 1, Level), Edge);

        void Set(string name, params ReadOnlySpan<float> values) => uniforms[name] = values;
    }
}
