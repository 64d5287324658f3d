using Tessary.Client.Game.Hud.FlyingIcons;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.Quests.Window;

/// <summary>
/// When the player collects a quest that rewards the event currency, lets an icon fly to the currency's counter.
/// <see cref="SetResourceType"/> sets the currency.
/// </summary>
public sealed class ResourceRewardFeedbackModule : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly Template flyingBlimp = null!;
    [Wired] private readonly Node flyingBlimpStart = null!;

    [Inject] private readonly IResourceSpriteResolver sprites = null!;
    [Inject] private readonly UIFlyingBlimpCommand fly = null!;

    private ResourceType? currentResourceType;

    public void SetResourceType(ResourceType type) => currentResourceType = type;

    [Inject]
    private void Listen(QuestCollectedSignal collected) => Subscribe(collected, quest =>
    {
        if (currentResourceType is not null
            && RewardHelper.GetRewardResource(quest.GetRewards(), currentResourceType) is { } resource)
        {
            PlayFeedback(resource);
        }
    });

    private void PlayFeedback(Resource resource) => fly.Execute(new UIFlyingBlimpParameter(flyingBlimp, flyingBlimpStart)
    {
        Target = FlyingBlimpTargetEnum.EventCurrency,
        IconSprite = sprites.GetSpriteForResource(resource.Type),
    });
}
