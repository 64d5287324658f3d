/*
 * Turns button presses and game signals into interface sounds. Listen connects each source to a
 * ButtonClickType, and PlayClickSound checks the city mode, finds the clip and leaves the sound
 * setting and the limit on repeats to PlaySoundOneShot.
 */
using Tessary.Client.Engine.Input;
using Tessary.Client.Game.City;
using Tessary.Client.Game.City.Modes;
using Tessary.Client.Game.Events.Merge;
using Tessary.Client.Game.Spire.Negotiation;
using Tessary.Client.Game.Trade;
using Tessary.Client.Game.Trade.Merchants;
using Tessary.Client.Game.WorldMap;

namespace Tessary.Client.Game.Hud.Sounds;

/// <summary>Plays clicks and jingles, except while the player is placing a building.</summary>
public sealed class ButtonSoundsController(ICityActionStateDataProvider city)
    : AbstractQuorSoundController("ButtonSoundsAudioPlayer")
{
    private readonly SoundProvider sounds = new(SoundConfiguration.BUTTON_CLICK_SOUNDS);

    public void PlayRewardSound() => PlayClickSound(ButtonClickType.SMALL_REWARD);

    public void PlayClickSound(ButtonClickType type)
    {
        // The mode silences jingles too: if a building is finished while the player places
        // another, nothing is heard and the music is not lowered.
        var mode = city.CurrentState;
        if (mode != CityActionState.CREATE_ENTITY && mode != CityActionState.PLACE_ITEM
            && mode != CityActionState.UPGRADE_AND_MOVE)
            PlaySoundOneShot(sounds.GetClipForKey(type.FileName), isJingle: type.IsJingle);
    }

    [Inject]
    private void Listen(
        IQuorStandaloneInputModule input, CityEntitySelectedSignal selected, VisitProvinceSignal provinceVisited,
        CityEntityConstructionOrUpgradingFinishedSignal buildingFinished, DiplomacyWonSignal negotiationWon,
        TradeOfferAcceptedSignal tradeAccepted, MerchantsFinishedTradeSuccessfullySignal merchantPaid,
        MergeGameMergeableMergedSignal merged)
    {
        input.ButtonPressed += () => PlayClickSound(ButtonClickType.CLICK);
        // If one press both hits a button and selects an entity, CLICK is requested twice. When
        // the same clip comes again within 0.09 s, PlaySoundOneShot drops it, so only one click is
        // heard.
        Subscribe(selected, _ => PlayClickSound(ButtonClickType.CLICK));
        Subscribe(provinceVisited, _ => PlayClickSound(ButtonClickType.CLICK));
        Subscribe(buildingFinished, _ => PlayClickSound(ButtonClickType.BUILDING_FINISHED));
        Subscribe(negotiationWon, () => PlayClickSound(ButtonClickType.VICTORY));
        Subscribe(tradeAccepted, () => PlayClickSound(ButtonClickType.TRADE));
        Subscribe(merchantPaid, _ => PlayClickSound(ButtonClickType.TRADE));
        Subscribe(merged, _ => PlayClickSound(ButtonClickType.MERGE));
    }
}
