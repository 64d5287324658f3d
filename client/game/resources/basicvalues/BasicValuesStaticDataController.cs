/*
 * Feeds the BASIC_VALUES rows to the model in list order; a repeated id makes the setter throw,
 * which leaves the remaining rows unadded.
 */
using Tessary.Client.Core.Api.Records;
using Tessary.Client.Core.Content.StaticData;

namespace Tessary.Client.Game.Resources.BasicValues;

public sealed class BasicValuesStaticDataController(IBasicValuesModelSetter values)
    : StaticDataController<BasicValuesVO>(StaticDataConfiguration.BASIC_VALUES)
{
    protected override void SetConfigModelInternal(List<BasicValuesVO> rows) => rows.ForEach(values.AddBasicValue);
}
