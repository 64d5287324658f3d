/*
 * Collects the fixed numbers of the cauldron's screens and formulas.
 */
using Tessary.Client.Game.Buildings.Effects;

namespace Tessary.Client.Game.Spire.Cauldron;

public static class CauldronConstants
{
    public static class Effects
    {
        /// <summary>
        /// CauldronDataProvider uses this type to pick the active cauldron effects out of all
        /// effects.
        /// </summary>
        public const string EFFECT_TYPE = Effect.CAULDRON;
        public const int MAX_AMOUNT_OF_DISPLAYED_EFFECTS = 10;
    }

    /// <summary>The up and down movement of the ingredients, in canvas units and seconds.</summary>
    public static class IngredientBobble
    {
        public const float AMPLITUDE = 5, INTERVAL = 3.5f, PI2 = MathF.Tau, MAX_INTERVAL_RANDOMNESS = 0.5f;
    }

    /// <summary>In seconds.</summary>
    public static class FillAnimation
    {
        public const float TWEEN_DURATION = 0.5f, INITIAL_TWEEN_DURATION = 1.5f;
    }

    /// <summary>In seconds.</summary>
    public static class Delays
    {
        public const float DURATION_INGREDIENT_ADDED = 0.4f, DURATION_BREWING = 3;
    }

    public static class Calculation
    {
        /// <summary>
        /// The calculator rounds its limits up to whole steps of these sizes: 1001 spell fragments
        /// become 2000, and 26 premium become 50.
        /// </summary>
        public const int PREMIUM_INCREMENT = 25, SPELL_FRAGMENT_INCREMENT = 1000;
        /// <summary>
        /// Raised to the sum of the ingredients' factors, so a sum of 2 multiplies an effect's
        /// weight by about 1.21.
        /// </summary>
        public const float FORECAST_EXPONENT_BASE = 1.1f;
    }
}
