namespace Tessary.Client.Game.Fellowships;

public sealed class ForeignGuildConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals()
    {
        Signal<ForeignGuildsUpdatedSignal>().FiredBy<ForeignGuildsModel>();
        Signal<SuggestedGuildsChangedSignal>().FiredBy<ForeignGuildsModel>();
    }

    protected override void BindCommands()
    {
        Command<LoadGuildCommand>().To((ForeignGuildsController c) => c.LoadGuild);
        Command<GetSuggestedGuildsCommand>().To((ForeignGuildsController c) => c.GetSuggestedGuilds);
        Command<ApplyToGuildCommand>().To((ForeignGuildsController c) => c.ApplyToGuild);
        Command<FoundGuildCommand>().To((ForeignGuildsController c) => c.FoundGuild);
    }

    protected override void BindModels() => Model<ForeignGuildsModel>()
        .As<IForeignGuildsModel>().As<IForeignGuildsDataProvider>()
        .As<IForeignGuildsModelSetters>(onlyFor: typeof(ForeignGuildsController));

    protected override void BindControllers()
    {
        Model<ForeignPlayerGuildWindowOpener>().As<IForeignPlayerGuildWindowOpener>();
        Controller<ForeignGuildsController>();
    }
}
