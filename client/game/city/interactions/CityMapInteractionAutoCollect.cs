/*
 * `Enter` treats the given entity as the first one under the finger, and every panning step passes
 * the next one to `Hover`. Lifting the finger fires a change to the default mode, and the switch
 * calls `Exit`, which finishes the pickup and clears the selection.
 */
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Buildings.Production;
using Tessary.Client.Game.City.Modes;

namespace Tessary.Client.Game.City.Interactions;

/// <summary>
/// The mode for collecting several buildings with one drag. Collects every building that the finger passes over.
/// </summary>
public sealed class CityMapInteractionAutoCollect(CityProductionFinishPickupCommand finishPickup)
    : AbstractSelectEntityInteraction<ICityEntity?, ICityEntityConfig?>
{
    private ICityEntity? currentHoveredEntity;

    public override void Enter(ICityEntity? entity, ICityEntityConfig? config)
    {
        base.Enter(entity, config);
        // Keeps the map still during the drag. It also makes the controller split long movements
        // into short steps, so that buildings are not skipped.
        Camera.IsInputAllowed = false;
        SelectEntity(entity);
        Hover(entity);
    }

    public override void Exit()
    {
        base.Exit();
        currentHoveredEntity = null;
        Camera.IsInputAllowed = true;
        finishPickup.Execute();
        DeselectEntity();
    }

    public override bool PicksByPicture(ICityEntity? onCell) => true;

    public override void HandlePanning(ICityEntity? entity, Vector2 lastPosition, Vector2 position) => Hover(entity);

    public override void HandleInterrupted() => ChangeMode.Fire(CityActionState.DEFAULT);

    private void Hover(ICityEntity? entity)
    {
        if (entity is not null && entity != currentHoveredEntity)
            MapView.ExecuteSelectBehavior(entity);
        // Null is stored too, so a building runs its behaviour again if the finger leaves it for
        // empty ground and comes back, but not while the finger stays on it.
        currentHoveredEntity = entity;
    }
}
