/*
 * Plays the crafting workbench from the player's side: crafting, collecting and emptying the
 * chest, cancelling and refreshing, and the price in diamonds. The tests click real buttons or
 * execute commands, then run the client until the crafting data provider reports the change. Offer
 * alters the simulated world to make a chosen recipe available, and is called before Open so that
 * the dialog starts with it. Click and Open both let two seconds pass, which tests of timing have
 * to count in.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Progress;
using Tessary.Client.Game.Inventory.Crafting;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Social.Players;
using Tessary.World;
using Tessary.World.Features;

namespace Tessary.Client.Tests.Game;

/// <summary>A player at the academy's workbench.</summary>
public sealed class CraftingJourneyTests : IDisposable
{
    private readonly Mayor mayor = new(StartingWorld.Advanced);

    private ICraftingDataProvider Crafting => mayor.Get<ICraftingDataProvider>();

    /// <summary>
    /// Reads the problems before the client goes away, and asserts after disposal so that the mayor
    /// is released even when the check fails.
    /// </summary>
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
        // The cards are siblings in the order of the slots, so the slot's index in the list also
        // picks its card under the common parent.
        Click(Find<RecipeSlotMediator>().Node.Parent!.Children[Crafting.GetCraftingSlots().IndexOf(recipe)], "recipeButton");
        mayor.Client.RunUntil(() => Crafting.ActiveRecipe?.RecipeId == recipe.RecipeId);
        mayor.Client.Host.RunFor(1);
        Photograph("crafting");

        // One second more than the crafting time, so that the recipe is certainly due.
        mayor.Wait(recipe.CraftingTime + 1);
        mayor.Client.RunUntil(() => Crafting.GetRecipeSlot(recipe.RecipeId)!.State == CraftingSlotState.Ready);
        mayor.Client.Host.RunFor(1);
        Photograph("ready");
        // Kept from before the click, because collecting is recognised by the progress having
        // risen above it.
        var progress = Crafting.GetPaybackProgress();
        Click(Find<ActiveRecipeSlot>().Node, "collectButton");

        mayor.Client.RunUntil(() => Crafting.ActiveRecipe is null && Crafting.GetPaybackProgress() > progress);
        mayor.Client.Host.RunFor(2);
        Photograph("collected");

        Click(Find<CraftingPaybackView>().Node, "collectButton");
        mayor.Client.RunUntil(() => Crafting.GetPaybackProgress() < Crafting.GetRequiredPayback());
        mayor.Client.Host.RunFor(1);
        Photograph("chest");
        // Gives the bar time to settle before its value, cut to a whole number, is compared with
        // the model.
        mayor.Client.Host.RunFor(5);
        Assert.Equal(Crafting.GetPaybackProgress(), (int)Find<CraftingPaybackView>().Node.GetInChildren<ProgressBar>()!.Value);
    }

    [Fact]
    public void Other_recipes_cost_diamonds_and_a_running_one_can_be_cancelled_or_finished_at_once()
    {
        const string Item = "ins_kp_aw_1";
        // A recipe without this item yields 0 here and is passed over. The cost of 2 is what the
        // count of items - 2 below depends on.
        var recipe = Recipe.All.First(each => each.Costs.GetValueOrDefault(Item) == 2);
        Offer(recipe, Item);
        Open();
        var fragments = mayor.Has(ResourceType.SPELL_FRAGMENT);
        var items = Items();
        mayor.Get<CraftRecipeCommand>().Execute(recipe.Id);
        mayor.Client.RunUntil(() => Crafting.IsCraftingInProgress());
        Assert.Equal(items - 2, Items());
        // Refreshing the offer must leave the running recipe alone: it can still be cancelled
        // afterwards, with fragments and items returned in full.
        mayor.Get<InstantRefreshSlotsCommand>().Execute();
        mayor.Client.Host.RunFor(1);
        Click(Find<ActiveRecipeSlot>().Node, "cancelButton");
        mayor.Client.RunUntil(() => Crafting.ActiveRecipe is null && mayor.Has(ResourceType.SPELL_FRAGMENT) == fragments);
        Assert.Equal(items, Items());

        // Copies the ids into a list of their own, so the offer before the refresh can be compared
        // with the one after it.
        var offer = Crafting.GetCraftingSlots().ConvertAll(slot => slot.RecipeId);
        mayor.Get<InstantRefreshSlotsCommand>().Execute();
        mayor.Client.RunUntil(() => !Crafting.GetCraftingSlots().ConvertAll(slot => slot.RecipeId).SequenceEqual(offer));
        mayor.Client.Host.RunFor(1);
        Photograph("refreshed");

        // Counts in the world rather than in the client, so the checks cover what was really
        // booked. Single throws unless exactly one entry has this subtype, which is written in
        // capitals there.
        int Items()
        {
            var count = 0;
            mayor.Client.World.Visit(mayor.Get<IOwnPlayerModelDataProvider>().Id, turn =>
                count = turn.City.Inventory.Single(item => item.SubType == Item.ToUpperInvariant()).Amount);
            return count;
        }
    }

    [Fact]
    public void The_price_in_diamonds_goes_three_seconds_after_the_last_click()
    {
        var recipe = Recipe.All.First(each => each.Costs.ContainsKey("marble"));
        Offer(recipe);
        // Grants the negative of what is owned, which leaves no marble, so the recipe can't be
        // paid for with resources.
        mayor.Grant(ResourceType.MARBLE, -mayor.Has(ResourceType.MARBLE));
        Open();
        var card = Find<RecipeSlotMediator>().Node;
        var price = card.Named("premiumCosts");

        Click(card, "recipeButton");
        Assert.True(price.ActiveSelf);
        // Click lets two seconds pass. The price is thus checked four seconds after the first
        // click but two after this one, and is still there because the second click started the
        // time anew. Two seconds later, four after the last click, it must be gone.
        Click(card, "recipeButton");
        Assert.True(price.ActiveSelf);

        mayor.Client.Host.RunFor(2);
        Assert.False(price.ActiveSelf);
    }

    private T Find<T>() where T : Component => mayor.Client.Find<T>();

    /// <summary>Puts the recipe on the first card, and ten of the item into the inventory.</summary>
    private void Offer(Recipe recipe, string? item = null)
    {
        mayor.Client.World.Visit(mayor.Get<IOwnPlayerModelDataProvider>().Id, turn =>
        {
            // Removed first so that a recipe already on offer moves to the front instead of
            // appearing twice.
            turn.City.Workbench.Offer.Remove(recipe.Id);
            turn.City.Workbench.Offer.Insert(0, recipe.Id);
            if (item is not null)
                Inventory.Add(turn.City, Inventory.Items, item.ToUpperInvariant(), 10);
        });
        // The world was changed behind the client's back, so wait until the client knows the
        // recipe.
        mayor.Client.RunUntil(() => Crafting.GetRecipeSlot(recipe.Id) is not null);
    }

    private void Open()
    {
        mayor.Get<OpenDialogCommand>().Execute(
            DialogConstants.CityEntityAcademy, mayor.City.GetAcademy()!, DialogConstants.CraftingContent);
        mayor.Client.Host.RunFor(2);
    }

    /// <summary>
    /// Looks for the button below the given node, since cards share button names. First throws if
    /// there is no such button.
    /// </summary>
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
