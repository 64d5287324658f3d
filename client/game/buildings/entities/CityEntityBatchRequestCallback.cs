/*
 * Runs the base handling of a request's result, then releases the entities on both success and
 * failure. The result methods are sealed, so subclasses add their own steps in Release.
 */
using Tessary.Client.Core.Communication;
using Tessary.Client.Game.City;

namespace Tessary.Client.Game.Buildings.Entities;

/// <summary>Lets the player use the entities again after a request about them has succeeded or failed.</summary>
public class CityEntityBatchRequestCallback(
    ICityEntity[] cityEntities,
    CityEntityUpdatedSignal.Trigger? cityEntityTrigger,
    ICityEntitiesModelSetters cityEntitiesModelSetters,
    IRequestCallback? callback) : BaseRequestCallback(callback)
{
    public sealed override void OnSuccess()
    {
        base.OnSuccess();
        Release();
    }

    public sealed override void OnError(IError error)
    {
        base.OnError(error);
        Release();
    }

    protected virtual void Release()
    {
        foreach (var entity in cityEntities)
        {
            // Enabled before the signal fires, so that listeners see a usable entity. Without a
            // trigger, nothing is announced.
            cityEntitiesModelSetters.SetEntityInteractionDisabled(entity, false);
            cityEntityTrigger?.Fire(entity, true);
        }
    }
}
