namespace Tessary.World.Features;

/// <summary>The badges of all features together. What the player has looked at is heard as <see cref="Looked"/>.</summary>
internal sealed class IndicatorsFeature : Feature
{
    public override void StartUp(Turn turn, StartupVO data) => turn.Responses.AddRange(Totals(turn));

    public override IEnumerable<ServerResponse> Totals(Turn turn) =>
    [
        new ResponseIndicatorsServiceGetIndicators
        {
            ResponseData = [.. All.SelectMany(feature => feature.Badges(turn)).Where(badge => badge.value > 0)],
        },
    ];
}
