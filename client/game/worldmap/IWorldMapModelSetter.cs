namespace Tessary.Client.Game.WorldMap;

public interface IWorldMapModelSetter
{
    void Clear();
}
