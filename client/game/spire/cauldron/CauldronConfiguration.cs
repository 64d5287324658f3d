/*
 * Gives readers one access point to the cauldron's formula parameters and ingredients, and wires
 * the feature together. Commands lead to controller methods, controllers change the models through
 * manipulators, and signals then tell listeners that something changed. Most setter and
 * manipulator interfaces are bound only for named classes, which keeps each model's writes on one
 * known path, while the getters and data providers are open to all.
 */
using Tessary.Client.Game.Spire.Cauldron.Brewing;
using Tessary.Client.Game.Spire.Cauldron.Donations;

namespace Tessary.Client.Game.Spire.Cauldron;

/// <summary>The cauldron's settings from the server: the parameters of its formulas, and this week's ingredients.</summary>
public interface ICauldronConfigDataProvider
{
    /// <summary>The parameters of the cauldron's formulas. All of them are 0 until the server's values are loaded.</summary>
    CauldronBasicValues CauldronBasicValues { get; }

    /// <summary>
    /// Tells loaded values from the zeros that stand in before loading, which the property alone
    /// cannot show.
    /// </summary>
    bool HasCauldronBasicValues();

    List<CauldronIngredient> GetAllAvailableIngredients();

    /// <inheritdoc cref="ICauldronIngredientsModelGetter.GetIngredient"/>
    CauldronIngredient? GetIngredient(string ingredientId);
}

public sealed class CauldronConfigDataProvider(
    ICauldronBasicValuesConfigModelGetter values, ICauldronIngredientsModelGetter ingredients) : ICauldronConfigDataProvider
{
    /// <summary>
    /// The fallback spares callers a null check, but zero parameters do not make each result 0.
    /// With an exponent of 0, for example, the calculator's success rate comes out as 1, so check
    /// HasCauldronBasicValues before relying on a result.
    /// </summary>
    public CauldronBasicValues CauldronBasicValues => values.CauldronBasicValues ?? CauldronBasicValues.None;

    public bool HasCauldronBasicValues() => values.CauldronBasicValues is not null;

    public List<CauldronIngredient> GetAllAvailableIngredients() => ingredients.GetAvailableIngredients();

    public CauldronIngredient? GetIngredient(string ingredientId) => ingredients.GetIngredient(ingredientId);
}

public sealed class CauldronConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals()
    {
        // FiredBy names the class that raises the signal. A new place that changes this data has
        // to go through that class, or listeners keep showing old values.
        Signal<CauldronModelUpdatedSignal>().FiredBy<CauldronManipulator>();
        Signal<CauldronIngredientsUpdatedSignal>().FiredBy<CauldronIngredientsController>();
        Signal<CauldronPotionEffectsUpdatedSignal>().FiredBy<PotionEffectModelManipulator>();
        Signal<CauldronResourceDonationDataUpdatedSignal>().FiredBy<CauldronDonationsController>();
        // CauldronController listens to this one to open, replace or close the goblet popup, so it
        // drives the sequence after a brew.
        Signal<CauldronTrophyGobletUsageResultUpdatedSignal>().FiredBy<CauldronManipulator>();
    }

    protected override void BindCommands()
    {
        // The command's type parameters must match the parameters of the target method:
        // CauldronBrewCommand carries a recipe and a boost, which RequestCauldronBrew takes in
        // that order.
        Command<GetCauldronDataUpdateCommand>().To((CauldronController c) => c.RequestCauldronDataUpdate);
        Command<CauldronBrewCommand>().To((CauldronController c) => c.RequestCauldronBrew);
        Command<CauldronConfirmGobletEffectCommand>().To((CauldronController c) => c.RequestCauldronConfirmGobletEffect);
        Command<GetCauldronPotionEffectsCommand>().To((PotionEffectsController c) => c.RequestPotionEffects);
        Command<InvestWitchPointsInPotionEffectCommand>().To((PotionEffectsController c) => c.InvestWitchPointsInPotionEffect);
        Command<GetCauldronResourceDonationDataUpdateCommand>()
            .To((CauldronDonationsController c) => c.RequestResourceConverterUpdate);
        Command<CauldronResourceDonationCommand>().To((CauldronDonationsController c) => c.DonateResources);
    }

    protected override void BindModels()
    {
        Model<CauldronSpriteResolver>().As<ICauldronSpriteResolver>();
        // One model holds both the cauldron's state and its ingredients. Both setters go only to
        // CauldronManipulator, so no other class can change the data without passing through it.
        Model<CauldronModel>().As<ICauldronModelGetter>().As<ICauldronIngredientsModelGetter>()
            .As<ICauldronModelSetter>(onlyFor: typeof(CauldronManipulator))
            .As<ICauldronIngredientsModelSetter>(onlyFor: typeof(CauldronManipulator));
        // The two controllers see different halves of the manipulator: one the cauldron's state,
        // the other the ingredients.
        Model<CauldronManipulator>()
            .As<ICauldronManipulator>(typeof(CauldronController), typeof(CauldronStartupParser))
            .As<ICauldronIngredientsManipulator>(onlyFor: typeof(CauldronIngredientsController));
        Model<CauldronDataProvider>().As<ICauldronDataProvider>();

        // The static data handler is the only class given write access, so the parameters change
        // when static data arrives or the model is invalidated.
        Model<CauldronBasicValuesConfigModel>().As<ICauldronBasicValuesConfigModelGetter>()
            .As<ICauldronBasicValuesConfigManipulator>(onlyFor: typeof(CauldronBasicValuesStaticDataHandler));
        Model<CauldronConfigDataProvider>().As<ICauldronConfigDataProvider>();

        Model<PotionEffectModel>().As<IPotionEffectModelGetter>()
            .As<IPotionEffectModelSetter>(onlyFor: typeof(PotionEffectModelManipulator));
        Model<PotionEffectDataProvider>().As<IPotionEffectDataProvider>();
        Model<PotionEffectModelManipulator>().As<IPotionEffectModelManipulator>(onlyFor: typeof(PotionEffectsController));

        Model<CauldronResourceDonationModel>()
            .As<ICauldronResourceDonationDataProvider>().As<ICauldronResourceDonationManipulator>();

        Model<CauldronFormulaCalculator>().As<ICauldronFormulaCalculator>();
        Model<WitchPointsDiscount>().AsSelf();
    }

    protected override void BindControllers()
    {
        Controller<CauldronController>();
        Controller<CauldronIngredientsController>();
        Controller<CauldronDonationsController>();
        Controller<PotionEffectsController>();
    }
}
