/*
 * Lets the factory turn each record into a condition and sets them all in one call. A null list
 * becomes an empty one, so SetConditions is still called.
 */
using Tessary.Client.Core.Api.Records;
using Tessary.Client.Game.Events.Chests;

namespace Tessary.Client.Core.Content.StaticData.Components.Handlers;

public sealed class ChestConditionsStaticDataHandler(IChestConditionFactory factory, IChestConditionsModelDataManipulator model)
    : StaticDataHandler<ChestConditionsComponentVO>
{
    protected override void Handle(ChestConditionsComponentVO component) =>
        model.SetConditions(component.conditions?.ConvertAll(factory.CreateFromVO) ?? []);
}
