/*
 * Makes one row for each bonus that the provider creates from the subject's current config, the
 * upgrade tab flag and the city entity with the subject's id. Rows are created lazily, anew on
 * each enumeration.
 */
using Tessary.Client.Game.City.Map;
using Tessary.Client.Game.City.Windows.Infos.Rows;
using Tessary.Client.Game.Model.Bonuses;

namespace Tessary.Client.Game.City.Windows.Infos.Factories;

public sealed class BuildingBonusesInfoFactory(IBonusProvider bonuses, ICityModelDataProvider city) : BuildingInfoFactory
{
    public override IEnumerable<IBuildingInfoRow> GetBuildingInfoRows(BuildingInfoSubject subject) =>
        bonuses.CreateBonuses(subject.Current, subject.IsOnUpgradeTab, city.GetEntityById(subject.EntityId))
            .Select(bonus => CreateRow<BuildingBonusRow>(subject, bonus));
}
