/*
 * Makes one row for each bonus that the provider creates from the current config, the choice of
 * tab and the entity looked up by the subject's id.
 */
using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Buildings.Infos.Rows;
using Tessary.Client.Game.City.Map;

namespace Tessary.Client.Game.Buildings.Infos.Factories;

public sealed class BuildingBonusesInfoFactory(IBonusProvider bonuses, ICityModelDataProvider city) : BuildingInfoFactory
{
    public override IEnumerable<IBuildingInfoRow> GetBuildingInfoRows(BuildingInfoSubject subject) =>
        bonuses.CreateBonuses(subject.Current, subject.IsOnUpgradeTab, city.GetEntityById(subject.EntityId))
            .Select(bonus => CreateRow<BuildingBonusRow>(subject, bonus));
}
