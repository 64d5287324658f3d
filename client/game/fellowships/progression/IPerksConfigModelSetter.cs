namespace Tessary.Client.Game.Fellowships.Progression;

public interface IPerksConfigModelSetter
{
    void SetPerks(IEnumerable<IPerkConfig> perks);
}
