/*
 * Checks sound playback in two ways. Without a mixer, only the host's clock decides when a sound
 * is over; with the one from Listening, the test takes the place of the device and draws samples
 * through Mix, which moves the sound on by just as much as is drawn. Listening therefore comes
 * before the first sound is played. The sounds are the shipped ones, found by length or kind, so
 * the tests name none of them.
 */
namespace Tessary.Platform.Tests.Audio;

public sealed class AudioTests : IDisposable
{
    /// <summary>
    /// Lays one unreadable file over the shipped folder.
    /// </summary>
    private readonly HeadlessHost host = new(new MemorySource(FolderSource.Shipped).With("sounds/broken.ogg", "no sound at all"));
    private readonly SoundPlayer player = new Node().Add<SoundPlayer>();

    private Sound Shortest => Shipped().MinBy(sound => sound.Duration)!;

    public void Dispose() => host.Dispose();

    [Fact]
    public void Without_a_device_sounds_still_take_their_time()
    {
        player.PlayOneShot(Shortest);
        Assert.True(player.IsPlaying);
        host.RunFor(Shortest.Duration + 0.02);
        Assert.False(player.IsPlaying);

        (player.Sound, player.Loop) = (Shortest, true);
        player.Play();
        host.RunFor(5);
        Assert.True(player.IsPlaying);
        // A loop has no end of its own, so switching off the node is what stops it.
        player.Node.SetActive(false);
        Assert.False(player.IsPlaying);
    }

    [Fact]
    public void One_shots_add_up_and_end()
    {
        var mixer = Listening();
        player.PlayOneShot(Shortest, 0.25f);
        var single = Mix(mixer, Shortest.Duration + 0.1f);
        player.PlayOneShot(Shortest, 0.25f);
        player.PlayOneShot(Shortest, 0.25f);
        Assert.InRange(single.Max(), 0.01f, 0.3f);
        // Equality can be exact, since doubling a float loses nothing and a single peak of at most
        // 0.3 makes 0.6 for two, below the level at which the mixer turns down.
        Assert.Equal(single.Select(sample => sample * 2), Mix(mixer, Shortest.Duration + 0.1f));
        Assert.All(single[^1000..], sample => Assert.Equal(0, sample));
    }

    [Fact]
    public void Streamed_music_loops_without_a_gap_waits_out_a_pause_and_stops()
    {
        var mixer = Listening();
        (player.Sound, player.Loop) = (Shipped().Where(sound => sound.IsStreamed).MinBy(sound => sound.Duration), true);
        player.Play();
        using var reader = player.Sound!.OpenReader();
        // Room for the whole piece, two floats for each sample time, so that the next block begins
        // exactly at the loop's seam and must equal the start.
        var first = new float[reader.TotalSamples * 2];
        mixer.Mix(first);
        Assert.Equal(first[..10_000], Mix(mixer, 1)[..10_000]);
        host.Stage.SetPaused(true);
        AssertFades(Mix(mixer, 0.02f));
        Assert.DoesNotContain(Mix(mixer, 0.1f), sample => sample != 0);
        host.Stage.SetPaused(false);
        // Reversed, the swelling after the pause becomes a fade, and its quiet beginning is
        // checked as an end.
        AssertFades([.. Mix(mixer, 0.02f).Reverse()]);
        Assert.Contains(Mix(mixer, 1), sample => sample > 0.01f);

        player.Stop();
        // Draws off the short tail that follows a stop; silence is required only after it.
        Mix(mixer, 0.01f);
        Assert.DoesNotContain(Mix(mixer, 0.1f), sample => sample != 0);
    }

    [Fact]
    public void Music_swells_and_dies_away()
    {
        var mixer = Listening();
        (player.Sound, player.Loop, player.Fade) = (Shipped().First(sound => sound.IsStreamed), true, 1);
        player.Play();
        var (start, later) = (Loudest(Mix(mixer, 0.05f)), Loudest(Mix(mixer, 5)));
        Assert.InRange(start, 0, later / 5);

        player.Stop();
        // Stopped at once for the caller, though the mixer goes on fading the music for the second
        // set in Fade.
        Assert.False(player.IsPlaying);
        // Eighty blocks of 0.012 make 0.96 seconds, so the next block is still faintly audible
        // just before the fade ends, and the 0.1 after it passes the end.
        for (var block = 0; block < 80; block++)
            Mix(mixer, 0.012f);
        Assert.InRange(Loudest(Mix(mixer, 0.012f)), 0.00001f, later / 5);
        Mix(mixer, 0.1f);
        Assert.Equal(0, Loudest(Mix(mixer, 0.1f)));
    }

    [Fact]
    public void Too_much_at_once_is_turned_down_instead_of_cut_off()
    {
        var mixer = Listening();
        player.PlayOneShot(Shortest, 0.25f);
        var single = Mix(mixer, Shortest.Duration);
        player.PlayOneShot(Shortest, 8);
        var loud = Mix(mixer, Shortest.Duration);

        Assert.InRange(Loudest(loud), 0.8f, 0.91f);
        // Samples cut off at a ceiling would pile up there in great number; turned down, just a
        // few peaks come near it.
        Assert.InRange(loud.Count(sample => Math.Abs(sample) > 0.89f), 1, 50);
        player.PlayOneShot(Shortest, 0.25f);
        // Gives the mixer time to return to full level, without which the last sound would be
        // quieter than the first.
        Mix(mixer, 1);
        player.PlayOneShot(Shortest, 0.25f);
        Assert.Equal(single, Mix(mixer, Shortest.Duration));
    }

    [Fact]
    public void A_higher_pitch_is_over_sooner()
    {
        player.PlayOneShot(Shortest, 1, 2);
        // At pitch 2 the sound takes half its time.
        host.RunFor((Shortest.Duration / 2) + 0.02);
        Assert.False(player.IsPlaying);
    }

    [Fact]
    public void A_damaged_sound_is_one_log_line_and_silence()
    {
        player.PlayOneShot(host.Stage.Assets.Load<Sound>("broken"));
        // The second load must bring no further log line, and playing what it returns must do no
        // harm.
        player.PlayOneShot(host.Stage.Assets.Load<Sound>("broken"));
        Assert.False(player.IsPlaying);
        Assert.Contains("broken", Assert.Single(host.Log.Errors));
    }

    [Fact]
    public void A_sound_knows_its_form_and_length_before_it_is_decoded() => Assert.All(Shipped(), sound =>
    {
        using var reader = sound.OpenReader();
        Assert.Equal((reader.Channels, reader.SampleRate), (sound.Channels, sound.SampleRate));
        Assert.Equal(reader.TotalTime.TotalSeconds, sound.Duration, 0.001);
    });

    private static float Loudest(float[] samples) => samples.Max(Math.Abs);

    private static void AssertFades(float[] samples)
    {
        Assert.True(Loudest(samples) > 0);
        // The last 8 values, four sample times of both channels, must be down to a fiftieth of the
        // loudest.
        Assert.InRange(Loudest(samples[^8..]), 0, Loudest(samples) / 50);
    }

    private static float[] Mix(AudioMixer mixer, float seconds)
    {
        // Cut to whole sample times before doubling, so the block holds complete pairs for the two
        // channels.
        var samples = new float[(int)(seconds * AudioMixer.SampleRate) * 2];
        mixer.Mix(samples);
        return samples;
    }

    private AudioMixer Listening() => host.Stage.Provide(new AudioMixer { HasOutput = true });

    /// <summary>
    /// Lists the shipped folder and not the host's source, so the broken file stays out. Assets are
    /// loaded by bare name: "sounds/a.ogg" becomes "a". Nothing is kept, so each enumeration lists
    /// and loads anew.
    /// </summary>
    private IEnumerable<Sound> Shipped() => FolderSource.Shipped.List("sounds").Where(file => file.EndsWith(".ogg"))
        .Select(file => host.Stage.Assets.Load<Sound>(file["sounds/".Length..^".ogg".Length])!);
}
