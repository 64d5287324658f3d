using Tessary.Client.Game.Hud.Settings;

namespace Tessary.Client.Game.Hud.Sounds;

/// <summary>Plays one kind of sound on a player of its own, which outlives the scenes.</summary>
public abstract class AbstractQuorSoundController : QuorController
{
    // In seconds.
    private const double Apart = 0.09;

    private const float StillRinging = 0.45f;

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

    /// <summary>
    /// Plays it once. Many at a time don't pile up: the same clip is left out right after itself, and softer while it still
    /// rings. The music makes room for a jingle.
    /// </summary>
    protected void PlaySoundOneShot(Sound? clip, float pitch = 1, bool isJingle = false)
    {
        if (clip is null || !Settings.ShouldPlaySfx())
            return;
        var now = Stage.Current.Time.Real;
        var since = now - lastTimes.GetValueOrDefault(clip, double.NegativeInfinity);
        if (since < Apart)
            return;
        lastTimes[clip] = now;
        Player.PlayOneShot(clip, since < clip.Duration ? StillRinging : 1, pitch);
        if (isJingle)
            JingleStarted.Fire(clip.Duration);
    }
}
