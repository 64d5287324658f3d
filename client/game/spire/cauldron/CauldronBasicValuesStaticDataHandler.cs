/*
 * Passes the cauldron's component of the static data to the manipulator, which replaces the stored
 * parameters as a whole.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Content.StaticData.Components;

namespace Tessary.Client.Game.Spire.Cauldron;

public sealed class CauldronBasicValuesStaticDataHandler(ICauldronBasicValuesConfigManipulator model)
    : StaticDataHandler<CauldronBasicValuesComponentVO>
{
    protected override void Handle(CauldronBasicValuesComponentVO component) => model.SetCauldronBasicValues(component);
}
