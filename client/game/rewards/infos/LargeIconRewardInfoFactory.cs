/*
 * Describes resources and fellowship experience with pictures from the bundle of large resource
 * icons, and leaves the other kinds to `BasicRewardInfoFactory`. `GetResourceInfo` combines the
 * results of `GetLargeSprite` and `GetName`, which both treat some resource sets specially. Where
 * the bundle has no picture, a normal-sized one takes its place.
 */
using Tessary.Client.Core.Frame.Tracking.Events;
using Tessary.Client.Game.Events;
using Tessary.Client.Game.Inventory.Spells;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Rewards.Infos;

/// <summary>Describes rewards for windows that show large pictures of them.</summary>
public interface ILargeIconRewardInfoFactory : IBasicRewardInfoFactory;

public class LargeIconRewardInfoFactory(
    RewardSources sources, ISpellsModelDataProvider spells, ICurrencyEventDataProvider currencyEvents)
    : BasicRewardInfoFactory(sources), ILargeIconRewardInfoFactory
{
    private const string LARGE_RESOURCE_ICON_ASSETBUNDLE = "large_resource_icons";

    public override void ReceiveFellowshipXpReward(int amount) => Add(FellowshipXp(
        Pictures.Assets.GetSpriteIfAvailable("ui_icon_res_fellowship_experience", LARGE_RESOURCE_ICON_ASSETBUNDLE)
            ?? Pictures.Base.GetUiIcon("ui_icon_fellowship_experience"),
        amount) with
    { RewardTooltipConfig = null });

    protected override BasicRewardInfo GetResourceInfo(Resource resource) => new()
    {
        Icon = GetLargeSprite(resource.Type),
        LowerText = GetName(resource.Type),
        UpperText = resource.AsTimesFormattedAmount(),
        Amount = resource.Value,
    };

    private string GetName(ResourceType type)
    {
        // Currencies and tools of events are named by the event data; if it has no name for them,
        // the text stays empty instead of null.
        var isOfEvent = Resources.IsResourceInResourceSet(type, ResourceSetId.EVENT_CURRENCY)
            || Resources.IsResourceInResourceSet(type, ResourceSetId.TILE_EVENT_TOOLS);
        return isOfEvent ? currencyEvents.GetEventCurrencyName(type) ?? "" : Resources.GetResourceNameForResourceType(type);
    }

    private Sprite? GetLargeSprite(ResourceType type)
    {
        // The name of a spell resource serves as the spell's id. If no spell has that id, the
        // search goes on in the bundle like for other resources.
        if (Resources.IsResourceInResourceSet(type, ResourceSetId.SPELLS) && spells.GetSpellById(type.GetName()) is { } spell)
            return Pictures.Spells.GetSpriteForSpell(spell);
        var name = Pictures.Resources.GetSpriteNameForResource(type, null);
        if (Pictures.Assets.GetSpriteIfAvailable(
                name, LARGE_RESOURCE_ICON_ASSETBUNDLE, currencyEvents.GetActiveEvent()?.SubType ?? "") is { } large)
        {
            return large;
        }

        // Reports the sprite name that was looked up, then still returns the normal sprite, so a
        // missing large picture does not stop the reward from being shown.
        EventTracking.LogCustomEvent(new LargeResourceIconMissingEvent(name));
        return Pictures.Resources.GetSpriteForResource(type);
    }
}
