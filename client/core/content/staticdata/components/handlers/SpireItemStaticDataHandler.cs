/*
 * Registers one spire item per component with the spire model, passing the subtype first and the
 * item id second.
 */
using Tessary.Client.Core.Api.Records;
using Tessary.Client.Game.Spire;

namespace Tessary.Client.Core.Content.StaticData.Components.Handlers;

public sealed class SpireItemStaticDataHandler(ISpireManipulator model) : StaticDataHandler<SpireItemComponentVO>
{
    protected override void Handle(SpireItemComponentVO component) => model.AddSpireItem(component.subtype, component.itemId);
}
