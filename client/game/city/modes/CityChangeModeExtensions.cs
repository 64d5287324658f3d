/*
 * Adds shorter ways to request a city mode, which call the signal's full version with null for the
 * entity, the configuration or both, so that callers need not pass the unused values.
 */
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;

namespace Tessary.Client.Game.City.Modes;

public static class CityChangeModeExtensions
{
    extension(CityChangeModeSignal.Trigger trigger)
    {
        public void Fire(CityActionState<ICityEntity?, ICityEntityConfig?> mode) => trigger.Fire(mode, null, null);

        public void Fire(CityActionState<ICityEntity?, ICityEntityConfig?> mode, ICityEntity entity) =>
            trigger.Fire(mode, entity, null);

        public void Fire(CityActionState<ICityEntity?, ICityEntityConfig?> mode, ICityEntityConfig config) =>
            trigger.Fire(mode, null, config);
    }
}
