/*
 * Extends the general reward tooltips with the bonus resources that quests can give during events.
 * Only the handling of resource rewards is overridden; other kinds of reward keep the base class's
 * tooltips.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Buildings.Evolving;
using Tessary.Client.Game.Buildings.Sets;
using Tessary.Client.Game.Events;
using Tessary.Client.Game.Quests;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Social.Portraits;

namespace Tessary.Client.Game.Rewards.Tooltips;

/// <summary>
/// Adds no members, but gives injection a distinct type for requesting this factory.
/// </summary>
public interface IEventQuestRewardTooltipConfigFactory : IRewardTooltipConfigFactory;

/// <summary>Creates tooltips for rewards of quests, including the extra event currency from an active effect.</summary>
public sealed class EventQuestRewardTooltipConfigFactory(
    ISetBuildingsDataProvider setBuildings, IPetBuildingsDataProvider petBuildings, IResourceConfigurationModel resourceConfigs,
    IPortraitAssetProvider portraits, IEventQuestRewardDataProvider eventRewards)
    : RewardTooltipConfigFactory(setBuildings, petBuildings, resourceConfigs, portraits), IEventQuestRewardTooltipConfigFactory
{
    public override void ReceiveResource(Resource resource)
    {
        // Both null and an empty collection fail this pattern and lead to the normal resource
        // tooltip. With one or more bonus entries, the special tooltip replaces the normal one.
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
