namespace Tessary.Client.Game.Buildings.Sets;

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
