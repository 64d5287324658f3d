using Tessary.Api.Records;
using Tessary.Client.Core.Content.StaticData;

namespace Tessary.Client.Game.Buildings.Configs;

public sealed class CityEntityConfigStaticDataController(ICityEntityConfigsModelSetters configs)
    : StaticDataController<CityEntityVO>(StaticDataConfiguration.CITY_ENTITY_CONFIGS)
{
    protected override void SetConfigModelInternal(List<CityEntityVO> rows) => configs.SetCityEntityConfigs(rows);

    protected override void PatchManifestDiffInternal(List<CityEntityVO> voList, List<CityEntityVO> diff) =>
        ApplyDiffAndIfNewAdd(voList, diff, row => row.id);
}
