/*
 * Builds the list of things that a technology gives. An injected `IBasicRewardInfoFactory`
 * describes the unlocked feature and the rewards, which are then wrapped as `ResearchRewardInfo`,
 * while the focus marker is put together here. The marker's icon comes from
 * `LoadFocusMarkerSprite`, which tries several sources in turn and ends with a fallback sprite.
 */
using Tessary.Client.Core.Content.Assets;
using Tessary.Client.Core.Content.Sprites;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Research;
using Tessary.Client.Game.Research.Features;
using Tessary.Client.Game.Research.Tree;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Rewards.Infos;

public interface IResearchRewardInfoFactory
{
    /// <summary>Lists what the player gets from the technology.</summary>
    IReadOnlyList<IResearchRewardInfo> ConvertToResearchRewardInfos(
        IReadOnlyList<IReward> rewards, ITechTreeTechnology technology);

    /// <summary>A focus marker is a small picture that shows what a technology is good for.</summary>
    IResearchRewardInfo? CreateFocusMarkerInfo(string? focusMarker);
}

public sealed class ResearchRewardInfoFactory(
    IBasicRewardInfoFactory rewardInfos, IFocusMarkerTooltipsDataProvider focusMarkers, IAllAssetsProvider assets,
    IBaseSpriteResolver sprites, IFeatureModelDataProvider features, ITechTreeSpriteResolver techTreeSprites,
    ITechTreeModelDataProvider techTree, IResourceSpriteResolver resourceSprites) : IResearchRewardInfoFactory
{
    private const string FocusmarkerPrefix = "focusmarker_", FocusmarkerBundle = "focus_marker";

    public IReadOnlyList<IResearchRewardInfo> ConvertToResearchRewardInfos(
        IReadOnlyList<IReward> rewards, ITechTreeTechnology technology)
    {
        List<IResearchRewardInfo> infos = [];
        // The unlocked feature is not among the given rewards, so a reward is made up for it that
        // the factory can describe. If the factory shows nothing for it, no entry is added.
        if (features.IsTechIdUnlockingAFeature(technology.Id)
            && rewardInfos.ConvertToRewardInfo(new UnlockFeatureWithTechnologyReward(technology)) is { } feature)
        {
            infos.Add(new ResearchRewardInfo(feature));
        }

        if (CreateFocusMarkerInfo(technology.TechTreeTechnologyConfig.FocusMarker) is { } marker)
            infos.Add(marker);
        // Portrait unlocks are obscured before the conversion, so their descriptions are built
        // from the obscured rewards. The number of infos can differ from the number of rewards, as
        // one reward may yield several or none.
        var shown = RewardHelper.ObscureRewardsByType(rewards, typeof(UnlockPortraitReward));
        infos.AddRange(rewardInfos.ConvertToRewardInfos(shown).Select(info => new ResearchRewardInfo(info)));
        return infos;
    }

    /// <summary>
    /// A null or empty id gives null, which the list above skips. A marker without a tooltip still
    /// gets an info, just with no tooltip config.
    /// </summary>
    public IResearchRewardInfo? CreateFocusMarkerInfo(string? focusMarker) => string.IsNullOrEmpty(focusMarker)
        ? null
        : new ResearchFocusMarkerInfo(new BasicRewardInfo
        {
            RewardTooltipConfig = focusMarkers.GetFocusMarkerTooltip(focusMarker) is { } tooltip
                ? new TooltipConfig<IFocusMarkerTooltip>(tooltip, DialogConstants.FocusMarkerTooltip)
                : null,
            Icon = LoadFocusMarkerSprite(focusMarker),
            IconType = RewardViewIconType.Standard,
        });

    private Sprite? LoadFocusMarkerSprite(string id)
    {
        // The bundle is asked for the full id, the later lookups for the rest: `focusmarker_gold`
        // would be searched as a sprite under that name, then as a resource or technology called
        // `gold`.
        var subject = id.Replace(FocusmarkerPrefix, "");
        if (assets.GetSpriteIfAvailable(id, FocusmarkerBundle) is { } sprite)
            return sprite;
        // Resources are tried before technologies, so a resource wins if both have this name.
        if (ResourceType.GetExistingResourceType(subject) is { } resource)
            return resourceSprites.GetSpriteForResource(resource);
        if (techTree.GetTechnologyWithId(subject) is { } technology)
            return techTreeSprites.GetTechnologyIcon(technology);
        // Reached only when all three lookups fail. The problem is recorded without throwing, so
        // the rest of the technology's list can still be built.
        ErrorTracking.RecordException("NoFocusMarkerIcon", $"There is no icon provided for {id}");
        return sprites.GetFallbackSprite();
    }
}
