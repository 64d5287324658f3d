using Tessary.Client.Core.Api.Records;
using Tessary.Client.Core.Content.StaticData;

namespace Tessary.Client.Game.Fellowships.Perks;

public sealed class FellowshipPerksStaticDataController(IPerksConfigModelSetter model)
    : StaticDataController<PerkConfigVO>(StaticDataConfiguration.FELLOWSHIP_PERKS_CONFIGURATION)
{
    protected override void SetConfigModelInternal(List<PerkConfigVO> rows) => model.SetPerks(rows.Select(row => new PerkConfig(row)));

    protected override void PatchManifestDiffInternal(List<PerkConfigVO> voList, List<PerkConfigVO> diff) =>
        ApplyDiffAndIfNewAdd(voList, diff, row => row.id);
}
