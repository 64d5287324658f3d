using Tessary.Api.Records;
using Tessary.Client.Core.Content.StaticData;

namespace Tessary.Client.Game.City.BuildMenu;

public sealed class PremiumBuildingHintHumansConfigController([Inject("human")] IPremiumBuildingHintConfigModelSetter hints)
    : StaticDataController<PremiumBuildingHintVO>(StaticDataConfiguration.PREMIUM_BUILDING_HINTS_HUMANS)
{
    protected override void SetConfigModelInternal(List<PremiumBuildingHintVO> records) => hints.SetPremiumBuildingHints(records);
}

public sealed class PremiumBuildingHintElvesConfigController([Inject("elf")] IPremiumBuildingHintConfigModelSetter hints)
    : StaticDataController<PremiumBuildingHintVO>(StaticDataConfiguration.PREMIUM_BUILDING_HINTS_ELVES)
{
    protected override void SetConfigModelInternal(List<PremiumBuildingHintVO> records) => hints.SetPremiumBuildingHints(records);
}
