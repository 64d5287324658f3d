namespace Tessary.Platform.Particles;

/// <summary>
/// Small pictures that appear, fly and fade, in the world or below a canvas. Lengths are in the node's units. Where a setting has
/// a smallest and a largest value, each particle gets a random value in between. A template may give one number for both.
/// </summary>
public sealed partial class ParticleEmitter : WorldRenderer
{
    /// <summary>
    /// Each particle shows one of these sprites, chosen at random. If there are none, particles look like soft dots.
    /// </summary>
    public IReadOnlyList<Sprite> Sprites { get; set; } = [];

    /// <summary>How many seconds the emitter makes particles after it was started.</summary>
    public float Duration { get; set; } = 1;

    /// <summary>Whether the emitter starts again whenever its <see cref="Duration"/> is over.</summary>
    public bool Loop { get; set; }

    public bool PlayOnEnable { get; set; } = true;

    /// <summary>Whether the emitter starts as if it had been running for a particle's lifetime already.</summary>
    public bool Prewarm { get; set; }

    /// <summary>
    /// Whether the running emitter makes new particles. <see cref="Emit"/> makes particles even if this is false.
    /// </summary>
    public bool Emission { get; set; } = true;

    /// <summary>Particles per second.</summary>
    public float Rate { get; set; }

    /// <summary>How many additional particles appear together each time the emitter starts.</summary>
    public int Burst { get; set; }

    /// <summary>No particle is born while this many are alive.</summary>
    public int MaxParticles { get; set; } = 500;

    /// <summary>Whether particles stay behind when the node moves, instead of moving with it.</summary>
    public bool LeavesTrail { get; set; }

    /// <summary>The size of the box around the node in which particles are born.</summary>
    public Vector2 Area { get; set; }

    /// <summary>The shortest and the longest life of a particle, in seconds.</summary>
    public Vector2 Lifetime { get; set; } = Vector2.One;

    /// <summary>The smallest and the largest speed at which a particle starts, in units per second.</summary>
    public Vector2 Speed { get; set; } = Vector2.One;

    /// <summary>
    /// The range of directions in which particles start, in degrees counter-clockwise from the right: "60 120" is a fountain.
    /// </summary>
    public Vector2 Direction { get; set; } = new(0, 360);

    /// <summary>The smallest and the largest length of a particle's longer side.</summary>
    public Vector2 ParticleSize { get; set; } = new(0.2f);

    /// <summary>The smallest and the largest angle by which a particle is turned when it appears, in degrees.</summary>
    public Vector2 Angle { get; set; }

    /// <summary>The smallest and the largest speed at which a particle turns, in degrees per second.</summary>
    public Vector2 Spin { get; set; }

    /// <summary>Added to the velocity every second.</summary>
    public Vector2 Gravity { get; set; }

    /// <summary>How quickly particles slow down. With 1, about a third of the speed is left after a second.</summary>
    public float Drag { get; set; }

    /// <summary>
    /// A factor for the size of a particle. The curve's time goes from 0 at the start of the particle's life to 1 at the end.
    /// </summary>
    public Curve? SizeOverLife { get; set; }

    /// <summary>
    /// A factor for the alpha of a particle, like <see cref="SizeOverLife"/>. By default, particles appear quickly and fade in
    /// the second half of their life.
    /// </summary>
    public Curve AlphaOverLife { get; set; } = DefaultFade;

    /// <summary>
    /// The colour at the end of a particle's life. Null to keep <see cref="WorldRenderer.Color"/> all the time.
    /// </summary>
    public Color? EndColor { get; set; }

    /// <summary>Whether the emitter is running or any particle is still alive.</summary>
    public bool IsPlaying => isRunning || ParticleCount > 0;

    public int ParticleCount { get; private set; }

    private static Curve DefaultFade { get; } =
        new(new CurveKey(0, 0, 0, 20), new CurveKey(0.1f, 1), new CurveKey(0.5f, 1), new CurveKey(1, 0));

    /// <summary>Starts the emitter, unless it is running already, or is not active and enabled.</summary>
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

    /// <summary>Stops the emitter. The living particles fly on.</summary>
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

    /// <summary>Makes that many particles now, even if the emitter is not running.</summary>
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
