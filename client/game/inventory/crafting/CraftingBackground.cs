/*
 * Chooses the cauldron's animation: Empty without a recipe, Finished once its time is over,
 * otherwise InProgress. The recipe is remembered so that OnStart can play the matching trigger for
 * an update that came earlier.
 */
namespace Tessary.Client.Game.Inventory.Crafting;

/// <summary>The cauldron behind the current recipe.</summary>
public sealed class CraftingBackground : Component
{
    private static readonly AnimatorKey Empty = "Empty", InProgress = "InProgress", Finished = "Finished";

    [Wired] private readonly Animator animator = null!;

    private ActiveRecipe? activeRecipe;

    public void UpdateAnimationState(ActiveRecipe? recipe)
    {
        activeRecipe = recipe;
        animator.PlayTrigger(this, recipe is null ? Empty : recipe.RemainingTime.IsOver() ? Finished : InProgress);
    }

    protected override void OnStart() => UpdateAnimationState(activeRecipe);
}
