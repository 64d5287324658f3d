/*
 * Turns the static data rows for portraits into PortraitConfig objects and hands them to the
 * portrait model.
 */
using Tessary.Client.Core.Api.Records;
using Tessary.Client.Core.Content.StaticData;

namespace Tessary.Client.Game.Social.Portraits;

public sealed class PortraitStaticDataController(IPortraitModelSetter portraits)
    : StaticDataController<AvatarVO>(StaticDataConfiguration.PORTRAIT_CONFIGS)
{
    /// <summary>
    /// Select is lazy, so the rows are converted while SetPortraits enumerates the sequence, not
    /// before the call.
    /// </summary>
    protected override void SetConfigModelInternal(List<AvatarVO> rows) =>
        portraits.SetPortraits(rows.Select(row => new PortraitConfig(row)));
}
