namespace Tessary.Platform.Particles;

/// <summary>
/// Small pictures that are born, fly and fade, in the world or below a canvas. Lengths are in the node's units. A setting that
/// is a pair gives each particle a random value between the two; written as one number it is the same for all.
/// </summary>
public sealed partial class ParticleEmitter : WorldRenderer
{
    /// <summary>Each particle shows one of them; without any, a soft dot.</summary>
    public IReadOnlyList<Sprite> Sprites { get; set; } = [];

    /// <summary>The seconds for which one playing emits.</summary>
    public float Duration { get; set; } = 1;

    /// <summary>Start another playing after each.</summary>
    public bool Loop { get; set; }

    public bool PlayOnEnable { get; set; } = true;

    /// <summary>Start as if it had been playing for a particle's lifetime already.</summary>
    public bool Prewarm { get; set; }

    /// <summary>While off, a playing makes no new particles; <see cref="Emit"/> still does.</summary>
    public bool Emission { get; set; } = true;

    /// <summary>Particles per second.</summary>
    public float Rate { get; set; }

    /// <summary>Particles at the start of each playing.</summary>
    public int Burst { get; set; }

    /// <summary>No particle is born while this many are alive.</summary>
    public int MaxParticles { get; set; } = 500;

    /// <summary>Particles stay behind when the node moves, instead of moving with it.</summary>
    public bool LeavesTrail { get; set; }

    /// <summary>The size of the box around the node in which particles are born.</summary>
    public Vector2 Area { get; set; }

    /// <summary>A pair, in seconds.</summary>
    public Vector2 Lifetime { get; set; } = Vector2.One;

    /// <summary>A pair, in units per second.</summary>
    public Vector2 Speed { get; set; } = Vector2.One;

    /// <summary>A pair, in degrees counter-clockwise from the right: "60 120" is a fountain.</summary>
    public Vector2 Direction { get; set; } = new(0, 360);

    /// <summary>A pair: the length of the picture's longer side.</summary>
    public Vector2 ParticleSize { get; set; } = new(0.2f);

    /// <summary>A pair: the degrees by which the picture is turned at birth.</summary>
    public Vector2 Angle { get; set; }

    /// <summary>A pair, in degrees per second.</summary>
    public Vector2 Spin { get; set; }

    /// <summary>Added to the velocity every second.</summary>
    public Vector2 Gravity { get; set; }

    /// <summary>How quickly particles slow down: with 1, to about a third within a second.</summary>
    public float Drag { get; set; }

    /// <summary>Multiplies the size over the life, from time 0 to 1.</summary>
    public Curve? SizeOverLife { get; set; }

    /// <summary>Multiplies the alpha over the life; unless set, particles appear quickly and fade in their second half.</summary>
    public Curve AlphaOverLife { get; set; } = DefaultFade;

    /// <summary>What <see cref="WorldRenderer.Color"/> has turned into by the end of a life.</summary>
    public Color? EndColor { get; set; }

    /// <summary>Whether a playing is going on or any particle is alive.</summary>
    public bool IsPlaying => isRunning || ParticleCount > 0;

    public int ParticleCount { get; private set; }

    private static Curve DefaultFade { get; } =
        new(new CurveKey(0, 0, 0, 20), new CurveKey(0.1f, 1), new CurveKey(0.5f, 1), new CurveKey(1, 0));

    /// <summary>Starts a playing, unless one is going on or it is not active and enabled.</summary>
    [Callable]
    public void Play()
    {
        if (isRunning || !IsActiveAndEnabled)
            return;
        isRunning = true;
        isStarting = true;
        played = 0;
        owed = 0;
    }

    /// <summary>Ends the playing; the living particles fly on.</summary>
    [Callable]
    public void Stop() => isRunning = false;

    /// <summary>Removes the living particles.</summary>
    public void Clear() => ParticleCount = 0;

    /// <summary>Removes the living particles and plays from the start.</summary>
    [Callable]
    public void Restart()
    {
        Stop();
        Clear();
        Play();
    }

    /// <summary>Makes that many particles now, playing or not.</summary>
    public void Emit(int count)
    {
        for (var i = 0; i < count && ParticleCount < MaxParticles && IsActiveAndEnabled; i++)
            AddParticle();
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        if (PlayOnEnable)
            Play();
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        Stop();
        Clear();
    }
}
