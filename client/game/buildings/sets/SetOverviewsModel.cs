namespace Tessary.Client.Game.Buildings.Sets;

public interface ISetOverviewsModelGetter
{
    SetOverview? GetSetOverview(string? setId);
}

public interface ISetOverviewsModelSetter
{
    /// <summary>Adds the overviews. If a set already has an overview, the new one is ignored, and an error is logged.</summary>
    void SetBuildingSets(List<SetOverview> overviews);
}

public sealed class SetOverviewsModel : InvalidatableModel, ISetOverviewsModelGetter, ISetOverviewsModelSetter
{
    private readonly Dictionary<string, SetOverview> buildingSets = [];

    public SetOverview? GetSetOverview(string? setId) => buildingSets.GetValueOrDefault(setId ?? "");

    public void SetBuildingSets(List<SetOverview> overviews)
    {
        foreach (var overview in overviews)
        {
            if (!buildingSets.TryAdd(overview.SetId, overview))
                Log.Error($"Key: {overview.SetId} was already present in dictionary.");
        }
    }

    public override void Invalidate() => buildingSets.Clear();
}
