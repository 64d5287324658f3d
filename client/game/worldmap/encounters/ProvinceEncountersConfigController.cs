/*
 * Passes the static data rows for normal province encounters on to the encounters model when the
 * base class calls SetConfigModelInternal.
 */
using Tessary.Client.Core.Api.Records;
using Tessary.Client.Core.Content.StaticData;

namespace Tessary.Client.Game.WorldMap.Encounters;

public sealed class ProvinceEncountersConfigController(IEncountersModelManipulator encounters)
    : StaticDataController<EncounterConfigVO>(StaticDataConfiguration.PROVINCE_NORMAL_ENCOUNTERS)
{
    protected override void SetConfigModelInternal(List<EncounterConfigVO> rows) => encounters.AddEncountersConfigs(rows);
}
