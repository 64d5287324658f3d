namespace Tessary.World.Features;

/// <summary>Sends the badges of all features to the client: small counts beside buttons that lead to something new.</summary>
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
