namespace Tessary.Client.Game.Fellowships.Perks;

public interface IPerksConfigModelDataProvider
{
    /// <summary>In the order of their cards.</summary>
    IReadOnlyList<IPerkConfig> GetPerks();
}
