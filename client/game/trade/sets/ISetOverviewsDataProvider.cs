namespace Tessary.Client.Game.Trade.Sets;

/// <summary>Where each building of the running event's set stands in a picture of the whole.</summary>
[Unbuilt]
public interface ISetOverviewsDataProvider
{
    IReadOnlyList<SetOverviewViewData> GetSetOverview(Vector2 size);
}

public readonly record struct SetOverviewViewData(string CityEntityBaseName, Vector2 Position, bool IsEvoBuilding);
