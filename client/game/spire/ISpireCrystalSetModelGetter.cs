namespace Tessary.Client.Game.Spire;

public interface ISpireCrystalSetModelGetter
{
    /// <summary>By level, then by point.</summary>
    IReadOnlyList<ISpireCrystalConfig> GetOrderedCrystals(string mapId);

    /// <summary>None, after a report, where there is no crystal.</summary>
    ISpireCrystalConfig? GetCrystal(string mapId, int level, int pointId);
}
