/*
 * Supplies the endless bobbing routine that the ingredient views start on their icons.
 */
using static Tessary.Client.Game.Spire.Cauldron.CauldronConstants.IngredientBobble;

namespace Tessary.Client.Game.Spire.Cauldron.Brewing;

public static class CauldronIngredientBobbleAnimation
{
    private static readonly Vector2 UP_VECTOR = new(0, AMPLITUDE);

    /// <summary>Moves a node gently up and down until the node is destroyed.</summary>
    public static IEnumerator AnimateIconBobbing(Node rectangle)
    {
        var random = Stage.Current.Get<RandomSource>();
        // Random phase and period keep several icons from moving in step.
        var phase = random.Value();
        var period = INTERVAL + MAX_INTERVAL_RANDOMNESS * random.Value();
        while (!rectangle.IsDestroyed)
        {
            // The phase is the fraction of a period that has passed: with a period of 2 s, a frame
            // of 0.02 s adds 0.01, and 0.995 wraps to 0.005.
            phase = (phase + Stage.Current.Time.Delta / period) % 1;
            rectangle.AnchoredPosition = MathF.Sin(PI2 * phase) * UP_VECTOR;
            yield return null;
        }
    }
}
