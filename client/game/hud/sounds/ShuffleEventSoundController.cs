/*
 * Defines the sounds of the shuffle board and plays them at once or after a delay. Both ways end
 * in PlaySound, which looks up the clip by its SoundId in SHUFFLE_EVENT_UI_SOUNDS.
 */
namespace Tessary.Client.Game.Hud.Sounds;

/// <summary>A sound of the shuffle board.</summary>
public sealed record ShuffleEventSound(string SoundId, bool IsJingle = false)
{
    /// <summary>
    /// The two jingles, BRICKS_WIN and HOUSE_BUILD, also lower the background music while they
    /// play.
    /// </summary>
    public static readonly ShuffleEventSound HAMMER_SWING = new("hammer_swing"), BUTTON_HIT = new("button_hit"),
        UP_AND_SHUFFLE = new("up_and_shuffle"), PACKAGES_DOWN = new("packages_down"), BRICKS_1 = new("bricks_1"),
        BRICKS_2 = new("bricks_2"), BRICKS_3 = new("bricks_3"), BRICKS_WIN = new("bricks_win", IsJingle: true),
        HOUSE_WHOOSH = new("house_whoosh"),
        HOUSE_BUILD = new("house_build", IsJingle: true);
}

public sealed class PlayShuffleEventSoundCommand : Command<ShuffleEventSound>;

/// <summary>The second argument is the delay in seconds.</summary>
public sealed class PlayShuffleEventSoundDelayedCommand : Command<ShuffleEventSound, float>;

public sealed class ShuffleEventSoundController() : AbstractQuorSoundController("ShuffleEventSoundPlayer")
{
    private readonly SoundProvider sounds = new(SoundConfiguration.SHUFFLE_EVENT_UI_SOUNDS);

    public void PlaySound(ShuffleEventSound sound) =>
        PlaySoundOneShot(sounds.GetClipForKey(sound.SoundId), isJingle: sound.IsJingle);

    public void PlaySoundDelayed(ShuffleEventSound sound, float delay) =>
        CoroutineService.StartCoroutine(PlayAfter(sound, delay));

    private IEnumerator PlayAfter(ShuffleEventSound sound, float delay)
    {
        // The sound setting and the limit on repeats are checked only after the wait, so turning
        // sound effects off during the delay silences this sound as well.
        yield return new WaitForSeconds(delay);
        PlaySound(sound);
    }
}
