namespace Tessary.Client.Game.Trade.Sets.Overviews;

public interface ISetOverviewsModelGetter
{
    SetOverview? GetSetOverview(string? setId);
}

public interface ISetOverviewsModelSetter
{
    /// <summary>A set that has an overview already keeps it, and the other is reported.</summary>
    void SetBuildingSets(List<SetOverview> overviews);
}
