namespace Tessary.Client.Game.Fellowships.Perks;

public interface IGuildProgressionModelDataProvider
{
    /// <summary>Null until the server has sent the progress.</summary>
    IGuildProgression? GetGuildProgress();

    /// <summary>Null for a perk that is not available yet, and until the server has sent the progress.</summary>
    IPerk? GetPerk(IPerkConfig config);

    bool HasEnoughXPToUpgradePerk(IPerk perk);
}

public interface IGuildProgressionModelSetter
{
    void SetGuildProgression(IGuildProgression progression);
}

public sealed class GuildProgressionModel(FellowshipProgressionUpdatedSignal.Trigger updated)
    : InvalidatableModel, IGuildProgressionModelDataProvider, IGuildProgressionModelSetter
{
    private IGuildProgression? current;

    public IGuildProgression? GetGuildProgress() => current;

    public IPerk? GetPerk(IPerkConfig config) => current?.Perks.FirstOrDefault(perk => perk.PerkId == config.Id);

    public bool HasEnoughXPToUpgradePerk(IPerk perk) => current?.GuildXP >= perk.UpgradePrice;

    public void SetGuildProgression(IGuildProgression progression)
    {
        current = progression;
        updated.Fire();
    }

    public override void Invalidate() => current = null;
}
