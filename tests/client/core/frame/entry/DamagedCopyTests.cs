/*
 * Starts the game from content that was damaged on purpose and checks that it copes or at least
 * names the culprit. Spoil changes files in a MemorySource before they are read. Damage to
 * replaceable files must let a new player get as far as the city, while damage to a file that
 * nothing can replace must be named in the first entry of ContentMistakes.
 */
using Tessary.Client.Game;
using Tessary.Client.Tests.Core.Accounts;

namespace Tessary.Client.Tests.Core.Frame.Entry;

public sealed class DamagedCopyTests
{
    /// <summary>Some of each kind that a start reads. Something else takes the place of each.</summary>
    private static readonly string[] Replaceable =
    [
        "animations/TutorialHint.xml", "included/ios/manifest.json", "localization/loca_manifest_v6.json", "scenes/CityLoading.xml",
        "scenes/Player_HUD.xml", "settings/configurationobjects/FontColors.xml", "settings/configurationobjects/seasons.xml",
        "settings/windows/trade/merchants.xml", "sounds/common/ui/click.ogg", "sounds/common/ui/common-ui-sounds.asset.json",
        "sprites/backgrounds/city_loading.webp", "sprites/city/buildings/sprites.json", "sprites/city/landscape/outline.png",
        "sprites/ui/icons/interface.json", "sprites/ui/logo.webp", "styles/hud.xml", "templates/city/views/Walker.xml",
        "templates/hud/Gauge.xml", "texts/de_DE/common.json",
    ];

    public enum Damage
    {
        Emptied,
        Halved,
        Flipped,
        Gone,
    }

    [Theory]
    [InlineData(Damage.Emptied)]
    [InlineData(Damage.Halved)]
    [InlineData(Damage.Flipped)]
    [InlineData(Damage.Gone)]
    public void A_new_player_reaches_the_city_and_the_first_damaged_file_is_known(Damage damage)
    {
        // All the listed files are damaged at once and before the client starts, so one run covers
        // every kind of replacement.
        using var player = Player.New(client => Array.ForEach(Replaceable, file => Spoil(client.Content, file, damage)));
        player.Click("buttonSelectHumans");
        player.Reach(GameStateId.City);

        // Reaching the city is not enough: the damage must also have been recorded.
        Assert.NotNull(player.Client.Stage.Get<ContentMistakes>().First);
    }

    [Theory]
    [InlineData("scenes/EntryPoint.xml", Damage.Halved)]
    [InlineData("scenes/MainScene.xml", Damage.Gone)]
    [InlineData("templates/widgets/ScreenMask.xml", Damage.Emptied)]
    public void What_nothing_can_replace_is_named(string file, Damage damage)
    {
        // The damage is laid over the shipped folder in memory, so no file on disk is touched.
        var content = new MemorySource(FolderSource.Shipped);
        Spoil(content, file, damage);
        using var host = new HeadlessHost(content);

        GameClient.Launch("http://127.0.0.1:9");
        host.RunFrames(10);

        // The message has to contain the bare name, for example "MainScene" for
        // scenes/MainScene.xml.
        Assert.Contains(Path.GetFileNameWithoutExtension(file), host.Stage.Get<ContentMistakes>().First);
    }

    private static void Spoil(MemorySource content, string file, Damage damage)
    {
        // A path that no longer exists throws here; otherwise a renamed file would go untested
        // without anyone noticing.
        var bytes = content.Read(file) ?? throw new FileNotFoundException(null, file);
        // For 7 bytes the middle is 3: Halved keeps bytes 0 to 2, and Flipped changes byte 3.
        // Flipped needs at least one byte, since an empty file has no index 0.
        var middle = bytes.Length / 2;
        switch (damage)
        {
            case Damage.Emptied:
                content.With(file, []);
                break;
            case Damage.Halved:
                content.With(file, bytes[..middle]);
                break;
            case Damage.Flipped:
                // XOR with 0xFF inverts all eight bits, so the byte is sure to differ while the
                // length stays the same.
                bytes[middle] ^= 0xFF;
                content.With(file, bytes);
                break;
            case Damage.Gone:
                content.Without(file);
                break;
        }
    }
}
