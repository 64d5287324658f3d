/*
 * Presents an effect's metadata record as IEffectMetaData, replacing a missing format or
 * calculator with an empty string, while icon and name may be null.
 */
using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Buildings.Effects;

public sealed class EffectMetaData(EffectConfigMetadataVO vo) : IEffectMetaData
{
    public string? IconId => vo.iconId;
    public string? Name => vo.name;
    public string Format => vo.format ?? "";
    public string Calculator => vo.calculator ?? "";
    public bool IsBoosted => vo.boosted;
}
