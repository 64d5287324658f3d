namespace Tessary.World.Features;

internal static class EffectsService
{
    /// <summary>Called when an effect has ended by the client's clock.</summary>
    public static void Refresh(Turn turn, RequestEffectsServiceRefresh _) => turn.Responses.Add(Changes.EffectsOf(turn));
}
