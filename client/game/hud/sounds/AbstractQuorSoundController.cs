using Tessary.Client.Game.Hud.Settings;

namespace Tessary.Client.Game.Hud.Sounds;

/// <summary>Plays one kind of sound on a player of its own, which outlives the scenes.</summary>
public abstract class AbstractQuorSoundController : QuorController
{
    protected AbstractQuorSoundController(string playerName)
    {
        Player = new Node(playerName).Add<SoundPlayer>();
        Player.Node.KeepAcrossScenes();
    }

    protected SoundPlayer Player { get; }

    [field: Inject]
    protected ISettingsModelDataProvider Settings { get; private set; } = null!;

    protected void PlaySoundOneShot(Sound? clip)
    {
        if (Settings.ShouldPlaySfx())
            Player.PlayOneShot(clip);
    }
}
