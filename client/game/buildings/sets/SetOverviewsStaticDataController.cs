/*
 * Converts the SET_OVERVIEWS rows to SetOverview records, whose constructors also strip the
 * chapter placeholder from building names, and passes them to the model setter.
 */
using Tessary.Client.Core.Api.Records;
using Tessary.Client.Core.Content.StaticData;

namespace Tessary.Client.Game.Buildings.Sets;

public sealed class SetOverviewsStaticDataController(ISetOverviewsModelSetter overviews)
    : StaticDataController<SetOverviewVO>(StaticDataConfiguration.SET_OVERVIEWS)
{
    protected override void SetConfigModelInternal(List<SetOverviewVO> rows) =>
        overviews.SetBuildingSets(rows.ConvertAll(row => new SetOverview(row)));
}
