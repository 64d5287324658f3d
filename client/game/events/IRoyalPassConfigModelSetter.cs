/*
 * Accepts the royal pass prizes as an API record.
 */
using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Events;

[Unbuilt]
public interface IRoyalPassConfigModelSetter
{
    void SetRoyalPassPrize(RoyalPassPrizesComponentVO vo);
}
