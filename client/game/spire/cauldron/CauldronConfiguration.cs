using Tessary.Client.Core.Content.StaticData.Components.Handlers;
using Tessary.Client.Core.Frame.Startup;
using Tessary.Client.Game.Spire.Cauldron.Donations;

namespace Tessary.Client.Game.Spire.Cauldron;

[Place(79)]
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
