namespace Tessary.Client.Game.Spire;

/// <summary>The crystals of the running spire; none without one.</summary>
public interface ISpireCrystalModelDataProvider
{
    int[] GetOrbsDeltas();

    IReadOnlyList<ISpireCrystalConfig> GetOrderedCrystals();

    ISpireCrystalConfig? GetCrystal(int index);

    ISpireCrystalConfig? GetCrystal(int level, int pointId);

    /// <summary>What the last one needs.</summary>
    int GetMaxOrbs();

    ISpireCrystalConfig? GetLastCrystal();
}
