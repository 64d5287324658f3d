/*
 * Write side for the basic values, taking the client's own type.
 */
namespace Tessary.Client.Game.Spire.Cauldron;

public interface ICauldronBasicValuesConfigModelSetter
{
    void SetCauldronBasicValues(ICauldronBasicValues values);
}
