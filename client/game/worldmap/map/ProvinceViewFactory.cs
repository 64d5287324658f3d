/*
 * Turns a province into a visible view. The kind of province selects a view class, its panel class
 * and its template, and the local Show then takes a node from the pool, fills it through the view
 * and returns it. Nothing is instantiated here, so whoever receives the view should return its
 * node to the pool under TemplateName.
 */
using Tessary.Client.Game.WorldMap.Provinces;

namespace Tessary.Client.Game.WorldMap.Map;

public sealed class ProvinceViewFactory(IWorldMapObjectPool pool)
{
    /// <exception cref="InvalidOperationException">There is no view for this kind of province.</exception>
    public IProvinceView CreateProvinceView(IWorldMapProvince province, WorldMapViewData panelParents)
    {
        switch (province)
        {
            // The first matching case wins, so a province that implements several of these
            // interfaces gets the view of the uppermost one.
            case IPlayerProvince city:
                return Show<CityProvinceView, IPlayerProvince, WorldMapInfoCityView>(CityProvinceView.ViewTemplate, city);
            case IGoldMineProvince mine:
                return Show<GoldMineProvinceView, IGoldMineProvince, WorldMapGoldMineTimerInfoView>(
                    GoldMineProvinceView.ViewTemplate, mine);
            case ITournamentProvince tournament:
                return Show<TournamentProvinceView, ITournamentProvince, WorldMapInfoTournamentView>(
                    TournamentProvinceView.ViewTemplate, tournament);
            case IGoodProvince good:
                return Show<GoodProvinceView, IGoodProvince, WorldMapInfoGoodView>(GoodProvinceView.ViewTemplate, good);
            default:
                throw new InvalidOperationException($"No province view for that province group: {province.Group}");
        }

        TView Show<TView, T, TPanel>(string template, T ofKind)
            where TView : ProvinceView<T, TPanel> where T : class, IWorldMapProvince where TPanel : Component
        {
            // A missing template is an error here, whereas ProvinceView.Show tolerates a missing
            // panel.
            var node = pool.GetObjectForType(template)
                ?? throw new KeyNotFoundException($"The world map's pool lacks the template {template}.");
            var view = node.Require<TView>();
            view.Show(ofKind, panelParents);
            return view;
        }
    }
}
