/*
 * Wraps the server's record of formula parameters in a CauldronBasicValues and hands that to the
 * model's setter.
 */
using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Spire.Cauldron;

public sealed class CauldronBasicValuesConfigManipulator(ICauldronBasicValuesConfigModelSetter model)
    : ICauldronBasicValuesConfigManipulator
{
    public void SetCauldronBasicValues(CauldronBasicValuesComponentVO vo) =>
        model.SetCauldronBasicValues(new CauldronBasicValues(vo));
}
