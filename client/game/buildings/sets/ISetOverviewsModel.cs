namespace Tessary.Client.Game.Buildings.Sets;

public interface ISetOverviewsModelGetter
{
    SetOverview? GetSetOverview(string? setId);
}

public interface ISetOverviewsModelSetter
{
    /// <summary>A set that has an overview already keeps it, and the other is reported.</summary>
    void SetBuildingSets(List<SetOverview> overviews);
}
