using Tessary.Client.Game.City;
using Tessary.Client.Game.City.Modes;
using Tessary.Client.Game.WorldMap;

namespace Tessary.Client.Game.Hud.Sounds;

/// <summary>Clicks and jingles; silent while a building is being placed.</summary>
public sealed class ButtonSoundsController(ICityActionStateDataProvider city)
    : AbstractQuorSoundController("ButtonSoundsAudioPlayer")
{
    private readonly SoundProvider sounds = new(SoundConfiguration.BUTTON_CLICK_SOUNDS);

    public void PlayRewardSound() => PlayClickSound(ButtonClickType.SMALL_REWARD);

    public void PlayClickSound(ButtonClickType type)
    {
        var mode = city.CurrentState;
        if (mode != CityActionState.CREATE_ENTITY && mode != CityActionState.PLACE_ITEM
            && mode != CityActionState.UPGRADE_AND_MOVE)
            PlaySoundOneShot(sounds.GetClipForKey(type.FileName));
    }

    [Inject]
    private void Listen(CityEntitySelectedSignal selected, VisitProvinceSignal provinceVisited)
    {
        Subscribe(selected, _ => PlayClickSound(ButtonClickType.CLICK));
        Subscribe(provinceVisited, _ => PlayClickSound(ButtonClickType.CLICK));
    }
}
