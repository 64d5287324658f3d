namespace Tessary.Client.Game.Fellowships.Perks;

public interface IGuildProgressionModelDataProvider
{
    /// <summary>None before the first answer.</summary>
    IGuildProgression? GetGuildProgress();

    /// <summary>None for a perk that no fellowship can have yet.</summary>
    IPerk? GetPerk(IPerkConfig config);

    bool HasEnoughXPToUpgradePerk(IPerk perk);
}
