/*
 * Draws a tournament province with a panel for its progress, and plays the panel's animation when
 * a level is completed. The tile is always the scouted one.
 */
using Tessary.Client.Game.WorldMap.Provinces;
using Tessary.Client.Game.WorldMap.Tournaments;

namespace Tessary.Client.Game.WorldMap.Map;

public sealed class TournamentProvinceView : ProvinceView<ITournamentProvince, WorldMapInfoTournamentView>
{
    public const string ViewTemplate = "WorldMapTournamentProvinceTemplate";

    public override string TemplateName => ViewTemplate;

    protected override string PanelName => "WorldMapInfoTournament";

    /// <summary>
    /// If nothing can be played, the callback runs at once, so that a caller waiting for it can go
    /// on.
    /// </summary>
    public void PlayCompletedAnimation(Action onAnimationFinished)
    {
        ErrorTracking.Log($"Play province completed animation: {Province.Number} : {Province.Level} ");

        // Level 0 means that a new tournament has begun in the meantime and reset the province. Nothing is left to celebrate.
        if (Panel is { } panel && Province.Level > 0)
            panel.PlayProvinceCompletedAnimation(Province.Level, onAnimationFinished);
        else
            onAnimationFinished();
    }

    public override void ResetView()
    {
        // Must precede the base call, which returns the panel to the pool and clears the
        // reference.
        Panel?.UnsubscribeSignals();
        base.ResetView();
    }

    protected override string GetTileName() => CellTypeHelper.GetScoutedTile(Province.Type);

    protected override void FillPanel(WorldMapInfoTournamentView panel)
    {
        panel.Setup(Province);
        panel.Node.SiblingIndex = 0;
    }

    [Inject]
    private void Initialize(TournamentEventEndedSignal tournamentEnded) => Subscribe(tournamentEnded, ResetView);
}
