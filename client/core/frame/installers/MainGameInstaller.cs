using Tessary.Client.Core.Accounts;
using Tessary.Client.Core.Accounts.Apple;
using Tessary.Client.Core.Accounts.Email;
using Tessary.Client.Core.Accounts.Facebook;
using Tessary.Client.Core.Accounts.Naming;
using Tessary.Client.Core.Accounts.RaceSelection;
using Tessary.Client.Core.Accounts.Social;
using Tessary.Client.Core.Accounts.Versions;
using Tessary.Client.Core.Communication;
using Tessary.Client.Core.Communication.Socket;
using Tessary.Client.Core.Content;
using Tessary.Client.Core.Content.DownloadScreen;
using Tessary.Client.Core.Content.Localization;
using Tessary.Client.Core.Content.Sprites;
using Tessary.Client.Core.Content.StaticData;
using Tessary.Client.Core.Content.StaticData.Components;
using Tessary.Client.Core.Frame.AdNetwork;
using Tessary.Client.Core.Frame.Attribution;
using Tessary.Client.Core.Frame.Consent;
using Tessary.Client.Core.Frame.Devices;
using Tessary.Client.Core.Frame.Experiments;
using Tessary.Client.Core.Frame.LoadingScreen;
using Tessary.Client.Core.Frame.Memory;
using Tessary.Client.Core.Frame.Network;
using Tessary.Client.Core.Frame.Privacy;
using Tessary.Client.Core.Frame.Push;
using Tessary.Client.Core.Frame.Rating;
using Tessary.Client.Core.Frame.RunningActivities;
using Tessary.Client.Core.Frame.Setup;
using Tessary.Client.Core.Frame.Startup;
using Tessary.Client.Core.Frame.Support;
using Tessary.Client.Core.Frame.Tracking.Funnel;
using Tessary.Client.Core.Frame.Tracking.Trackers;
using Tessary.Client.Core.Frame.Transparency;
using Tessary.Client.Core.Libraries.CrossPromotion;
using Tessary.Client.Engine.Device;
using Tessary.Client.Engine.Device.PostProcessing;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Errors;
using Tessary.Client.Game.City;
using Tessary.Client.Game.City.BuildMenu;
using Tessary.Client.Game.City.Expansions;
using Tessary.Client.Game.City.Loading;
using Tessary.Client.Game.City.Production;
using Tessary.Client.Game.City.Streets;
using Tessary.Client.Game.City.Views;
using Tessary.Client.Game.City.Views.Flat;
using Tessary.Client.Game.City.Views.Inhabitants;
using Tessary.Client.Game.City.Weather;
using Tessary.Client.Game.City.Windows;
using Tessary.Client.Game.Hud;
using Tessary.Client.Game.Hud.FlyingIcons;
using Tessary.Client.Game.Hud.Indicators;
using Tessary.Client.Game.Hud.Settings;
using Tessary.Client.Game.Hud.Sounds;
using Tessary.Client.Game.Model;
using Tessary.Client.Game.Model.Army;
using Tessary.Client.Game.Model.BasicValues;
using Tessary.Client.Game.Model.Culture;
using Tessary.Client.Game.Model.Effects;
using Tessary.Client.Game.Model.Features;
using Tessary.Client.Game.Model.Gift;
using Tessary.Client.Game.Model.Knowledge;
using Tessary.Client.Game.Model.Manipulations;
using Tessary.Client.Game.Model.Players;
using Tessary.Client.Game.Model.Production;
using Tessary.Client.Game.Model.Provisions;
using Tessary.Client.Game.Model.Relics;
using Tessary.Client.Game.Model.Resources;
using Tessary.Client.Game.Model.Spells;
using Tessary.Client.Game.Social.Portraits;

namespace Tessary.Client.Core.Frame.Installers;

/// <summary>Every feature of the client. The order is fixed, since a mapping may rely on those before it.</summary>
public sealed class MainGameInstaller : QuorInstaller
{
    // The numbers are places in the whole order; a feature joins at its own.
    protected override IEnumerable<QuorConfigurationMapping> SetupConfigurations() =>
    [
        new GlobalGameConfiguration(), // 1
        new ServerExceptionConfiguration(), // 2
        new FacebookConfiguration(), // 3
        new SingleSignOnConfiguration(), // 4
        new AppTrackingTransparencyConfiguration(), // 5
        new IdentifierForVendorsConfiguration(), // 6
        new SignInWithAppleConfiguration(), // 7
        new LoginConfiguration(), // 8
        new OperatingSystemDeprecationConfiguration(), // 9
        new SystemMemoryConfiguration(), // 10
        new LowMemoryConfiguration(), // 11
        new RaceSelectionConfiguration(), // 12
        new NetworkConfiguration(), // 13
        new AttributionConfiguration(), // 14
        new PlayerModelConfiguration(), // 15
        new LocalizationConfiguration(), // 16
        new DownloadConfiguration(), // 17
        new CommunicationConfiguration(), // 18
        new TrackingConfiguration(), // 19
        new SpriteResolversConfiguration(), // 21
        new MasterTrackingConfiguration(), // 22
        new SupportViewConfiguration(), // 24
        new WeatherConfiguration(), // 25
        new SettingsConfiguration(), // 26
        new BuildMenuConfiguration(), // 27
        new CityEntityDialogConfiguration(), // 27
        new PopupConfiguration(), // 28
        new DialogSystemConfiguration(), // 29
        new ExpansionConfiguration(), // 32
        new HudConfiguration(), // 33
        new PortraitConfiguration(), // 33
        new CityDisplayConfiguration(), // 34
        new PrivacyConfiguration(), // 35
        new DeviceConfiguration(), // 36
        new FeaturesConfiguration(), // 37
        new ResourceConfigurationMapping(), // 38
        new KnowledgePointConfiguration(), // 38
        new BasicValuesConfiguration(), // 39
        new SpellConfigurationMapping(), // 40
        new RelicConfigurationMapping(), // 41
        new CultureConfigurationMapping(), // 42
        new ProductionBoostConfigurationMapping(), // 43
        new StartupDataConfiguration(), // 44
        new EffectConfigurationMapping(), // 45
        new ProvisionResourceConfiguration(), // 46
        new CityConfiguration(), // 48
        new CityInteractionConfiguration(), // 48
        new CityViewConfiguration(), // 48
        new ArmyConfiguration(), // 48
        new CityQueriesConfiguration(), // 48
        new CityLoadingConfiguration(), // 49
        new StreetsConfiguration(), // 50
        new ProductionConfiguration(), // 52
        new StreetNPCConfiguration(), // 53
        new IndicatorsConfiguration(), // 58
        new AssetDownloadConfiguration(), // 62
        new AssetProviderConfiguration(), // 63
        new RunningActivitiesConfigurationMapping(), // 66
        new ABTestConfiguration(), // 67
        new LifeCycleConfiguration(), // 80
        new StaticDataConfiguration(), // 82
        new StaticDataModelConfiguration(), // 83
        new StaticDataHandlerConfiguration(), // 84
        new StartupSetupConfigurationMapping(), // 86
        new NotificationsConfigurationMapping(), // 87
        new PlayernameConfiguration(), // 88
        new DirectPlayAccountConfiguration(), // 89
        new SocketConnectionConfiguration(), // 97
        new RatingConfiguration(), // 98
        new GiftConfiguration(), // 104
        new ValueManipulationConfiguration(), // 118
        new SoundsConfiguration(), // 132
        new FlyingBlimpConfiguration(), // 133
        new PostProcessorConfiguration(), // 134
        new EffectConfigTooltipConfiguration(), // 137
        new LoadingScreenConfiguration(), // 138
        new AdNetworkContributionConfiguration(), // 141
        new ConsentManagementConfiguration(), // 147
        new CrossPromotionConfiguration(), // 149
    ];
}
