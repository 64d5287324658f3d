using Tessary.Client.Core.Accounts;
using Tessary.Client.Game.Events;
using Tessary.Client.Game.Hud.Settings;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Hud.Sounds;

/// <summary>The music of the player's people, from the first sight of the city until the logout.</summary>
public sealed class BackgroundSoundController(IOwnPlayerModelDataProvider player, ICurrencyEventDataProvider currencyEvent)
    : AbstractQuorSoundController("BackgroundAudioPlayer")
{
    public void ChangeMusic(bool play)
    {
        Player.Stop();
        if (!play || !Settings.ShouldPlayMusic())
            return;
        var eventBank = SoundConfiguration.EVENT_MAPPING.GetValueOrDefault(currencyEvent.GetActiveEvent()?.SubType ?? "");
        var bank = eventBank ?? (player.Race == Race.Humans
            ? SoundConfiguration.CITY_BACKGROUND_SOUNDS_HUMANS
            : SoundConfiguration.CITY_BACKGROUND_SOUNDS_ELVEN);
        (Player.Sound, Player.Loop, Player.Fade) = (new SoundProvider(bank).GetRandomClip(), true, 1.5f);
        Player.Play();
    }

    protected override void Invalidate() => Player.Stop();

    [Inject]
    private void Listen(GameStateChangedSignal stateChanged, PlayMusicSettingChangedSignal settingChanged)
    {
        Subscribe(settingChanged, ChangeMusic);
        Subscribe(stateChanged, state =>
        {
            if (state == GameStateId.City && !Player.IsPlaying)
                ChangeMusic(true);
        });
    }
}
