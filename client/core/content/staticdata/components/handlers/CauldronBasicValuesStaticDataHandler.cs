/*
 * Hands the whole record to SetCauldronBasicValues as soon as it arrives, without waiting for the
 * city's start-up data.
 */
using Tessary.Client.Core.Api.Records;
using Tessary.Client.Game.Spire.Cauldron;

namespace Tessary.Client.Core.Content.StaticData.Components.Handlers;

public sealed class CauldronBasicValuesStaticDataHandler(ICauldronBasicValuesConfigManipulator model)
    : StaticDataHandler<CauldronBasicValuesComponentVO>
{
    protected override void Handle(CauldronBasicValuesComponentVO component) => model.SetCauldronBasicValues(component);
}
