namespace Tessary.Client.Game.Spire;

public interface ISpireCrystalSetModelSetter
{
    /// <summary>The first set of a spire stays. Of two crystals at one point the later counts.</summary>
    void AddSpireCrystalSet(string mapId, IEnumerable<ISpireCrystalConfig> crystals);
}
