namespace Tessary.World.Features;

internal static class EffectsService
{
    /// <summary>The client asks when an effect has run out by its own clock.</summary>
    public static void Refresh(Turn turn, RequestEffectsServiceRefresh _) => turn.Responses.Add(Changes.EffectsOf(turn));
}
