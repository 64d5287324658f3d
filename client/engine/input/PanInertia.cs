namespace Tessary.Client.Engine.Input;

/// <summary>Measures how fast a map is dragged, and lets it glide on after the release, equally far at any frame rate.</summary>
internal sealed class PanInertia
{
    // The share of its speed that a gliding map keeps after each thirtieth of a second.
    private const float PanningFriction = 0.8f;

    // How quickly the measured speed follows the finger. A finger that rests a few times this long has no speed left.
    private const float MemorySeconds = 0.04f;

    // Speeds in screen heights per second.
    private const float MinInertiaSpeed = 0.12f, MaxInertiaSpeed = 4, RestingSpeed = 0.01f;

    private static readonly float Decay = -30 * MathF.Log(PanningFriction);

    private Vector2 velocity;

    public void Stop() => velocity = Vector2.Zero;

    public void Track(Vector2 step, float seconds)
    {
        if (seconds > 0)
            velocity = Vector2.Lerp(step / seconds, velocity, MathF.Exp(-seconds / MemorySeconds));
    }

    public void Release(float screenHeight)
    {
        var speed = velocity.Length() / screenHeight;
        velocity *= speed >= MinInertiaSpeed ? Math.Min(1, MaxInertiaSpeed / speed) : 0;
    }

    /// <summary>The pixels that the map glides in the given time, or null once the map has come to rest.</summary>
    public Vector2? Coast(float seconds, float screenHeight)
    {
        if (velocity.Length() <= RestingSpeed * screenHeight)
            return null;
        var before = velocity;
        velocity *= MathF.Exp(-Decay * seconds);
        return (before - velocity) / Decay;
    }
}
