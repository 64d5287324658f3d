namespace Tessary.Client.Game.Fellowships.Perks;

public interface IPerksConfigModelSetter
{
    void SetPerks(IEnumerable<IPerkConfig> perks);
}
