using Tessary.Client.Game.Hud.Settings;

namespace Tessary.Client.Game.Hud.Sounds;

/// <summary>Plays sounds of one kind. Each subclass has its own audio player, which is kept when the scene changes.</summary>
public abstract class AbstractQuorSoundController : QuorController
{
    private const double MinSecondsBetweenRepeats = 0.09;

    private const float VolumeWhileStillPlaying = 0.45f;

    private readonly Dictionary<Sound, double> lastTimes = [];

    protected AbstractQuorSoundController(string playerName)
    {
        Player = new Node(playerName).Add<SoundPlayer>();
        Player.Node.KeepAcrossScenes();
    }

    protected SoundPlayer Player { get; }

    [field: Inject]
    protected ISettingsModelDataProvider Settings { get; private set; } = null!;

    [field: Inject]
    private JingleStartedSignal.Trigger JingleStarted { get; } = null!;

    /// <summary>Plays the clip once. If the same clip is still playing, plays it more softly or not at all.</summary>
    protected void PlaySoundOneShot(Sound? clip, float pitch = 1, bool isJingle = false)
    {
        if (clip is null || !Settings.ShouldPlaySfx())
            return;
        var now = Stage.Current.Time.Real;
        var since = now - lastTimes.GetValueOrDefault(clip, double.NegativeInfinity);
        if (since < MinSecondsBetweenRepeats)
            return;
        lastTimes[clip] = now;
        Player.PlayOneShot(clip, since < clip.Duration ? VolumeWhileStillPlaying : 1, pitch);
        if (isJingle)
            JingleStarted.Fire(clip.Duration);
    }
}
