using System.Reflection;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City;
using Tessary.Client.Game.Events.Merge;
using Tessary.Client.Game.Hud.Settings;
using Tessary.Client.Game.Hud.Sounds;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Spire.Negotiation;
using Tessary.Client.Game.Trade;
using Tessary.Client.Game.WorldMap;
using Tessary.Client.Game.WorldMap.Provinces;

namespace Tessary.Client.Tests.Game;

public sealed class SoundTests : IDisposable
{
    private readonly TestClient client = TestClient.Idle();
    private readonly List<string> heard = [];

    public SoundTests() => client.Stage.Get<AudioMixer>().Started += sound => heard.Add(sound.Name);

    private IEnumerable<string> Playing =>
        client.Stage.Scenes.FindAll<SoundPlayer>().Where(player => player.IsPlaying).Select(player => player.Node.Name);

    public void Dispose() => client.Dispose();

    [Fact]
    public void Music_plays_from_the_city_to_the_logout_and_follows_its_setting()
    {
        Assert.Empty(Playing);
        client.Get<GameStateChangedSignal.Trigger>().Fire(GameStateId.City);
        Assert.Equal(["BackgroundAudioPlayer"], Playing);

        client.Get<SetMusicSettingCommand>().Execute(false);
        client.Get<ToggleBackgroundMusicCommand>().Execute(true);
        Assert.Empty(Playing);

        client.Get<SetMusicSettingCommand>().Execute(true);
        Assert.Equal(["BackgroundAudioPlayer"], Playing);
        client.Get<LogoutSignal.Trigger>().Fire();
        Assert.Empty(Playing);
    }

    [Fact]
    public void Music_steps_back_until_the_last_jingle_has_ended()
    {
        client.Get<GameStateChangedSignal.Trigger>().Fire(GameStateId.City);
        var music = client.Stage.Scenes.FindAll<SoundPlayer>().Single(player => player.IsPlaying);
        var usual = music.Volume;
        var play = client.Get<PlayButtonSoundCommand>();

        play.Execute(ButtonClickType.CLICK);
        Assert.Equal(usual, music.Volume);
        play.Execute(ButtonClickType.BIG_REWARD);
        client.Host.RunFor(0.2);
        play.Execute(ButtonClickType.VICTORY);
        client.Host.RunFor(2);
        Assert.InRange(music.Volume, 0.1f, usual * 0.6f);
        client.Host.RunFor(2);
        Assert.Equal(usual, music.Volume);
    }

    [Theory]
    [InlineData(true, new[] { "ButtonSoundsAudioPlayer", "CollectionSoundPlayer" })]
    [InlineData(false, new string[0])]
    public void Effects_follow_their_setting(bool on, string[] playing)
    {
        client.Get<SetSoundEffectsSettingCommand>().Execute(on);

        client.Get<PlayButtonSoundCommand>().Execute(ButtonClickType.CLICK);
        client.Get<PlayCollectionSoundCommand>().Execute(ResourceType.KNOWLEDGE_POINTS);

        Assert.Equal(playing, Playing);
    }

    [Fact]
    public void Collecting_a_whole_street_does_not_pile_up()
    {
        var collected = client.Get<PlayCollectionSoundCommand>();

        for (var house = 0; house < 10; house++)
            collected.Execute(ResourceType.MONEY);
        collected.Execute(ResourceType.SUPPLIES);
        Assert.Equal(2, heard.Count);

        client.Host.RunFor(0.1);
        collected.Execute(ResourceType.MONEY);
        Assert.Equal(3, heard.Count);
    }

    [Fact]
    public void Every_sound_of_the_interface_has_a_clip()
    {
        var bank = new SoundProvider(SoundConfiguration.BUTTON_CLICK_SOUNDS);

        foreach (var field in typeof(ButtonClickType).GetFields(BindingFlags.Public | BindingFlags.Static))
            Assert.NotNull(bank.GetClipForKey(((ButtonClickType)field.GetValue(null)!).FileName));
    }

    [Theory]
    [InlineData("ore", "steel")]
    [InlineData("sentientmagic_dust", "magicDust")]
    [InlineData("spell_knowledge_boost_1", "mana")]
    [InlineData("work", "supplies")]
    [InlineData("prestige", null)]
    public void What_has_no_sound_of_its_own_borrows_one_of_its_kind(string resource, string? clip)
    {
        client.Get<PlayCollectionSoundCommand>().Execute(ResourceType.GetResourceTypeForString(resource));

        Assert.Equal(clip is null ? [] : [$"city/buildings/collect/{clip}"], heard);
    }

    [Fact]
    public void Deeds_are_heard()
    {
        client.Get<CityEntityConstructionOrUpgradingFinishedSignal.Trigger>().Fire(Actor.Of<ICityEntity>().As<ICityEntity>());
        client.Get<TradeOfferAcceptedSignal.Trigger>().Fire();
        client.Get<MergeGameMergeableMergedSignal.Trigger>().Fire(3);
        client.Get<DiplomacyWonSignal.Trigger>().Fire();

        Assert.Equal(["common/ui/building_finished", "common/ui/trade", "common/ui/merge", "common/ui/victory"], heard);
    }

    [Fact]
    public void Entering_a_province_clicks()
    {
        client.Get<VisitProvinceSignal.Trigger>().Fire(Actor.Of<IGoodProvince>().As<IGoodProvince>());

        Assert.Equal(["ButtonSoundsAudioPlayer"], Playing);
    }
}
