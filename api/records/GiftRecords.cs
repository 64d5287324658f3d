/*
 * Holds the rewards of a daily gift, whether they were collected, and a remaining time.
 */
#nullable disable

namespace Tessary.Api.Records;

public sealed class DailyGiftVO : AbstractVO
{
    public bool collected;
    public List<RewardVO> rewards;
    public int remainingTime;
}
