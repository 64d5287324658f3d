/*
 * Tells the rest of the game when the city is hidden and when it is shown again. It keeps the base
 * class's gesture handling, which only records positions, so touching the map has no effect here.
 */
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;

namespace Tessary.Client.Game.City.Interactions;

/// <summary>The mode while another screen covers the city.</summary>
public sealed class CityMapHiddenInteraction(CityHiddenSignal.Trigger hidden, CityShowedSignal.Trigger showed)
    : AbstractCityMapInteraction<ICityEntity?, ICityEntityConfig?>
{
    public override void Enter(ICityEntity? entity, ICityEntityConfig? config)
    {
        base.Enter(entity, config);
        hidden.Fire();
    }

    public override void Exit()
    {
        base.Exit();
        showed.Fire();
    }
}
