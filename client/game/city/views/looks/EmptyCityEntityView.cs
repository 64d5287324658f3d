using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Views.Flat;

namespace Tessary.Client.Game.City.Views.Looks;

/// <summary>
/// Replaces the view of an entity whose pictures are missing. Shows the entity's footprint, but only in development builds.
/// </summary>
public sealed class EmptyCityEntityView : Component
{
    [Wired] private readonly GridOverlay planeRenderer = null!;

    public void SetUp(ICityEntity entity)
    {
        planeRenderer.CoverFootprint(entity);
        planeRenderer.Enabled = BuildDefines.IsDevelopment;
    }
}
