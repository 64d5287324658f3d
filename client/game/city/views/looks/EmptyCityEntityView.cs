using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Views.Flat;

namespace Tessary.Client.Game.City.Views.Looks;

/// <summary>Stands for an entity whose look is missing. Only developers see its footprint.</summary>
public sealed class EmptyCityEntityView : Component
{
    [Wired] private readonly GridOverlay planeRenderer = null!;

    public void SetUp(ICityEntity entity)
    {
        planeRenderer.CoverFootprint(entity);
        planeRenderer.Enabled = BuildDefines.IsDevelopment;
    }
}
