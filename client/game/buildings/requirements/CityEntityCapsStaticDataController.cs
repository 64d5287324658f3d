using Tessary.Api.Records;
using Tessary.Client.Core.Content.StaticData;

namespace Tessary.Client.Game.Buildings.Requirements;

public sealed class CityEntityCapsStaticDataController(ICityEntityCapsModelSetters caps)
    : StaticDataController<CityEntityCapVO>(StaticDataConfiguration.CITY_ENTITY_CAPS)
{
    protected override void SetConfigModelInternal(List<CityEntityCapVO> rows) =>
        caps.SetCityEntityCaps(rows.FirstOrDefault()?.current_caps ?? []);
}
