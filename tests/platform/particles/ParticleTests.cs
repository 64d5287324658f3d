namespace Tessary.Platform.Tests.Particles;

public sealed class ParticleTests : IDisposable
{
    private readonly HeadlessHost host = new();
    private readonly Node node = new();

    public void Dispose() => host.Dispose();

    [Theory]
    [InlineData(false, 0.5, 10)]
    [InlineData(false, 3, 15)]
    [InlineData(true, 2.5, 40)]
    public void A_playing_gives_its_burst_and_its_rate(bool loop, double seconds, int born)
    {
        var emitter = node.Add(new ParticleEmitter { Burst = 5, Rate = 10, Loop = loop, Lifetime = new Vector2(9) });
        host.RunFor(seconds);
        Assert.InRange(emitter.ParticleCount, born - 1, born);
    }

    [Fact]
    public void Stopping_lets_particles_live_out_and_emitting_needs_no_playing()
    {
        var emitter = node.Add(new ParticleEmitter { Rate = 100, Loop = true, Prewarm = true, MaxParticles = 60 });
        host.RunFrames();
        Assert.InRange(emitter.ParticleCount, 50, 60);
        emitter.Stop();
        host.RunFor(0.5);
        Assert.True(emitter.IsPlaying);
        host.RunFor(0.6);
        Assert.False(emitter.IsPlaying);

        emitter.Emission = false;
        emitter.Play();
        emitter.Emit(8);
        host.RunFor(0.5);
        Assert.Equal(8, emitter.ParticleCount);
        node.SetActive(false);
        Assert.False(emitter.IsPlaying);
    }

    [Theory]
    [InlineData(false, 0)]
    [InlineData(true, -7)]
    public void Particles_fall_and_may_stay_behind(bool trail, float x)
    {
        var emitter = node.Add(new ParticleEmitter
        {
            Burst = 1,
            Speed = default,
            ParticleSize = default,
            Gravity = new Vector2(0, -8),
            LeavesTrail = trail,
        });
        host.RunFrames();
        node.Position = new Vector2(7, 0);
        host.RunFor(0.48);
        Assert.Equal(x, emitter.LocalBounds.XMin, 0.001f);
        Assert.Equal(-1, emitter.LocalBounds.YMin, 0.001f);
    }
}
