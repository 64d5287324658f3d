using Tessary.Api.Records;
using Tessary.Client.Core.Content.StaticData;

namespace Tessary.Client.Game.Fellowships.Perks;

public sealed class FellowshipPerksStaticDataController(IPerksConfigModelSetter model)
    : StaticDataController<PerkConfigVO>(StaticDataConfiguration.FELLOWSHIP_PERKS_CONFIGURATION)
{
    protected override void SetConfigModelInternal(List<PerkConfigVO> rows) =>
        model.SetPerks(rows.Select(row => new PerkConfig(row)));

    protected override void PatchManifestDiffInternal(List<PerkConfigVO> voList, List<PerkConfigVO> diff) =>
        ApplyDiffAndIfNewAdd(voList, diff, row => row.id);
}

public interface IPerksConfigModelSetter
{
    void SetPerks(IEnumerable<IPerkConfig> perks);
}

public interface IPerksConfigModelDataProvider
{
    /// <summary>All perks, in the order in which the player sees them.</summary>
    IReadOnlyList<IPerkConfig> GetPerks();
}

public sealed class PerksConfigModel : InvalidatableModel, IPerksConfigModelDataProvider, IPerksConfigModelSetter
{
    private IReadOnlyList<IPerkConfig> perks = [];

    public IReadOnlyList<IPerkConfig> GetPerks() => perks;

    public void SetPerks(IEnumerable<IPerkConfig> perks) => this.perks = [.. perks.OrderBy(perk => perk.Order)];

    public override void Invalidate() => perks = [];
}

public sealed class FellowshipProgressionConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals() => Signal<FellowshipProgressionUpdatedSignal>().FiredBy<GuildProgressionModel>();

    protected override void BindCommands()
    {
        Command<UpdateFellowshipProgressionCommand>()
            .To((FellowshipProgressionController c) => c.RequestFellowshipProgressionUpdate);
        Command<UpgradePerkFellowshipProgressionCommand>()
            .To((FellowshipProgressionController c) => c.RequestFellowshipProgressionPerkUpgrade);
        Command<ResetFellowshipPerksCommand>().To((FellowshipProgressionController c) => c.RequestFellowshipPerkReset);
        Command<UnlockTournamentChestWithArchivePointsCommand>()
            .To((FellowshipProgressionController c) => c.RequestUnlockTournamentChestUpdate);
        Command<UnlockCrystalWithArchivePointsCommand>()
            .To((FellowshipProgressionController c) => c.RequestUnlockSpireCrystalUpdate);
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
