/*
 * Holds the cauldron's client-side state in memory: phase data, ingredients, the last goblet
 * result and the reopen flag. CauldronModel implements the getter and setter interfaces, so
 * readers and writers share one object while each sees only its own side. The setters fire no
 * signals; that is left to the callers, such as CauldronManipulator.
 */
namespace Tessary.Client.Game.Spire.Cauldron;

public interface ICauldronIngredientsModelGetter
{
    /// <summary>Whether the server has sent the list of ingredients. The list may be empty.</summary>
    bool HasIngredientsAvailable();

    /// <summary>Empty until the server has sent the list.</summary>
    List<CauldronIngredient> GetAvailableIngredients();

    /// <summary>Logs an error and returns null if there is no such ingredient.</summary>
    CauldronIngredient? GetIngredient(string ingredientId);
}

public interface ICauldronIngredientsModelSetter
{
    void SetAvailableIngredients(List<CauldronIngredient>? ingredients);
}

public interface ICauldronModelGetter
{
    ICauldronData? GetCauldron();

    ITrophyGobletUsageResult? GetCurrentTrophyGobletUsageResult();

    bool ShouldReopenMagicAcademyAfterBrewing();
}

public interface ICauldronModelSetter
{
    void SetCauldronData(ICauldronData data);

    void SetCurrentTrophyGobletUsageResult(ITrophyGobletUsageResult? result);

    void SetReopenMagicAcademyAfterBrewing(bool shouldReopen);
}

public sealed class CauldronModel
    : InvalidatableModel, ICauldronModelSetter, ICauldronModelGetter, ICauldronIngredientsModelSetter,
    ICauldronIngredientsModelGetter
{
    /// <summary>
    /// The ingredients by id, for GetIngredient; rebuilt whenever a list is set.
    /// </summary>
    private readonly Dictionary<string, CauldronIngredient> availableIngredientsDict = [];

    private ICauldronData? cauldronData;
    /// <summary>
    /// Null means that no list has arrived, which differs from an empty list.
    /// </summary>
    private List<CauldronIngredient>? availableIngredients;
    private ITrophyGobletUsageResult? trophyGobletUsageResult;
    private bool reopenMagicAcademyAfterBrewing;

    /// <summary>
    /// After this HasIngredientsAvailable returns false, so the next cauldron update during brewing
    /// requests the list again.
    /// </summary>
    public override void Invalidate()
    {
        cauldronData = null;
        availableIngredients = null;
        trophyGobletUsageResult = null;
        reopenMagicAcademyAfterBrewing = false;
    }

    public void SetCauldronData(ICauldronData data) => cauldronData = data;

    public void SetCurrentTrophyGobletUsageResult(ITrophyGobletUsageResult? result) => trophyGobletUsageResult = result;

    public void SetReopenMagicAcademyAfterBrewing(bool shouldReopen) => reopenMagicAcademyAfterBrewing = shouldReopen;

    public ICauldronData? GetCauldron() => cauldronData;

    public ITrophyGobletUsageResult? GetCurrentTrophyGobletUsageResult() => trophyGobletUsageResult;

    public bool ShouldReopenMagicAcademyAfterBrewing() => reopenMagicAcademyAfterBrewing;

    public void SetAvailableIngredients(List<CauldronIngredient>? ingredients)
    {
        availableIngredients = ingredients;
        availableIngredientsDict.Clear();
        // If two ingredients share an id, the later one wins the lookup, while the list keeps
        // both. A null list leaves the lookup empty.
        foreach (var ingredient in ingredients ?? [])
            availableIngredientsDict[ingredient.Id] = ingredient;
    }

    public bool HasIngredientsAvailable() => availableIngredients is not null;

    /// <summary>
    /// Hands out the stored list itself, not a copy, so callers should only read it.
    /// </summary>
    public List<CauldronIngredient> GetAvailableIngredients() => availableIngredients ?? [];

    public CauldronIngredient? GetIngredient(string ingredientId)
    {
        if (!availableIngredientsDict.TryGetValue(ingredientId, out var ingredient))
            ErrorTracking.RecordException("CauldronIngredientNotFound", $"Could not find ingredient \"{ingredientId}\"");
        // After a failed lookup this is null, so callers must expect null as well as the logged
        // error.
        return ingredient;
    }
}
