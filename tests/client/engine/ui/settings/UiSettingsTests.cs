/*
 * Checks the settings through the client's own ISettings, mostly against the shipped records. The
 * first test walks enum values and resource names and expects an entry or icon for each, with no
 * problems logged along the way. The second swaps in a small mapping to pin down which top HUD is
 * chosen.
 */
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Events;
using Tessary.Client.Game.Hud;
using Tessary.Client.Game.Inventory;
using Tessary.Client.Game.Research.Features;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Services.Consent;

namespace Tessary.Client.Tests.Engine.Ui.Settings;

public sealed class UiSettingsTests
{
    [Fact]
    public void The_shipped_records_cover_every_key()
    {
        using var client = TestClient.Idle();
        var settings = client.Get<ISettings>();
        // Only the type is answered, as that is what the lookup of the setup is tested with.
        var building = Actor.Of<ICityEntity>().Answer("Type", CityEntityType.TOWN_HALL).As<ICityEntity>();
        var townHall = settings.GetResourceSetups()!.GetResourceSetupForBuilding(building)!;

        Assert.All(
            Enum.GetValues<Rarity>(), rarity => Assert.Equal($"{rarity}", settings.GetRarityDefinition(rarity)?.TranslationKey));
        Assert.All(
            Enum.GetValues<CurrencyEventType>(), type => Assert.NotNull(settings.GetCurrencyEventAnimationDurationData(type)));
        Assert.Equal(["crystal", "scrolls", "silk"], townHall.ResourceRows[0].ResourceGroups[1].Resources);
        Assert.All(
            townHall.ResourceRows.SelectMany(row => row.ResourceGroups).SelectMany(group => group.Resources),
            name => Assert.NotNull(client.Stage.Assets.Load<Sprite>($"ui/icons/ui_icon_res_{name}")));
        // An unknown name gives null instead of a default setup.
        Assert.Null(settings.GetResourceSetups()!.GetResourceSetup("orcs"));
        // The lookup respects case: "time" is a known key, while "Time" is not and gives an empty
        // text.
        Assert.Equal(["Time", ""], ((string[])["time", "Time"]).Select(settings.GetCustomResourcesNames()!.GetResorceName));
        Assert.NotEmpty(settings.GetConsentManagementConfig()!.GetRulesetId());
        // Checked last, so that problems logged by the lookups above count too.
        Assert.Empty(client.Problems);
    }

    /// <summary>
    /// With the feature unlocked both City items apply, and the one tied to a feature beats the
    /// general one although it is listed later. A state without an item gives null.
    /// </summary>
    [Theory]
    [InlineData(GameStateId.City, false, "Row")]
    [InlineData(GameStateId.City, true, "Card")]
    [InlineData(GameStateId.WorldMap, true, null)]
    public void The_top_hud_of_an_unlocked_feature_wins(GameStateId state, bool unlocked, string? expected)
    {
        using var client = TestClient.Idle();
        client.Content.With("settings/configurationobjects/TopHudMapping.xml", """
            <TopHudMapping>
              <TopHudMapping.topHudConfigs>
                <Item game-state-id="City" hud-template="Widgets/Row" feature-id="NONE" />
                <Item game-state-id="City" hud-template="Widgets/Card" feature-id="spire" />
              </TopHudMapping.topHudConfigs>
            </TopHudMapping>
            """);
        // The same answer holds for any feature asked about. Row still appears when it is false,
        // so the NONE item must not depend on an unlock.
        var features = Actor.Of<IFeatureModelDataProvider>().Answer("IsFeatureUnlocked", unlocked)
            .As<IFeatureModelDataProvider>();

        Assert.Equal(expected, client.Get<ISettings>().GetTopHudTemplate(state, features)?.Name);
    }
}
