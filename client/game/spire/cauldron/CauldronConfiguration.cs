using Tessary.Client.Core.Api.Records;
using Tessary.Client.Core.Content.StaticData.Components.Handlers;
using Tessary.Client.Core.Frame.Startup;
using Tessary.Client.Game.Spire.Cauldron.Donations;

namespace Tessary.Client.Game.Spire.Cauldron;

public interface ICauldronBasicValuesConfigManipulator
{
    void SetCauldronBasicValues(CauldronBasicValuesComponentVO vo);
}

public sealed class CauldronBasicValuesConfigManipulator(ICauldronBasicValuesConfigModelSetter model)
    : ICauldronBasicValuesConfigManipulator
{
    public void SetCauldronBasicValues(CauldronBasicValuesComponentVO vo) =>
        model.SetCauldronBasicValues(new CauldronBasicValues(vo));
}

public interface ICauldronBasicValuesConfigModelSetter
{
    void SetCauldronBasicValues(ICauldronBasicValues values);
}

/// <summary>The basic values one by one. All are 0 while none are loaded.</summary>
public interface ICauldronBasicValuesConfigModelGetter
{
    /// <summary>Null while they are not loaded.</summary>
    ICauldronBasicValues? CauldronBasicValues { get; }

    int GetRecipeSizeLimit() => CauldronBasicValues?.RecipeSizeLimit ?? 0;

    double GetIngredientBasicCost() => CauldronBasicValues?.IngredientBasicCost ?? 0;

    double GetFactorAllGrowth() => CauldronBasicValues?.FactorAllGrowth ?? 0;

    double GetFactorSameGrowth() => CauldronBasicValues?.FactorSameGrowth ?? 0;

    int GetPremiumIngredientCost() => CauldronBasicValues?.PremiumIngredientCost ?? 0;

    double GetSoupDensityExpo() => CauldronBasicValues?.SoupDensityExpo ?? 0;

    int GetSpellFragmentsPremiumBaseValue() => CauldronBasicValues?.SpellFragmentsPremiumBaseValue ?? 0;

    double GetCriticalChanceMax() => CauldronBasicValues?.CriticalChanceMax ?? 0;

    double GetCriticalChanceGrowth() => CauldronBasicValues?.CriticalChanceGrowth ?? 0;

    double GetSpellFragmentsExponent() => CauldronBasicValues?.SpellFragmentsExponent ?? 0;

    double GetSpellFragmentsBoostFactor() => CauldronBasicValues?.SpellFragmentsBoostFactor ?? 0;

    double GetSpellFragmentsDurationFactor() => CauldronBasicValues?.SpellFragmentsDurationFactor ?? 0;

    int GetTotalPotionEffectsAmount() => CauldronBasicValues?.TotalPotionEffectsAmount ?? 0;

    double GetConversionCostStart() => CauldronBasicValues?.ConversionCostStart ?? 0;

    double GetConversionCostIncrease() => CauldronBasicValues?.ConversionCostIncrease ?? 0;

    double GetConversionRewardStart() => CauldronBasicValues?.ConversionRewardStart ?? 0;

    double GetConversionRewardIncrease() => CauldronBasicValues?.ConversionRewardIncrease ?? 0;

    double GetConversionReductionBase() => CauldronBasicValues?.ConversionReductionBase ?? 0;

    int GetConversionReductionCorrection() => CauldronBasicValues?.ConversionReductionCorrection ?? 0;
}

public sealed class CauldronBasicValuesConfigModel
    : InvalidatableModel, ICauldronBasicValuesConfigModelGetter, ICauldronBasicValuesConfigModelSetter
{
    public ICauldronBasicValues? CauldronBasicValues { get; private set; }

    public void SetCauldronBasicValues(ICauldronBasicValues values) => CauldronBasicValues = values;

    public override void Invalidate() => CauldronBasicValues = null;
}

/// <summary>What the formulas and the windows reckon with: the basic values and this week's ingredients.</summary>
public interface ICauldronConfigDataProvider : ICauldronBasicValuesConfigModelGetter
{
    bool HasCauldronBasicValues();

    List<CauldronIngredient> GetAllAvailableIngredients();

    /// <inheritdoc cref="ICauldronIngredientsModelGetter.GetIngredient"/>
    CauldronIngredient? GetIngredient(string ingredientId);
}

public sealed class CauldronConfigDataProvider(
    ICauldronBasicValuesConfigModelGetter values, ICauldronIngredientsModelGetter ingredients) : ICauldronConfigDataProvider
{
    public ICauldronBasicValues? CauldronBasicValues => values.CauldronBasicValues;

    public bool HasCauldronBasicValues() => CauldronBasicValues is not null;

    public List<CauldronIngredient> GetAllAvailableIngredients() => ingredients.GetAvailableIngredients();

    public CauldronIngredient? GetIngredient(string ingredientId) => ingredients.GetIngredient(ingredientId);
}

public sealed class CauldronConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals()
    {
        Signal<CauldronModelUpdatedSignal>().FiredBy<CauldronManipulator>();
        Signal<CauldronIngredientsUpdatedSignal>().FiredBy<CauldronController>();
        Signal<CauldronPotionEffectsUpdatedSignal>().FiredBy<PotionEffectModelManipulator>();
        Signal<CauldronResourceDonationDataUpdatedSignal>().FiredBy<CauldronController>();
        Signal<CauldronTrophyGobletUsageResultUpdatedSignal>().FiredBy<CauldronManipulator>();
    }

    protected override void BindCommands()
    {
        Command<GetCauldronDataUpdateCommand>().To((CauldronController c) => c.RequestCauldronDataUpdate);
        Command<CauldronBrewCommand>().To((CauldronController c) => c.RequestCauldronBrew);
        Command<CauldronConfirmGobletEffectCommand>().To((CauldronController c) => c.RequestCauldronConfirmGobletEffect);
        Command<GetCauldronPotionEffectsCommand>().To((CauldronController c) => c.RequestPotionEffects);
        Command<InvestWitchPointsInPotionEffectCommand>().To((CauldronController c) => c.InvestWitchPointsInPotionEffect);
        Command<GetCauldronResourceDonationDataUpdateCommand>().To((CauldronController c) => c.RequestResourceConverterUpdate);
        Command<CauldronResourceDonationCommand>().To((CauldronController c) => c.DonateResources);
    }

    protected override void BindModels()
    {
        Model<CauldronModel>().As<ICauldronModelGetter>().As<ICauldronIngredientsModelGetter>()
            .As<ICauldronModelSetter>(onlyFor: typeof(CauldronManipulator))
            .As<ICauldronIngredientsModelSetter>(onlyFor: typeof(CauldronManipulator));
        Model<CauldronManipulator>()
            .As<ICauldronManipulator>(typeof(CauldronController), typeof(CoreModelsStartupParser))
            .As<ICauldronIngredientsManipulator>(onlyFor: typeof(CauldronController));
        Model<CauldronDataProvider>().As<ICauldronDataProvider>();

        Model<CauldronBasicValuesConfigModel>().As<ICauldronBasicValuesConfigModelGetter>()
            .As<ICauldronBasicValuesConfigModelSetter>(onlyFor: typeof(CauldronBasicValuesConfigManipulator));
        Model<CauldronBasicValuesConfigManipulator>()
            .As<ICauldronBasicValuesConfigManipulator>(onlyFor: typeof(CauldronBasicValuesStaticDataHandler));
        Model<CauldronConfigDataProvider>().As<ICauldronConfigDataProvider>();

        Model<PotionEffectModel>().As<IPotionEffectModelGetter>()
            .As<IPotionEffectModelSetter>(onlyFor: typeof(PotionEffectModelManipulator));
        Model<PotionEffectDataProvider>().As<IPotionEffectDataProvider>();
        Model<PotionEffectModelManipulator>().As<IPotionEffectModelManipulator>(onlyFor: typeof(CauldronController));

        Model<CauldronResourceDonationModel>().As<ICauldronResourceDonationModelGetter>()
            .As<ICauldronResourceDonationModelSetter>(onlyFor: typeof(CauldronResourceDonationManipulator));
        Model<CauldronResourceDonationManipulator>().As<ICauldronResourceDonationManipulator>();
        Model<CauldronResourceDonationDataProvider>().As<ICauldronResourceDonationDataProvider>();

        Model<CauldronFormulaCalculator>().As<ICauldronFormulaCalculator>();
    }

    protected override void BindControllers() => Controller<CauldronController>();
}
