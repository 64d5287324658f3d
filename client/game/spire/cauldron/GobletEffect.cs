/*
 * Carries one goblet effect, copied from the server's record, whose booster becomes Value and
 * potionEffectId becomes EffectId.
 */
using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Spire.Cauldron;

public sealed record GobletEffect(int Id, string EffectId, bool IsCritical, double Value, int Duration) : IGobletEffect
{
    public GobletEffect(GobletEffectVO vo) : this(vo.id, vo.potionEffectId, vo.critical, vo.booster, vo.duration)
    {
    }
}
