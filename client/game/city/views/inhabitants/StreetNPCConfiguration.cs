/*
 * Fills the street character model from static data and binds the types around it. The controller
 * receives the street rows and hands the model one flat list. Only the controller is given the
 * model's setter; others read through the provider interface.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Content.StaticData;

namespace Tessary.Client.Game.City.Views.Inhabitants;

public sealed class StreetNPCConfigController(IStreetNPCModelSetter model)
    : StaticDataController<StreetTypeVO>(StaticDataConfiguration.INHABITANTS)
{
    /// <summary>
    /// Each character takes the street kind of its row, since its own data does not supply one. A
    /// row without inhabitants adds nothing, and the new list replaces the previous one entirely.
    /// </summary>
    protected override void SetConfigModelInternal(List<StreetTypeVO> rows) =>
        model.SetNPCs(
            [.. rows.SelectMany(row => row.inhabitants ?? [], (row, npc) => new StreetNPC(npc, row.connectionStrategyId))]);
}

public sealed class StreetNPCConfiguration : QuorConfigurationMapping
{
    protected override void BindModels()
    {
        Model<ShownCity>().As<IInhabitedCity>();
        Model<StreetNpcModel>()
            .As<IStreetNPCModelDataProvider>().As<IStreetNPCModelSetter>(onlyFor: typeof(StreetNPCConfigController))
            .FilledBy<StreetNPCConfigController>();
    }
}
