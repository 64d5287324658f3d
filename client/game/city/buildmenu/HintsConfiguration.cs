using Tessary.Client.Core.Content.StaticData;

namespace Tessary.Client.Game.City.BuildMenu;

public sealed class HintsConfiguration : QuorConfigurationMapping
{
    protected override void BindModels()
    {
        BindHints<PremiumBuildingHintHumansConfigController>("human");
        BindHints<PremiumBuildingHintElvesConfigController>("elf");
        Model<PremiumBuildingHintConfigModelDataProvider>().As<IPremiumBuildingHintConfigModelDataProvider>();
    }

    private void BindHints<TController>(string people) where TController : StaticDataController =>
        Model<PremiumBuildingHintConfigModel>(people)
            .As<IPremiumBuildingHintConfigModelGetter>().WithId(people)
            .As<IPremiumBuildingHintConfigModelSetter>().WithId(people)
            .FilledBy<TController>();
}
