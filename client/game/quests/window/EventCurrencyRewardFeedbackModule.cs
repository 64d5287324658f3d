using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Game.Quests.Window;

/// <summary>
/// Shows how much of the event's currency the player has. When a quest gives more of it, an icon flies to the number.
/// </summary>
public sealed class EventCurrencyRewardFeedbackModule : Component
{
    [Wired] private readonly ResourceRewardFeedbackModule resourceRewardFeedbackModule = null!;
    [Wired] private readonly ResourceInfoView resourceInfoView = null!;

    protected override void OnStart()
    {
        resourceInfoView.SetResourceType(ResourceType.EVENT_CURRENCY);
        resourceRewardFeedbackModule.SetResourceType(ResourceType.EVENT_CURRENCY);
    }
}
