namespace Tessary.Client.Engine.Input;

/// <summary>Spreads each turn of the mouse wheel over several frames. A notch zooms equally far at any frame rate.</summary>
internal sealed class WheelZoom
{
    private const float FactorPerNotch = 1 - 4 / 30f;
    private const float GlideSeconds = 0.06f;
    private const float LastBit = 0.002f;

    private float notchesLeft;

    /// <summary>The position of the pointer when the wheel was last turned.</summary>
    public Vector2 Center { get; private set; }

    public void Stop() => notchesLeft = 0;

    public void Turn(float notches, Vector2 position)
    {
        notchesLeft += notches;
        Center = position;
    }

    /// <summary>
    /// Returns the factor by which the zoom changes within the given seconds. Below 1 zooms in. Null if nothing is left to zoom.
    /// </summary>
    public float? Glide(float seconds)
    {
        if (notchesLeft == 0)
            return null;
        var step = Math.Abs(notchesLeft) < LastBit ? notchesLeft : notchesLeft * (1 - MathF.Exp(-seconds / GlideSeconds));
        notchesLeft -= step;
        return MathF.Pow(FactorPerNotch, step);
    }
}
