/*
 * Shared base for behaviours that upgrade a building by moving it: subclasses can test whether the
 * next level fits where the building stands, and can switch the city to the mode for placing it
 * elsewhere.
 */
using Tessary.Client.Game.City.Map;
using Tessary.Client.Game.City.Modes;

namespace Tessary.Client.Game.Buildings.Upgrading.Behaviours;

public abstract class AbstractMoveAndUpgradeButtonBehaviour : AbstractUpgradeButtonBehaviour
{
    [Inject] private readonly ICityModelDataProvider city = null!;
    [Inject] private readonly CityChangeModeSignal.Trigger changeMode = null!;

    public override bool GetEnabled() => true;

    protected bool FitsAtCurrentPosition() => city.IsUpgradeEntityPlaceable(CurrentCityEntity, NextLevelCityEntityConfig);

    protected void SwitchToUpgradeAndMoveMode() => TryToExecuteUpgrade(() =>
    {
        // Inside the action, so the windows stay open if the player declines the warning.
        CloseOpenDialogs();
        changeMode.Fire(CityActionState.UPGRADE_AND_MOVE, CurrentCityEntity, NextLevelCityEntityConfig);
    });
}
