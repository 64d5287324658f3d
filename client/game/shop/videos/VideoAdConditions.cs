using Tessary.Client.Game.City.Behaviors;
using Tessary.Client.Game.Research.Features;

namespace Tessary.Client.Game.Shop.Videos;

/// <summary>Defines when the window of the builders' hut offers video ads.</summary>
public sealed class VideoAdConditions : BuildingConditions
{
    protected override void AddConditions() =>
        BuiltWith("BuildersHut/can-see-video-ads", FeatureId.VIDEO_AD);
}
