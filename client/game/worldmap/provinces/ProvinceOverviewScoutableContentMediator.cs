using Tessary.Client.Game.WorldMap.Scouting;

namespace Tessary.Client.Game.WorldMap.Provinces;

/// <summary>Lists the provinces to which the player can send a scout.</summary>
public sealed class ProvinceOverviewScoutableContentMediator : AbstractProvinceOverviewContentMediator
{
    [Inject] private readonly IWorldMapScoutingModelGetters scouting = null!;

    protected override void SetupUI() => Fill(
        scouting.ScoutableProvinceList.Where(province => province.State == ScoutableProvinceState.UNLOCKED)
            .OrderBy(province => (province as ScoutableProvince)?.Distance ?? 0));
}
