using Tessary.Client.Game.Hud.Settings;
using Tessary.Client.Game.Hud.Sounds;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.WorldMap;
using Tessary.Client.Game.WorldMap.Provinces;

namespace Tessary.Client.Tests.Game;

public sealed class SoundTests : IDisposable
{
    private readonly TestClient client = TestClient.Idle();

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
    public void Entering_a_province_clicks()
    {
        client.Get<VisitProvinceSignal.Trigger>().Fire(Actor.Of<IGoodProvince>().As<IGoodProvince>());

        Assert.Equal(["ButtonSoundsAudioPlayer"], Playing);
    }
}
