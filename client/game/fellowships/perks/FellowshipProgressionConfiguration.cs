namespace Tessary.Client.Game.Fellowships.Perks;

[Place(72)]
public sealed class FellowshipProgressionConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals() => Signal<FellowshipProgressionUpdatedSignal>().FiredBy<GuildProgressionModel>();

    protected override void BindCommands()
    {
        Command<UpdateFellowshipProgressionCommand>().To((FellowshipProgressionController c) => c.RequestFellowshipProgressionUpdate);
        Command<UpgradePerkFellowshipProgressionCommand>()
            .To((FellowshipProgressionController c) => c.RequestFellowshipProgressionPerkUpgrade);
        Command<ResetFellowshipPerksCommand>().To((FellowshipProgressionController c) => c.RequestFellowshipPerkReset);
        Command<UnlockTournamentChestWithArchivePointsCommand>()
            .To((FellowshipProgressionController c) => c.RequestUnlockTournamentChestUpdate);
        Command<UnlockCrystalWithArchivePointsCommand>().To((FellowshipProgressionController c) => c.RequestUnlockSpireCrystalUpdate);
    }

    protected override void BindModels()
    {
        Model<PerksConfigModel>()
            .As<IPerksConfigModelDataProvider>().As<IPerksConfigModelSetter>().FilledBy<FellowshipPerksStaticDataController>();
        Model<GuildProgressionModel>().As<IGuildProgressionModelDataProvider>()
            .As<IGuildProgressionModelSetter>(onlyFor: typeof(FellowshipProgressionController));
        Model<FellowshipProgressionDataProvider>().As<IFellowshipProgressionDataProvider>();
    }

    protected override void BindControllers() => Controller<FellowshipProgressionController>();
}
