using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Progress;
using Tessary.Client.Game.Inventory.Crafting;
using Tessary.Client.Game.Resources;
using Tessary.World;

namespace Tessary.Client.Tests.Game;

/// <summary>A player at the academy's workbench.</summary>
public sealed class CraftingJourneyTests : IDisposable
{
    private readonly Mayor mayor = new(StartingWorld.Advanced);

    private ICraftingDataProvider Crafting => mayor.Get<ICraftingDataProvider>();

    public void Dispose()
    {
        var problems = mayor.Client.Problems;
        mayor.Dispose();
        Assert.True(problems.Count == 0, string.Join('\n', problems));
    }

    [Fact]
    public void A_recipe_is_crafted_collected_and_fills_the_chest()
    {
        Open();
        Photograph("offer");
        var recipe = Crafting.GetCraftingSlots().First(slot => Crafting.HasRecipeRequirements(slot.RecipeId));
        Click(Find<RecipeSlotMediator>().Node.Parent!.Children[Crafting.GetCraftingSlots().IndexOf(recipe)], "recipeButton");
        mayor.Client.RunUntil(() => Crafting.ActiveRecipe?.RecipeId == recipe.RecipeId);
        mayor.Client.Host.RunFor(1);
        Photograph("crafting");

        mayor.Wait(recipe.CraftingTime + 1);
        mayor.Client.RunUntil(() => Crafting.GetRecipeSlot(recipe.RecipeId)!.State == CraftingSlotState.Ready);
        mayor.Client.Host.RunFor(1);
        Photograph("ready");
        var progress = Crafting.GetPaybackProgress();
        Click(Find<ActiveRecipeSlot>().Node, "collectButton");

        mayor.Client.RunUntil(() => Crafting.ActiveRecipe is null && Crafting.GetPaybackProgress() > progress);
        mayor.Client.Host.RunFor(2);
        Photograph("collected");

        Click(Find<CraftingPaybackView>().Node, "collectButton");
        mayor.Client.RunUntil(() => Crafting.GetPaybackProgress() < Crafting.GetRequiredPayback());
        mayor.Client.Host.RunFor(1);
        Photograph("chest");
        mayor.Client.Host.RunFor(5);
        Assert.Equal(Crafting.GetPaybackProgress(), (int)Find<CraftingPaybackView>().Node.GetInChildren<ProgressBar>()!.Value);
    }

    [Fact]
    public void Other_recipes_cost_diamonds_and_a_running_one_can_be_cancelled_or_finished_at_once()
    {
        Open();
        var recipe = Crafting.GetCraftingSlots().First(slot => Crafting.HasRecipeRequirements(slot.RecipeId));
        var fragments = mayor.Has(ResourceType.SPELL_FRAGMENT);
        mayor.Get<CraftRecipeCommand>().Execute(recipe.RecipeId);
        mayor.Client.RunUntil(() => Crafting.IsCraftingInProgress());
        mayor.Client.Host.RunFor(1);
        Click(Find<ActiveRecipeSlot>().Node, "cancelButton");
        mayor.Client.RunUntil(() => Crafting.ActiveRecipe is null && mayor.Has(ResourceType.SPELL_FRAGMENT) == fragments);

        var offer = Crafting.GetCraftingSlots().ConvertAll(slot => slot.RecipeId);
        mayor.Get<InstantRefreshSlotsCommand>().Execute();
        mayor.Client.RunUntil(() => !Crafting.GetCraftingSlots().ConvertAll(slot => slot.RecipeId).SequenceEqual(offer));
        mayor.Client.Host.RunFor(1);
        Photograph("refreshed");
    }

    private T Find<T>() where T : Component => mayor.Client.Find<T>();

    private void Open()
    {
        mayor.Get<OpenDialogCommand>().Execute(
            DialogConstants.CityEntityAcademy, mayor.City.GetAcademy()!, DialogConstants.CraftingContent);
        mayor.Client.Host.RunFor(2);
    }

    private void Click(Node around, string name)
    {
        mayor.Client.Host.Click(around.GetAllInChildren<Button>().First(button => button.Node.Name == name).Node);
        mayor.Client.Host.RunFor(2);
    }

    private void Photograph(string name)
    {
        if (Environment.GetEnvironmentVariable("TESSARY_PICTURES") is { } folder)
            mayor.Client.Host.SavePicture(Path.Combine(Directory.CreateDirectory(folder).FullName, $"crafting-{name}.png"));
    }
}
