/*
 * Takes the cauldron's basic values as the server's record.
 */
using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Spire.Cauldron;

public interface ICauldronBasicValuesConfigManipulator
{
    void SetCauldronBasicValues(CauldronBasicValuesComponentVO vo);
}
