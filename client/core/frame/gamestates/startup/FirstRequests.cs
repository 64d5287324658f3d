using Tessary.Client.Core.Api.Services;
using Tessary.Client.Core.Communication;
using Tessary.Client.Core.Frame.Consent;
using Tessary.Client.Game.Inventory;
using Tessary.Client.Game.Inventory.Crafting;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Shop.Videos;
using Tessary.Client.Game.Tutorial;

namespace Tessary.Client.Core.Frame.GameStates.Startup;

/// <summary>What a session asks for and starts as soon as its start-up data is in the models.</summary>
public sealed class FirstRequests(
    IQuorMessenger messageBus,
    LoadInventoryCommand loadInventory,
    GetCraftingDataCommand getCraftingData,
    RequestEpisodicRewardsCommand requestEpisodicRewards,
    IVideoAdDataProvider videoAds,
    IConsentManagementDataProvider consent,
    InitializeConsentManagementCommand initializeConsent,
    VideoAdInitializeAdNetworkCommand initializeAdNetwork,
    ITutorialModelSetter tutorial)
{
    public void Send()
    {
        messageBus.SendBackendMessage(new RequestCityResourcesServiceGetResources());
        loadInventory.Execute();
        getCraftingData.Execute();
        requestEpisodicRewards.Execute();
        if (videoAds.ShouldShowVideoAdFeature())
            StartVideoAds();
        tutorial.CacheStateAtSessionStart();
    }

    private void StartVideoAds()
    {
        if (consent.IsConsentManagementFeatureFlagActive())
        {
            TagLog.Log<Tags.ConsentManagement>("Initializing consent management after startup");
            initializeConsent.Execute();
        }
        else
        {
            initializeAdNetwork.Execute();
        }
    }
}
