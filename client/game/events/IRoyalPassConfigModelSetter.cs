using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Events;

public interface IRoyalPassConfigModelSetter
{
    void SetRoyalPassPrize(RoyalPassPrizesComponentVO vo);
}
