/*
 * Wires up the portraits. The static data controller fills PortraitModel with the portraits that
 * exist, and PlayerPortraitController carries out the command that selects one.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Content.StaticData;

namespace Tessary.Client.Game.Social.Portraits;

public sealed class PortraitStaticDataController(IPortraitModelSetter portraits)
    : StaticDataController<AvatarVO>(StaticDataConfiguration.PORTRAIT_CONFIGS)
{
    /// <summary>
    /// Select is lazy, so each PortraitConfig is created, and a bad type reported, while the model
    /// goes through the rows.
    /// </summary>
    protected override void SetConfigModelInternal(List<AvatarVO> rows) =>
        portraits.SetPortraits(rows.Select(row => new PortraitConfig(row)));
}

public sealed class PortraitConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals() => Signal<NewPortraitsUnlockedSignal>().FiredBy<PortraitModel>();

    protected override void BindCommands() =>
        Command<SetPlayerPortraitCommand>().To((PlayerPortraitController c) => c.SetPlayerPortrait);

    protected override void BindModels()
    {
        // Readers and writers get separate interfaces to the model, which depends on the static
        // data controller for its content.
        Model<PortraitModel>().As<IPortraitDataProvider>().As<IPortraitModelSetter>()
            .FilledBy<PortraitStaticDataController>();
        Model<PortraitAssetProvider>().As<IPortraitAssetProvider>();
    }

    protected override void BindControllers() => Controller<PlayerPortraitController>();
}
