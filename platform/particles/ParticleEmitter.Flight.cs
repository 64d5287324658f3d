/*
 * Moves and draws the particles. While the emitter plays, each late update first makes up for the
 * node's movement, then runs Step, which spawns, ages and moves particles and computes the bounds
 * that Draw's output should fit in. Living particles fill the first ParticleCount slots of one
 * array; the slots after them hold stale data. Positions are local to the node, which is why a
 * trail needs FollowNode.
 */
using SkiaSharp;

namespace Tessary.Platform.Particles;

public sealed partial class ParticleEmitter
{
    private const float PrewarmStep = 0.05f;

    private static readonly Lazy<Sprite> Dot = new(() => new Sprite(Texture.Paint(64, 64, canvas =>
    {
        SKColor[] colors =
            [SKColors.White, SKColors.White.WithAlpha(200), SKColors.White.WithAlpha(50), SKColors.White.WithAlpha(0)];
        using var glow =
            SKShader.CreateRadialGradient(new SKPoint(32, 32), 32, colors, [0, 0.3f, 0.65f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = glow };
        canvas.DrawPaint(paint);
    })));

    // Particles have their own random numbers, so that they do not disturb the stage's random numbers, which may come from a
    // fixed seed.
    private readonly RandomSource random = new();
    private Particle[] particles = [];
    private Rect bounds;
    private Vector2 lastPlace;
    private float played, owed;
    private bool isRunning, isStarting;

    public override Rect LocalBounds => bounds;

    protected override void OnLateUpdate()
    {
        if (!IsPlaying)
            return;
        FollowNode();
        // Read before the first Step, because Spawn clears isStarting. A longest lifetime of 1
        // second gives about 20 steps of 0.05.
        var warms = isStarting && Prewarm && ParticleCount == 0;
        for (var ahead = warms ? Math.Max(Lifetime.X, Lifetime.Y) : 0; ahead > 0; ahead -= PrewarmStep)
            Step(PrewarmStep);
        Step(Time.Delta);
    }

    protected override void Draw(Painter painter)
    {
        foreach (ref readonly var particle in particles.AsSpan(0, ParticleCount))
        {
            var life = particle.Age / particle.Lifetime;
            var own = particle.Sprite.Bounds;
            var scale = SizeOf(particle) / Math.Max(own.Width, own.Height);

            // Changes the tint in few steps, because every tint needs a colour filter of its own.
            var tint = EndColor is { } end ? Color.Lerp(Color, end, MathF.Round(life * 16) / 16) : Color;
            // Moves the sprite's centre to the origin before scaling and turning, so that it turns
            // about its own middle.
            var placement = Matrix3x2.CreateTranslation(-own.Center) * Matrix3x2.CreateScale(scale)
                * Matrix3x2.CreateRotation(float.DegreesToRadians(particle.Angle))
                * Matrix3x2.CreateTranslation(particle.Position);
            painter.DrawSprite(particle.Sprite, placement, tint.WithAlpha(tint.A * AlphaOverLife.Evaluate(life)));
        }
    }

    private float SizeOf(in Particle particle) =>
        particle.Size * Math.Max(SizeOverLife?.Evaluate(particle.Age / particle.Lifetime) ?? 1, 0);

    private void FollowNode()
    {
        if (!LeavesTrail || lastPlace == Node.Position)
            return;
        // The old place as seen from the node now: after a move from x = 3 to x = 5 without turn
        // or scale, this is -2, which leaves particles where they were.
        var shift = Node.ToLocal(lastPlace);
        lastPlace = Node.Position;
        foreach (ref var particle in particles.AsSpan(0, ParticleCount))
            particle.Position += shift;
    }

    private void Step(float seconds)
    {
        if (isRunning)
            Spawn(seconds);
        var alive = 0;
        // Exponential, so that drag does not depend on the frame rate: the factors of two half
        // steps multiply to that of a whole one.
        var slowing = MathF.Exp(-Drag * seconds);
        var (min, max) = (Vector2.Zero, Vector2.Zero);
        foreach (ref var particle in particles.AsSpan(0, ParticleCount))
        {
            if ((particle.Age += seconds) >= particle.Lifetime)
                continue;
            var before = particle.Velocity;
            particle.Velocity = (before + Gravity * seconds) * slowing;
            particle.Position += (before + particle.Velocity) / 2 * seconds;
            particle.Angle += particle.Spin * seconds;
            // A turned square reaches about 0.71 of its side from its centre, so 0.75 covers every
            // angle.
            var reach = new Vector2(SizeOf(particle) * 0.75f);
            (min, max) = (Vector2.Min(min, particle.Position - reach), Vector2.Max(max, particle.Position + reach));
            // Closes the gaps left by dead particles; alive never passes the slot being read.
            particles[alive++] = particle;
        }

        ParticleCount = alive;
        bounds = Rect.FromMinMax(min, max);
    }

    private void Spawn(float seconds)
    {
        // Carries fractions over: a Rate of 10 with steps of 0.25 seconds makes 2, then 3. Without
        // Loop, time beyond Duration earns nothing.
        owed += Rate * (Loop ? seconds : Math.Min(seconds, Duration - played));
        if (Emission)
            Emit((int)owed + (played == 0 ? Burst : 0));
        owed %= 1;
        isStarting = false;
        // Leaves zero even if no time passes, because played == 0 would release Burst again in the
        // next step.
        played += Math.Max(seconds, float.Epsilon);
        if (played >= Duration)
        {
            isRunning = Loop;
            played = 0;
        }
    }

    private void AddParticle()
    {
        // Catches up before the particle is added, or the next shift would also move it for a
        // movement before its birth.
        FollowNode();
        if (ParticleCount == particles.Length)
            Array.Resize(ref particles, Math.Max(16, ParticleCount * 2));
        // SinCosPi takes half turns: 90 degrees become 0.5, which points up.
        var (sin, cos) = float.SinCosPi(Between(Direction) / 180);
        particles[ParticleCount++] = new Particle
        {
            Sprite = random.Pick(Sprites) ?? Dot.Value,
            Position = Area * new Vector2(random.Value() - 0.5f, random.Value() - 0.5f),
            Velocity = new Vector2(cos, sin) * Between(Speed),
            Lifetime = Math.Max(Between(Lifetime), 0.001f),
            Size = Between(ParticleSize),
            Angle = Between(Angle),
            Spin = Between(Spin),
        };
    }

    private float Between(Vector2 pair) => random.Range(pair.X, pair.Y);

    private struct Particle
    {
        public Sprite Sprite;
        public Vector2 Position, Velocity;
        public float Age, Lifetime, Size, Angle, Spin;
    }
}
