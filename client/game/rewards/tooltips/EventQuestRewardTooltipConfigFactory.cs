using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Events;
using Tessary.Client.Game.Hud.Tooltips.Resources;
using Tessary.Client.Game.Model.Resources;
using Tessary.Client.Game.Social.Portraits;
using Tessary.Client.Game.Trade.Pets;
using Tessary.Client.Game.Trade.Sets;

namespace Tessary.Client.Game.Rewards.Tooltips;

/// <summary>Tells what the running event adds to a resource.</summary>
public sealed class EventQuestRewardTooltipConfigFactory(
    ISetBuildingsDataProvider setBuildings, IPetBuildingsDataProvider petBuildings, IResourceConfigurationModel resourceConfigs,
    IPortraitAssetProvider portraits, IEventQuestRewardDataProvider eventRewards)
    : RewardTooltipConfigFactory(setBuildings, petBuildings, resourceConfigs, portraits), IEventQuestRewardTooltipConfigFactory
{
    public override void ReceiveResource(Resource resource)
    {
        if (eventRewards.GetBonusResources(resource) is { Count: > 0 } bonus)
        {
            Explain(
                new QuestRewardBonusResourceTooltipParams(resource, bonus), DialogConstants.QuestRewardBonusResourceTooltip);
        }
        else
        {
            base.ReceiveResource(resource);
        }
    }
}
