/*
 * Checks feature flags, unlocked features and player settings directly on the client's models.
 * Data is put in through the manipulator and setter interfaces or a published server response, and
 * read back through the data providers. Logging out and restarting separate what lasts for a
 * session from what is kept on the device.
 */
using Tessary.Api.Records;
using Tessary.Api.Services;
using Tessary.Client.Core.Libraries.Messaging;
using Tessary.Client.Game.Hud.Settings;
using Tessary.Client.Game.Research.Features;

namespace Tessary.Client.Tests.Game;

public sealed class FeaturesAndSettingsTests : ModelTest
{
    private IFeatureModelDataProvider Features => Client.Get<IFeatureModelDataProvider>();

    private ISettingsModelDataProvider Settings => Client.Get<ISettingsModelDataProvider>();

    [Fact]
    public void Only_status_one_enables_a_flag()
    {
        // A missing name maps to a flag that counts as enabled even before flags are loaded.
        Assert.True(Features.IsFeatureFlagEnabled(FeatureFlag.GetFeatureFlagForString(null)));

        // Status 2 must not enable its flag. The empty third record must not disturb NO_FLAG,
        // which stays enabled.
        Client.Get<IFeaturesManipulator>().SetFeatureFlags(
            [new() { feature = "mobile_weather", status = 1 }, new() { feature = "mobile_sort_by_date", status = 2 }, new()]);

        Assert.Equal(
            [true, false, true],
            new[] { FeatureFlag.MOBILE_WEATHER, FeatureFlag.SORT_BY_DATE, FeatureFlag.NO_FLAG }
                .Select(Features.IsFeatureFlagEnabled));
        LogOut();
        // One assertion covers both: it fails if flags still count as loaded or if the weather
        // flag is still on.
        Assert.False(Features.AreFeatureFlagsLoaded() || Features.IsFeatureFlagEnabled(FeatureFlag.MOBILE_WEATHER));
    }

    [Fact]
    public void The_server_replaces_the_unlocked_features()
    {
        var updates = 0;
        // Set before the listener is attached, so the single update counted below is that of the
        // server's answer. SPIRE is missing from that answer and must be gone afterwards.
        Client.Get<IFeaturesManipulator>().SetFeature(FeatureId.SPIRE);
        Client.Get<FeaturesUpdatedSignal>().Listen(() => updates++);

        Client.Get<MessageBroker>().Pub(new ResponseFeaturesServiceGetFeatures { ResponseData = new() { unlocked = ["guild"] } });

        Assert.Equal([FeatureId.FELLOWSHIP], FeatureId.GetAllFeatures().Where(Features.IsFeatureUnlocked));
        Assert.Equal(1, updates);
    }

    [Fact]
    public void A_technology_may_unlock_several_features()
    {
        Client.Get<IFeaturesManipulator>().SetFeaturesUnlockedByTech(
        [
            new() { featureId = "spire", techId = "early" },
            new() { featureId = "crafting", techId = "late" },
            new() { featureId = "spire", techId = "late" },
        ]);

        // A feature belongs to the last technology named for it, so the spire moves from "early"
        // to "late" and "early" unlocks nothing.
        Assert.Equal([FeatureId.SPIRE, FeatureId.CRAFTING], Features.GetFeaturesUnlockedByTech("late"));
        Assert.False(Features.IsTechIdUnlockingAFeature("early"));
    }

    [Fact]
    public void Device_settings_outlive_the_program_and_shared_ones_end_with_the_session()
    {
        List<bool> heard = [];
        Client.Get<SettingsShowPremiumConfirmationSettingChangedSignal>().Listen(heard.Add);
        Client.Get<PlayMusicSettingChangedSignal>().Listen(heard.Add);
        var setters = (ISettingsModelSetters)Settings;

        setters.SetShowDiamondConfirmation(true);
        setters.SetSharedSettings(new SettingsVO());
        setters.SetShouldPlayMusic(false);
        setters.SetShouldEnableAutomaticUnifyWorkshopProduction(true);
        // Setting the confirmation to true raises no signal, as it was true already. The two
        // entries come from the shared settings, which turn it off, and from the music.
        Assert.Equal([false, false], heard);
        Assert.False(Settings.ShouldShowDiamondConfirmation());

        LogOut();
        // Logging out brings the shared setting back to its default, true.
        Assert.True(Settings.ShouldShowDiamondConfirmation());
        Client.Restart();
        Assert.Equal(
            (false, true, true), (Settings.ShouldPlayMusic(), Settings.ShouldPlaySfx(), Settings.ShouldShowGraphicsFx()));
        // Survives the restart like the music setting, and without switching on its manufactory
        // counterpart.
        Assert.True(Settings.ShouldEnableAutomaticUnifyWorkshopProduction());
        Assert.False(Settings.ShouldEnableAutomaticUnifyManufactoryProduction());
    }
}
