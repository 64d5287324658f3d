/*
 * Chooses and loops the background music and lowers its volume while a jingle plays. Signals drive
 * it: entering the city starts the music, a changed setting restarts or stops it, and a jingle
 * calls MakeRoom, which schedules EndJingle.
 */
using Tessary.Client.Core.Accounts;
using Tessary.Client.Game.Events;
using Tessary.Client.Game.Hud.Settings;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Hud.Sounds;

/// <summary>
/// Plays the background music, from the first view of the city until the logout. Humans and elves have different music.
/// </summary>
public sealed class BackgroundSoundController(IOwnPlayerModelDataProvider player, ICurrencyEventDataProvider currencyEvent)
    : AbstractQuorSoundController("BackgroundAudioPlayer")
{
    // The music plays 4 dB below the sound effects, and another 6 dB lower during a jingle.
    private const float Loudness = 0.63f, BehindJingles = 0.316f;

    /// <summary>
    /// Null means that no jingle is holding the volume down; jingleEndTime only counts while this
    /// is set.
    /// </summary>
    private DelayedCall? jingleEnd;
    private long jingleEndTime;

    public void ChangeMusic(bool play)
    {
        Player.Stop();
        if (!play || !Settings.ShouldPlayMusic())
            return;
        // An event sub type found in EVENT_MAPPING wins over the race. Otherwise any race but
        // Humans gets the elven music.
        var eventBank = SoundConfiguration.EVENT_MAPPING.GetValueOrDefault(currencyEvent.GetActiveEvent()?.SubType ?? "");
        var bank = eventBank ?? (player.Race == Race.Humans
            ? SoundConfiguration.CITY_BACKGROUND_SOUNDS_HUMANS
            : SoundConfiguration.CITY_BACKGROUND_SOUNDS_ELVEN);
        Player.Sound = new SoundProvider(bank).GetRandomClip();
        Player.Loop = true;
        Player.Fade = 1.5f;
        // Music that starts during a jingle begins quietly, and EndJingle raises it later.
        Player.Volume = jingleEnd is null ? Loudness : BehindJingles;
        Player.Play();
    }

    protected override void Invalidate()
    {
        Player.Stop();
        EndJingle();
    }

    [Inject]
    private void Listen(
        GameStateChangedSignal stateChanged, PlayMusicSettingChangedSignal settingChanged, JingleStartedSignal jingleStarted)
    {
        Subscribe(jingleStarted, MakeRoom);
        Subscribe(settingChanged, ChangeMusic);
        Subscribe(stateChanged, state =>
        {
            // Coming back to the city must not cut off a track that is still playing, since
            // ChangeMusic stops the player first.
            if (state == GameStateId.City && !Player.IsPlaying)
                ChangeMusic(true);
        });
    }

    private void MakeRoom(float seconds)
    {
        var end = GameClock.TimeSinceStartMilliSec + (long)(seconds * 1000);
        // The jingle that ends last decides. If one ends at 4000 ms, a 1 s jingle started at 2000
        // ends at 3000 and is ignored, while a 5 s one ends at 7000 and replaces the delayed call.
        if (jingleEnd is not null && end < jingleEndTime)
            return;
        GameClock.RemoveDelayedCall(jingleEnd);
        jingleEnd = GameClock.DelayCall(EndJingle, seconds);
        jingleEndTime = end;
        Player.Volume = BehindJingles;
    }

    private void EndJingle()
    {
        GameClock.RemoveDelayedCall(jingleEnd);
        jingleEnd = null;
        Player.Volume = Loudness;
    }
}
