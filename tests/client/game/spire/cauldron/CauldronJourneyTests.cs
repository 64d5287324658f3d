/*
 * Plays the cauldron through the client's own windows against a test world, from brewing and
 * drinking to studying. Each test starts its own Mayor, waits until no window is open, opens the
 * academy on its cauldron tab and goes on by clicks. The client needs time to react, so steps wait
 * with See or Until before the next click or check. Balances are read before a purchase and
 * compared afterwards, which shows both what was charged and that a refused or repriced potion
 * cost nothing.
 */
using Tessary.Api.Records;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Social.Players;
using Tessary.Client.Game.Spire.Cauldron;
using Tessary.Client.Game.Spire.Cauldron.Brewing;
using Tessary.World;
using Tessary.World.Features;

namespace Tessary.Client.Tests.Game;

public sealed class CauldronJourneyTests
{
    [Fact]
    public void Who_lacks_diamonds_for_a_potion_comes_back_from_the_shop_to_it_and_who_lacks_goblets_hears_that()
    {
        using var mayor = new Mayor(StartingWorld.Advanced);
        var player = mayor.Player;
        mayor.AwaitNoWindow();
        // Granting the negative of the balance brings it to exactly zero, whatever the starting
        // world holds.
        mayor.Grant(ResourceType.PREMIUM, -mayor.Has(ResourceType.PREMIUM));
        mayor.Get<OpenDialogCommand>().Execute(
            DialogConstants.CityEntityAcademy, mayor.City.GetAcademy()!, DialogConstants.MagicAcademyCauldron_content);
        player.Click("openBrewingCauldronWindowButton");
        player.See(DialogConstants.CauldronWindow);
        // Each ingredient view has a node named addButton, so the premium one is looked up through
        // its view and clicked as a node, not by name.
        var diamonds = mayor.Client.Stage.Scenes.FindAll<CauldronIngredientView>().First(view => view.Ingredient.IsPremium)
            .Node.Find("addButton")!;
        for (var i = 0; i < 2; i++)
        {
            // The button may be disabled for a moment after a click, and a click made too early
            // would leave the recipe one ingredient short.
            player.Until(() => diamonds.Require<Button>().Interactable);
            mayor.Client.Host.Click(diamonds);
        }

        player.Click("brewButton");
        player.See(DialogConstants.CauldronPotionReadyPopup);
        player.Click("drinkButton");
        player.See(DialogConstants.ConfirmationPopup);
        player.Click("accept");
        player.See(DialogConstants.ShopWindow);
        player.Photograph("shop-above-cauldron");

        // The window on top is the shop at this point. Closing it has to bring back the potion
        // that was about to be paid for, not an empty screen.
        mayor.Get<CloseDialogCommand>().Execute(player.Window!);
        player.See(DialogConstants.CauldronPotionReadyPopup);
        player.Click("cancelButton");
        player.See(DialogConstants.CauldronWindow);
        // Both premium ingredients are still in the brew after the trip to the shop and the
        // cancelled popup.
        Assert.Equal("2", mayor.Client.Stage.Scenes.FindAll<Text>().First(text => text.Node.Name == "ingredientAmountDisplay").Text);

        // Now the shortage is turned round: diamonds are plentiful and goblets are gone, so only
        // the missing goblets can stop the potion.
        mayor.Grant(ResourceType.TROPHY_GOBLETS, -mayor.Has(ResourceType.TROPHY_GOBLETS));
        mayor.Grant(ResourceType.PREMIUM, 1000);
        player.Click("brewButton");
        player.See(DialogConstants.CauldronPotionReadyPopup);
        player.Click("drinkButton");
        player.Click("acceptButton");
        player.Until(() => player.Reads("You win Trophy Goblets at tournaments."));
        // The whole grant of 1000 is still there, so the attempt without goblets took no diamonds.
        Assert.Equal(1000, mayor.Has(ResourceType.PREMIUM));
        player.Photograph("no-goblets");
    }

    [Fact]
    public void A_number_typed_late_is_listed_and_a_price_that_has_risen_is_asked_about_again()
    {
        using var mayor = new Mayor(StartingWorld.Advanced);
        var player = mayor.Player;
        mayor.AwaitNoWindow();
        // The potion is added in the world, not in the client, and ends 600 seconds from the
        // world's present time. The wait that follows is needed because the first price has to be
        // shown with the discount already active in the client.
        mayor.Client.World.Visit(
            mayor.Get<IOwnPlayerModelDataProvider>().Id,
            turn => turn.City.Kettle.Potions.Add(new Potion(1, "thrift", 0.2, 600, false, turn.Now + 600)));
        player.Until(() => mayor.Get<WitchPointsDiscount>().IsActive);
        mayor.Get<OpenDialogCommand>().Execute(
            DialogConstants.CityEntityAcademy, mayor.City.GetAcademy()!, DialogConstants.MagicAcademyCauldron_content);
        player.Click("openBrewingCauldronWindowButton");
        player.See(DialogConstants.CauldronWindow);
        var shelf = mayor.Client.Stage.Scenes.FindAll<CauldronIngredientView>();
        foreach (var view in shelf.Where(view => !view.Ingredient.IsPremium))
            player.Click(view.Node.Find("addButton")!.Require<Button>());
        // Brew is clicked before the number is typed on purpose: the popup's costs must still
        // contain the 100 fragments.
        player.Click("brewButton");
        player.Type("spellFragmentBoostView", 100);
        player.See(DialogConstants.CauldronPotionReadyPopup);
        // Both values are kept from before the discount ends, as the reference for the higher
        // price and for the balance that must not change.
        var (asked, points) = (Costs(), mayor.Has(ResourceType.WITCH_POINTS));
        Assert.Equal(100, asked.GetValueFor(ResourceType.SPELL_FRAGMENT));

        // Exactly the potion's remaining time passes while the popup is open, so the price on
        // display is out of date when the player agrees to it.
        mayor.Wait(600);
        player.Until(() => !mayor.Get<WitchPointsDiscount>().IsActive);
        player.Click("drinkButton");
        // The first click must not buy. The popup comes back with new costs, and the unchanged
        // balance below proves that nothing was taken at either price.
        player.See(DialogConstants.CauldronWindow);
        player.See(DialogConstants.CauldronPotionReadyPopup);
        var price = Costs().GetValueFor(ResourceType.WITCH_POINTS);
        Assert.True(price > asked.GetValueFor(ResourceType.WITCH_POINTS));
        Assert.Equal(points, mayor.Has(ResourceType.WITCH_POINTS));

        // The second click accepts the new price, and exactly that amount leaves the balance.
        player.Click("drinkButton");
        player.See(DialogConstants.CauldronTrophyGobletUsedPopup);
        Assert.Equal(points - price, mayor.Has(ResourceType.WITCH_POINTS));

        // Reads the window open at the moment of the call, so it may only be called while the
        // potion popup is on top, and gives the new costs once the popup has been raised again.
        ResourceCollection Costs() => ((CauldronPotionReadyPopupParam)player.Window!.DialogParams!).Costs;
    }

    [Fact]
    public void A_player_brews_drinks_every_goblet_and_studies()
    {
        using var mayor = new Mayor(StartingWorld.Advanced);
        var (player, cauldron) = (mayor.Player, mayor.Get<ICauldronDataProvider>());
        mayor.AwaitNoWindow();
        mayor.Get<OpenDialogCommand>().Execute(
            DialogConstants.CityEntityAcademy, mayor.City.GetAcademy()!, DialogConstants.MagicAcademyCauldron_content);
        player.Until(() => player.CanUse("openBrewingCauldronWindowButton"));
        player.Photograph("tab");
        player.Click("openBrewingCauldronWindowButton");
        player.See(DialogConstants.CauldronWindow);
        // Taken before brewing: the points are the base for the expected balance, and the goblets
        // set how many rounds the loop below runs.
        var (points, goblets) = (mayor.Has(ResourceType.WITCH_POINTS), mayor.Has(ResourceType.TROPHY_GOBLETS));

        var shelf = mayor.Client.Stage.Scenes.FindAll<CauldronIngredientView>().Where(view => !view.Ingredient.IsPremium)
            .ToList();
        // A copy of what is clicked into the cauldron, kept in step with it so that the calculator
        // can later name the expected price. Nine clicks over three kinds put in three of each;
        // the shelf must hold at least three ordinary ingredients.
        var recipe = new CauldronRecipe(20);
        for (var i = 0; i < 9; i++)
        {
            recipe.AddIngredient(shelf[i % 3].Ingredient);
            var add = shelf[i % 3].Node.Find("addButton")!;
            player.Until(() => add.Require<Button>().Interactable);
            mayor.Client.Host.Click(add);
        }

        player.Type("spellFragmentBoostView", 100);
        player.Until(() => player.CanUse("brewButton") && player.CanUse("resetButton"));
        player.Photograph("brewing");
        player.Click("brewButton");
        player.See(DialogConstants.CauldronPotionReadyPopup);
        player.Photograph("ready");
        // A popup waiting in the queue must not push itself between the goblets, which the check
        // for a single open dialog confirms in each round.
        mayor.Get<OpenDialogAsQueuedCommand>().Execute(DialogConstants.RatingPopup);
        player.Click("drinkButton");
        // Worked out before the first goblet is confirmed, so that an effect won below cannot
        // lower the expected price.
        points -= mayor.Get<ICauldronFormulaCalculator>().CalculateWitchPointCost(recipe, isCalculatingWithEffects: true);

        var hasEffect = false;
        for (; goblets > 0; goblets--)
        {
            // The popup looks the same for each goblet, so its name alone could match the previous
            // round. The count of remaining goblets tells that the new result has arrived: with 3
            // at the start, the first round waits for 2.
            player.Until(() => player.Window?.Dialog == DialogConstants.CauldronTrophyGobletUsedPopup
                && cauldron.GetNumberOfRemainingGoblets() == goblets - 1);
            player.See(DialogConstants.CauldronTrophyGobletUsedPopup);
            player.Photograph($"goblet{goblets}");
            Assert.Single(mayor.Get<IDialogModelDataProvider>().GetOpenDialogs());
            var result = cauldron.GetCurrentTrophyGobletUsageResult()!;
            // One success in any round is enough for an effect to be active at the end.
            hasEffect |= result.IsSuccess;
            // A conflict comes first, even on the last goblet, because the player then has to
            // choose, and here the new effect is taken. Otherwise the button depends on whether
            // goblets are left.
            var button = result.IsConflict ? "applyNewButton" : goblets > 1 ? "drinkNextButton" : "finishButton";
            if (goblets == 1)
            {
                // On the last goblet the server refuses the confirmation once. The message must
                // appear, and after it is closed the same button must work again, so that the
                // click after this block can finish the round.
                mayor.Faults.Refuse(
                    "CauldronService.confirmGobletEffect", new SoftGameExceptionVO { title = "No", message = "Not now." });
                player.Click(button);
                player.Until(() => player.Reads("Not now."));
                mayor.Get<CloseCurrentDialogCommand>().Execute();
                player.Until(() => player.CanUse(button));
            }

            player.Click(button);
        }

        player.Until(() => player.CanUse("openStudyingCauldronWindowButton"));
        player.Photograph("after");
        // The only points spent are those of the recipe: neither the goblets nor the refused
        // confirmation cost any.
        Assert.Equal(points, mayor.Has(ResourceType.WITCH_POINTS));
        // The comparison with zero binds first, so this waits until there being an active effect
        // agrees with a success having been seen, in both directions.
        player.Until(() => cauldron.GetActiveCauldronEffects().Count > 0 == hasEffect);

        player.Click("openStudyingCauldronWindowButton");
        player.See(DialogConstants.CauldronWindow);
        player.Until(() => player.CanUse("convertButton"));
        player.Photograph("studying");
        points = mayor.Has(ResourceType.WITCH_POINTS);
        player.Click("convertButton");
        player.Until(() => player.CanUse("upgradeButton"));
        var effect = mayor.Get<IPotionEffectDataProvider>().GetUnlockedPotionEffects()![0];
        player.Click("upgradeButton");
        // An upgrade may raise the level or only add to the points invested, so a change in either
        // one counts.
        player.Until(() => mayor.Get<IPotionEffectDataProvider>().GetUnlockedPotionEffects()![0] is var now
            && (now.Level, now.WitchPointsInvested) != (effect.Level, effect.WitchPointsInvested));

        // What the client believes has to be noted before it is compared with the world;
        // afterwards, the values are fetched anew through the mayor, not from the provider held
        // since the start.
        var (believed, effects) = (mayor.Has(ResourceType.WITCH_POINTS), cauldron.GetActiveCauldronEffects().Count);
        mayor.ExpectTheWorldToAgree();
        Assert.Equal(
            (believed, effects), (
                mayor.Has(ResourceType.WITCH_POINTS), mayor.Get<ICauldronDataProvider>().GetActiveCauldronEffects().Count));
    }
}
