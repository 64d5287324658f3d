/*
 * Adapts RewardTooltipConfigFactory to tile events by overriding the callbacks for resources and
 * weighted rewards; other rewards keep the inherited tooltips. Both overrides ask GetEventSubType
 * for the running event, look up its texts in TileEventToolConstants and store the result through
 * Explain. A missing event or text doesn't suppress the tooltip, which then appears without the
 * event's text.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Buildings.Evolving;
using Tessary.Client.Game.Buildings.Sets;
using Tessary.Client.Game.Events;
using Tessary.Client.Game.Events.Tiles;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Resources.Tooltips;
using Tessary.Client.Game.Social.Portraits;

namespace Tessary.Client.Game.Rewards.Tooltips;

/// <summary>
/// Adds no members; it is a separate type so that TileRewardTooltip can inject this factory instead
/// of the general one.
/// </summary>
public interface ITileEventRewardTooltipConfigFactory : IRewardTooltipConfigFactory;

/// <summary>
/// Creates tooltips for rewards that are hidden on the board of an event. Some tooltips tell how the player can get the reward.
/// </summary>
public sealed class TileEventRewardTooltipConfigFactory(
    ISetBuildingsDataProvider setBuildings, IPetBuildingsDataProvider petBuildings, IResourceConfigurationModel resourceConfigs,
    IPortraitAssetProvider portraits, IResourceModelDataProvider resources, ICurrencyEventDataProvider currencyEvents)
    : RewardTooltipConfigFactory(setBuildings, petBuildings, resourceConfigs, portraits), ITileEventRewardTooltipConfigFactory
{
    /// <summary>
    /// Unlike the inherited method, this stores a tooltip only for event tools and EVENT_PAYBACK.
    /// For other resources it returns early, which leaves the result null or, in a bundle, as an
    /// earlier resource set it.
    /// </summary>
    public override void ReceiveResource(Resource resource)
    {
        IReadOnlyDictionary<string, string> texts;
        if (resources.IsResourceInResourceSet(resource.Type, ResourceSetId.TILE_EVENT_TOOLS))
            texts = TileEventToolConstants.EventToToolTooltipNameMapping;
        else if (resource.Type == ResourceType.EVENT_PAYBACK)
            texts = TileEventToolConstants.EventToCurrencyTooltipNameMapping;
        else
            return;
        var text = GetEventSubType() is { } subType ? texts.GetValueOrDefault(subType) : null;
        Explain(
            new ResourceTooltipWithDescription.Parameter(resource, text ?? ""),
            DialogConstants.ResourceTooltipWithExtraDescription);
    }

    public override void ReceiveWeightedReward(IWeightedReward reward)
    {
        var texts = ("", "");
        // Without an active event the lookup is skipped, and only GetEventSubType reports an
        // error. A failed lookup sets both texts to null, which is why they get fallbacks below.
        if (GetEventSubType() is { } subType
            && !TileEventToolConstants.EventToWeightedRewardToTooltipNameMapping.TryGetValue(subType, out texts))
        {
            ErrorTracking.RecordException(
                "TileTooltipParamNotFound", $"Could not find Tile Tooltip Params for Event Subtype {subType}");
        }

        Explain(
            new SimpleWeightedRewardTooltipWithDescription.Parameter(reward.RewardChances, texts.Item1 ?? "", texts.Item2 ?? ""),
            DialogConstants.WeightedRewardTooltipWithExtraDescription);
    }

    /// <summary>
    /// Reports an error and returns null if no event is active, so callers needn't report that
    /// again.
    /// </summary>
    private string? GetEventSubType()
    {
        if (currencyEvents.GetActiveEvent() is { } active)
            return active.SubType;
        ErrorTracking.RecordException("CurrentEventNotFound", "Could not find currently running event.");
        return null;
    }
}
