namespace Tessary.World.Features;

internal static class IndicatorsService
{
    public static void ClearIndicator(Turn turn, RequestIndicatorsServiceClearIndicator request) =>
        turn.Did(new Looked(request.indicator ?? ""));

    public static void ClearIndicators(Turn turn, RequestIndicatorsServiceClearIndicators request)
    {
        foreach (var indicator in (request.indicators ?? []).Distinct())
            turn.Did(new Looked(indicator ?? ""));
    }
}
