namespace Tessary.Client.Engine.Input;

/// <summary>
/// Measures how fast the player drags a map. After the release, lets the map glide on, equally far at any frame rate.
/// </summary>
internal sealed class PanInertia
{
    // After each thirtieth of a second, a gliding map keeps this share of its speed.
    private const float PanningFriction = 0.8f;

    // The measured speed is an average over roughly this time. A finger that rests for longer soon has no speed left.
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

    /// <summary>Returns how many pixels the map glides in the given time, or null if the map has come to rest.</summary>
    public Vector2? Coast(float seconds, float screenHeight)
    {
        if (velocity.Length() <= RestingSpeed * screenHeight)
            return null;
        var before = velocity;
        velocity *= MathF.Exp(-Decay * seconds);
        return (before - velocity) / Decay;
    }
}
