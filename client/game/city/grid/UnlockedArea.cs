using Tessary.Api.Records;

namespace Tessary.Client.Game.City.Grid;

/// <summary>An area of land on which the player can build.</summary>
public class UnlockedArea(int x, int y, int width, int length) : GridArea(x, y, width, length)
{
    public UnlockedArea(CityMapUnlockedAreaVO vo) : this(vo.x, vo.y, vo.width, vo.length)
    {
    }
}
