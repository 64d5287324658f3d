/*
 * Plays from the start to the city and checks where tables and texts come from: the cache on a
 * second start, and the German files after a change of market. Both tests drive a Player and wait
 * for states, since loading runs over many frames.
 */
using Tessary.Client.Core.Accounts;
using Tessary.Client.Core.Content.Localization;
using Tessary.Client.Core.Frame.LoadingScreen;
using Tessary.Client.Game.Resources;
using Tessary.Client.Tests.Core.Accounts;

namespace Tessary.Client.Tests.Core.Content;

public sealed class ContentJourneyTests
{
    [Fact]
    public void The_second_start_takes_its_tables_from_the_cache()
    {
        using var player = Player.Guest();
        var client = player.Client;
        // Lets the background worker finish what is queued before the restart, so the second start
        // does not race against it.
        client.Get<IBackgroundThreadQueueService>().Drain(client.Host);

        client.Restart();
        player.Reach(GameStateId.City);

        Assert.True(client.Get<ILoadingHintsModelDataProvider>().AreHintsLoaded());
        // The count spans both starts: one request each means that the second start asked for
        // none.
        Assert.All(["city.Buildings_", "Goods_", "LoadingScreenTexts_"], table => Assert.Equal(1, player.Faults.Seen(table)));
        Assert.Empty(client.Problems);
    }

    [Fact]
    public void The_German_market_speaks_German_on_its_screens_and_in_its_tables()
    {
        using var player = Player.New();
        var client = player.Client;
        var localizations = client.Get<ILocalizationAssetDataProvider>();
        // Labels without a key are left out. The list keeps the label objects, so the same ones
        // are read again after the switch.
        var labels = client.Stage.Scenes.FindAll<Text>().Where(label => !string.IsNullOrEmpty(label.Key)).ToList();
        var english = labels.ConvertAll(label => label.Text);

        client.Get<SelectedMarketCommand>().Execute(Market.DE_MARKET);
        player.Until(() => localizations.GetAvailableLocalization(Locale.de_DE) is { IsFromStreamingAssets: false });

        Assert.NotEqual(english, labels.ConvertAll(label => label.Text));
        player.Photograph("german-peoples");

        player.Click("buttonSelectHumans");
        player.Reach(GameStateId.City);

        Assert.Equal("Marmor", client.Get<IResourceModelDataProvider>().GetResourceNameForResourceType(ResourceType.MARBLE));
        Assert.Empty(client.Problems);
    }
}
