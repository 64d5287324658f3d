using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Engine.Ui;
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Pickers;
using Tessary.Client.Engine.Ui.Progress;
using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Resources.Infos;
using static Tessary.Client.Game.Spire.Cauldron.CauldronConstants;

namespace Tessary.Client.Game.Spire.Cauldron.Brewing;

/// <summary>The screen on which the player fills the cauldron. The server gets the recipe when the player confirms it.</summary>
public sealed class CauldronBrewingMediator : AbstractCauldronWindowContent
{
    [Wired] private readonly CauldronIngredientView[] ingredientViews = [];
    [Wired] private readonly ResourceSlotView trophyGobletView = null!;
    [Wired] private readonly ButtonComponent brewButton = null!;
    [Wired] private readonly SimpleButtonComponent removeLastIngredientButton = null!, resetButton = null!;
    [Wired] private readonly ResourceSlotMediator brewingCostView = null!;
    [Wired] private readonly IntegerNumberInputView spellFragmentBoostView = null!, premiumBoostView = null!;
    [Wired] private readonly CauldronCurrentIngredientView currentIngredientView = null!;
    [Wired] private readonly Text ingredientAmountDisplay = null!;
    [Wired] private readonly CauldronFillingProgressView fillingProgressView = null!;
    [Wired] private readonly ParticleEmitter brewingParticles = null!;
    [Wired] private readonly CauldronEffectsForecastListView effectsForecastView = null!;
    [Wired] private readonly ProgressBar successRateProgressBar = null!, criticalChanceProgressBar = null!;
    [Wired] private readonly Image backgroundImage = null!;
    [Wired] private readonly LoadingBlocker loadingBlocker = null!;
    [Wired] private readonly WitchPointsCostsTooltip witchPointsCostsTooltip = null!;

    [Inject] private readonly IResourceModelDataProvider resources = null!;
    [Inject] private readonly IResourceSpriteResolver resourceSprites = null!;
    [Inject] private readonly IPotionEffectDataProvider potionEffects = null!;
    [Inject] private readonly ICauldronFormulaCalculator formulas = null!;
    [Inject] private readonly ICauldronSpriteResolver sprites = null!;
    [Inject] private readonly CauldronBrewCommand brew = null!;
    [Inject] private readonly OpenDialogCommand openDialog = null!;
    [Inject] private readonly GetCauldronPotionEffectsCommand getPotionEffects = null!;
    [Inject] private readonly WitchPointsDiscount discount = null!;
    [Inject] private readonly ISettings settings = null!;

    private CauldronRecipe recipe = null!;
    private ResourceCollection calculatedBrewingCosts = ResourceCollection.EMPTY_COLLECTION;
    private float currentSuccessRate;
    private bool hasEffectResult, hasAskedForEffects;

    private CauldronBoost CurrentCauldronBoost => new(spellFragmentBoostView.CurrentValue, premiumBoostView.CurrentValue);

    protected override void SetupUI()
    {
        recipe = new CauldronRecipe(CauldronConfigDataProvider.CauldronBasicValues.RecipeSizeLimit);
        brewButton.OverwriteOnClickListener(() => StartRoutine(BrewAfterDelay()));
        removeLastIngredientButton.OverwriteOnClickListener(RemoveLastIngredient);
        resetButton.OverwriteOnClickListener(ResetRecipe);
        brewButton.DeactivateButton();
        ShowStock();
        if (!SetupIngredientViews())
            return;
        SetupBoosts();
        OnRecipeWasUpdated(isInitialUpdate: true);
        UpdateCriticalChance();
        successRateProgressBar.Value = successRateProgressBar.MinValue;
        backgroundImage.Sprite = sprites.GetBrewingWindowBackground();
    }

    [Inject]
    private void Initialize(
        CauldronPotionEffectsUpdatedSignal potionEffectsUpdated, ResourcesUpdateSignal stockChanged,
        EffectsModelUpdatedSignal effectsUpdated)
    {
        Subscribe(potionEffectsUpdated, () =>
        {
            loadingBlocker.Hide();
            if (recipe is not null)
                UpdateEffectsForecast();
        });
        Subscribe(stockChanged, _ => ShowStock());

        // The prices rise when a potion that has reduced them ends.
        Subscribe(effectsUpdated, () =>
        {
            if (recipe is not null)
                OnRecipeWasUpdated(isInitialUpdate: true);
        });
    }

    private void ShowStock()
    {
        UpdateWitchPoints();
        trophyGobletView.SetResourceInfo(CauldronDataProvider.GetTrophyGobletResourceInfo());
    }

    private bool SetupIngredientViews()
    {
        var ingredients = CauldronConfigDataProvider.GetAllAvailableIngredients();
        if (ingredients.Count != ingredientViews.Length)
        {
            ErrorTracking.RecordException(
                "UnexpectedCauldronIngredientsCount",
                $"The cauldron expected {ingredientViews.Length} ingredients, but static data contains {ingredients.Count}.");
            ParentMediator?.Close();
            return false;
        }

        foreach (var (view, ingredient) in ingredientViews.Zip(ingredients))
        {
            view.SetIngredient(ingredient);
            view.SetAddButtonListener(AddIngredient);
        }

        return true;
    }

    private void SetupBoosts()
    {
        spellFragmentBoostView.MaximumValue = formulas.CalculateSpellFragmentsLimit();
        premiumBoostView.MaximumValue = 0;
        spellFragmentBoostView.ValueChanged += _ =>
        {
            UpdateCriticalChance();
            premiumBoostView.MaximumValue =
                formulas.CalculatePremiumBoostLimit(spellFragmentBoostView.CurrentValue, spellFragmentBoostView.MaximumValue);
            UpdateBrewingCosts();
            UpdateEffectsForecast();
        };
        premiumBoostView.ValueChanged += _ =>
        {
            UpdateCriticalChance();
            UpdateBrewingCosts();
            UpdateEffectsForecast();
        };
    }

    private void AddIngredient(CauldronIngredient ingredient)
    {
        recipe.AddIngredient(ingredient);
        OnRecipeWasUpdated();
        currentIngredientView.AddNewIngredient(sprites.GetIconForIngredient(ingredient.Id));
    }

    private void RemoveLastIngredient()
    {
        recipe.RemoveLastIngredient();
        OnRecipeWasUpdated();
        currentIngredientView.RemoveLastIngredientAndRevertTo(
            recipe.GetLastIngredient() is { } last ? sprites.GetIconForIngredient(last.Id) : null);
    }

    private void ResetRecipe()
    {
        recipe.Reset();
        OnRecipeWasUpdated();
        currentIngredientView.ResetCauldron();
    }

    private void OnRecipeWasUpdated(bool isInitialUpdate = false)
    {
        UpdateIngredientViews();
        ingredientAmountDisplay.Text = recipe.IngredientsCount.ToString();
        fillingProgressView.SetProgress(
            (float)recipe.IngredientsCount / CauldronConfigDataProvider.CauldronBasicValues.RecipeSizeLimit,
            FillAnimation.TWEEN_DURATION);
        if (!isInitialUpdate)
            StartRoutine(DeactivateAllButtonsForDuration(Delays.DURATION_INGREDIENT_ADDED));
        UpdateBrewingCosts();
        currentSuccessRate = formulas.CalculatePotionSuccessRate(recipe.IngredientsCount);
        successRateProgressBar.Value = currentSuccessRate * successRateProgressBar.MaxValue;
        UpdateEffectsForecast();
        witchPointsCostsTooltip.SetParam(recipe);
        witchPointsCostsTooltip.Enabled = discount.IsActive;
    }

    private void UpdateIngredientViews()
    {
        foreach (var view in ingredientViews)
        {
            var cost = view.Ingredient.IsPremium
                ? new Resource(ResourceType.PREMIUM, CauldronConfigDataProvider.CauldronBasicValues.PremiumIngredientCost)
                : new Resource(
                    ResourceType.WITCH_POINTS, formulas.CalculateWitchPointsCostForIngredient(view.Ingredient, recipe));
            view.SetCost(cost.Type, Describe(cost));
            view.SetAmount(recipe.GetAmountOf(view.Ingredient));
            view.SetInteractable(!recipe.IsFull);
        }
    }

    private void UpdateBrewingCosts()
    {
        var costs = formulas.CalculateCostsForRecipe(recipe).ToList();
        var (fragments, premium) = CurrentCauldronBoost;
        premium += costs.Where(cost => cost.Type == ResourceType.PREMIUM).Sum(cost => cost.Value);
        costs.RemoveAll(cost => cost.Type == ResourceType.PREMIUM);
        if (fragments > 0)
            costs.Add(new Resource(ResourceType.SPELL_FRAGMENT, fragments));
        if (premium > 0)
            costs.Add(new Resource(ResourceType.PREMIUM, premium));
        calculatedBrewingCosts = new ResourceCollection(costs);
        brewingCostView.UpdateResourceSlots(costs.ConvertAll(DescribeCost), shouldHideIfNoneActive: false);
    }

    private void UpdateCriticalChance()
    {
        var (fragments, premium) = CurrentCauldronBoost;
        criticalChanceProgressBar.Value = formulas.CalculateCriticalChance(fragments, premium) * 100;
    }

    private void UpdateEffectsForecast()
    {
        // Requests the effects only once. They never count as loaded if the player has not unlocked any.
        if (!potionEffects.AreAvailablePotionEffectsLoaded() && !hasAskedForEffects)
        {
            hasAskedForEffects = true;
            loadingBlocker.Show();
            getPotionEffects.Execute();
            return;
        }

        var forecast = formulas.CalculateEffectsForecast(recipe, currentSuccessRate, CurrentCauldronBoost);
        effectsForecastView.ShowEffects(forecast);
        hasEffectResult = forecast.Count > 0;
        effectsForecastView.UpdateTextColor(spellFragmentBoostView.CurrentValue > 0);
    }

    private IEnumerator DeactivateAllButtonsForDuration(float seconds)
    {
        SetAllButtonsEnabled(false);
        yield return new WaitForSeconds(seconds);
        SetAllButtonsEnabled(true);
    }

    private void SetAllButtonsEnabled(bool enabled)
    {
        foreach (var view in ingredientViews)
            view.SetEnabled(enabled);
        brewButton.SetButtonActive(enabled && hasEffectResult);
        removeLastIngredientButton.SetButtonActive(enabled);
        resetButton.SetButtonActive(enabled);
        ParentMediator?.CloseButton?.Interactable = enabled;
    }

    private IEnumerator BrewAfterDelay()
    {
        brewingParticles.Play();
        yield return DeactivateAllButtonsForDuration(Delays.DURATION_BREWING);

        // Ends the typing of a number, so that the popup lists the number, too.
        Stage.Get<EventSystem>().Selected = null;
        var costs = calculatedBrewingCosts;
        openDialog.Execute(
            DialogConstants.CauldronPotionReadyPopup,
            new CauldronPotionReadyPopupParam(() => OnSubmitRecipe(costs), costs, recipe));
    }

    private void OnSubmitRecipe(ResourceCollection agreedCosts)
    {
        // Asks again if the costs have changed since the player was asked.
        if (!agreedCosts.SequenceEqual(calculatedBrewingCosts))
        {
            StartRoutine(BrewAfterDelay());
            return;
        }

        brew.Execute(recipe, CurrentCauldronBoost);
        Close();
    }

    private IResourceInfo DescribeCost(Resource cost) =>
        discount.Describe(cost, settings.GetFontColors()?.ExtraLightGreen ?? Color.White) ?? Describe(cost);

    private ResourceInfo Describe(Resource cost) => new(
        resourceSprites.GetSpriteForResource(cost.Type), resources.GetResourceNameForResourceType(cost.Type),
        cost.Value.AsFormattedCostAmount(), Color.White, amount: cost.Value);
}
