namespace Tessary.Client.Game.Buildings.Infos;

/// <summary>The icon of a builder slot, for example for a locked slot or for a builder whom neighbours help.</summary>
public sealed class WorkerBoostView : Component
{
    [Wired] private readonly Node hourglass = null!, locked = null!, upgrade = null!, neighborlyHelp = null!;

    public void SetHourglass() => ShowOnly(hourglass);

    public void SetLocked() => ShowOnly(locked);

    public void SetUpgrade() => ShowOnly(upgrade);

    public void SetNeighborlyHelp() => ShowOnly(neighborlyHelp);

    private void ShowOnly(Node shown)
    {
        foreach (var mark in new[] { hourglass, locked, upgrade, neighborlyHelp })
            mark.SetActive(mark == shown);
    }
}
